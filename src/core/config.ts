/**
 * Everything that differs between installations. The bundler replaces `process.env.EXPO_PUBLIC_…`
 * only where it is written out, so each name stands here in full.
 */
export const config = {
  apiBase: process.env.EXPO_PUBLIC_API_BASE ?? '',
  testApiBase: process.env.EXPO_PUBLIC_TEST_API_BASE ?? '',
  contentHost: process.env.EXPO_PUBLIC_CONTENT_HOST ?? '',
  miniPrograms: {
    '1001': miniProgram(process.env.EXPO_PUBLIC_MINI_PROGRAM_1001),
    '1002': miniProgram(process.env.EXPO_PUBLIC_MINI_PROGRAM_1002),
  },
} as const;

/** Written as "app id,origin id". */
function miniProgram(text = '') {
  const [app_id = '', origin_id = ''] = text.split(',');
  return { app_id, origin_id };
}
