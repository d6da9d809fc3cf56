import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useImageStore } from '#/popups/overlays/useImageStore';
import { useBackPress } from '#/ui/layers/useBackPress';

/**
 * The enlarged offer of one case page. The store's flag is one for all pages in the stack, so each remembers
 * whether it has raised it. Only for observers.
 */
export function useOfferViewer() {
  const { isCaseModalOpen, openCaseModal, closeCaseModal } = useImageStore();
  const [isOwn, setOwn] = useState(false);
  const navigation = useNavigation();
  const isOpen = isOwn && isCaseModalOpen;

  useEffect(() => {
    if (!isOpen) return;
    navigation.setOptions({ gestureEnabled: false });
    return () => {
      navigation.setOptions({ gestureEnabled: true });
      setOwn(false);
      closeCaseModal();
    };
  }, [isOpen, navigation, closeCaseModal]);

  const goBack = () => {
    closeCaseModal();
    return true;
  };
  useBackPress(isOpen ? goBack : null);

  const open = (address: string) => {
    openCaseModal(address);
    setOwn(true);
  };
  return { isOpen, open };
}
