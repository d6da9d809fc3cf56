/** Browsers scale texts with the whole page, so the toolkit's own will do: a list draws hundreds of them. */
export { Text } from 'react-native';
