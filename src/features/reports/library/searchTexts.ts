/**
 * Shared by the library, the results and the search field.
 */
export const PLACEHOLDER = '请搜索你感兴趣的大学';
