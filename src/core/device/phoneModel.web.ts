/** A browser's name says nothing of the phone, and the library that reads it would delay every start. */
export const [brand, modelId, modelName, totalMemory] = [null, null, null, null];
export const isDevice = true;
