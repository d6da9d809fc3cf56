import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { IS_ANDROID } from '#/core/device/platform';
import { AboveSystemButtons } from './AboveSystemButtons';

const RoomBelow = () => <Text>{useSafeAreaInsets().bottom}</Text>;

test("only Android keeps the app clear of the system's buttons; iPhone screens leave their own room", () => {
  const metrics = {
    frame: { x: 0, y: 0, width: 360, height: 800 },
    insets: { top: 24, right: 0, bottom: 48, left: 0 },
  };
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <AboveSystemButtons>
        <RoomBelow />
      </AboveSystemButtons>
    </SafeAreaProvider>,
  );
  expect(screen.getByText(IS_ANDROID ? '0' : '48')).toBeOnTheScreen();
  if (IS_ANDROID) expect(screen.root).toHaveStyle({ paddingBottom: 48 });
});
