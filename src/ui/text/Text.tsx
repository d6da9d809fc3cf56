import type { ComponentProps } from 'react';
import { Text as ToolkitText } from 'react-native';

/** All text of the app. Layouts are drawn for one text size, so the system's setting doesn't act on it. */
export function Text(props: ComponentProps<typeof ToolkitText>) {
  return <ToolkitText {...props} allowFontScaling={false} />;
}
