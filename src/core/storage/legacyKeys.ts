import AsyncStorage from '@react-native-async-storage/async-storage';

const RENAMED: Record<string, string> = {
  topic_ad_idx: 'topicAdIdx',
  stage_guide_data_v1: 'stageGuideDataV1',
};

/** These carry a user id behind the name. */
const RENAMED_PREFIXES: [legacy: string, current: string][] = [
  ['wenjuan_activity_', 'wenjuanActivity-'],
  ['wenjuan_badge_submitted_', 'wenjuanBadgeSubmitted-'],
  ['signin_bubble_last_shown_date', 'signinBubbleLastShownDate'],
];

function currentKeyOf(key: string): string | undefined {
  if (Object.hasOwn(RENAMED, key)) return RENAMED[key];
  const prefix = RENAMED_PREFIXES.find(([legacy]) => key.startsWith(legacy));
  return prefix && prefix[1] + key.slice(prefix[0].length);
}

/** Moves what older versions of the app kept under other names. What fails is tried at the next start. */
export async function moveLegacyKeys(): Promise<void> {
  try {
    const keys = await AsyncStorage.getAllKeys();
    await Promise.all(keys.map(moveLegacyKey));
  } catch {}
}

async function moveLegacyKey(key: string) {
  const currentKey = currentKeyOf(key);
  if (!currentKey) return;
  const [legacy, current] = await Promise.all([
    AsyncStorage.getItem(key),
    AsyncStorage.getItem(currentKey),
  ]);
  if (legacy !== null && current === null) await AsyncStorage.setItem(currentKey, legacy);
  await AsyncStorage.removeItem(key);
}
