/** A browser hands over what the student picks, and nothing else. */
export const askForPhotos = async () => true;
