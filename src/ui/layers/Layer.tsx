import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type PropsWithChildren, use, useId, useLayoutEffect } from 'react';
import { closeLayer, type LayerOptions, updateLayer } from './shownLayers';

type Props = PropsWithChildren<LayerOptions & { isOpen: boolean }>;

/**
 * Content over the whole screen, drawn by the root's `OverlayHost`: above every screen, below toasts, which
 * the toolkit's own modals would hide. Hooks of the navigator work inside as in the screen around it.
 */
export function Layer({ isOpen, children, ...options }: Props) {
  const id = useId();
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);

  useLayoutEffect(() => {
    const content = (
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
      </NavigationContext>
    );
    updateLayer({ id, isOpen, content, options });
  });
  useLayoutEffect(() => () => closeLayer(id), [id]);

  return null;
}
