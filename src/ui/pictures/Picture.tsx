/** A picture of a list's card, where nothing but the picture is asked for. */
export { Image as Picture } from 'expo-image';
