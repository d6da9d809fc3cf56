import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { Art } from './Art';
import { Sweep } from './Sweep';

/** The face of the buttons that start a recording. */
export const MicrophoneDisc = () => (
  <Sweep style={styles.disc}>
    <Art name="record-btn-icon.png" size={28} />
  </Sweep>
);

const styles = createAdaptiveStyleSheet({
  disc: { width: 60, height: 60, borderRadius: 30, justifyContent: 'center', alignItems: 'center' },
});
