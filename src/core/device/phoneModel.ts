export { brand, isDevice, modelId, modelName, totalMemory } from 'expo-device';
