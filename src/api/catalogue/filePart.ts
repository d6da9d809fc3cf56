/** A picked picture or a recording on this device, and how the server is to see it. */
export type LocalFile = { uri: string; name: string; type: string };

/**
 * What a form takes as a file. Phones take the record itself and read the file while they send it;
 * the types know only the browser's form.
 */
export const filePart = async (file: LocalFile) => file as unknown as Blob;
