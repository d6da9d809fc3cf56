/*
 * Shows a topic's two model essays in a sheet, one to a tab, with a player for the sound of the
 * chosen one. The tab picks a field name, and text, sound and duration are all read from the topic
 * by that name.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import type { LayerControl } from '#/ui/layers/useLayer';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { AudioBar } from '../audio/AudioBar';
import { useAudioStore } from '../audio/useAudioStore';
import { Segments } from '../page/Segments';
import { Sheet } from '../page/Sheet';
import { hasCueCard, type YasiTopic } from '../records';

/**
 * The order matters: the first tab reads `essay6`, the second `essay7`.
 */
const TABS = [
  { name: '6分范文', icon: 'essay-six.png' },
  { name: '7分范文', icon: 'essay-seven.png' },
];

type Props = { layer: LayerControl; topic: YasiTopic; playerLog: () => void };

export function ModelAnswerModal({ layer, topic, playerLog }: Props) {
  const { onStopPlayer } = useAudioStore();
  const [tab, setTab] = useState(0);
  const essay = tab === 0 ? 'essay6' : 'essay7';
  // The sheet gets this in place of the layer's own `close`, so closing it also stops the sound.
  const close = () => {
    layer.close();
    void onStopPlayer();
  };

  // The `key` remounts the scroll view when the tab changes, so the other essay starts from its
  // top.
  return (
    <Sheet layer={{ isOpen: layer.isOpen, close }} title="参考范文">
      <Segments tabs={TABS} chosen={tab} onChoose={setTab} />
      <ScrollView
        key={essay}
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={{ height: adaptW(hasCueCard(topic) ? 200 : 100) }}
      >
        <Text style={styles.essay}>{topic[essay]}</Text>
      </ScrollView>
      <AudioBar
        uri={topic[`${essay}_audo`]}
        duration={topic[`${essay}_audo_duration`]}
        playerLog={playerLog}
      />
    </Sheet>
  );
}

const styles = createAdaptiveStyleSheet({
  essay: { fontSize: 13, lineHeight: 20, textAlign: 'justify', color: colors.text },
});
