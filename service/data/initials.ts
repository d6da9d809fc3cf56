/** The first characters of the universities' names, by the letter with which they are spoken. */
const SPOKEN = {
  A: '安埃',
  B: '北宾',
  C: '重成',
  D: '东对',
  F: '复福',
  G: '广',
  H: '华哈合杭河滑',
  J: '暨江加',
  L: '利',
  M: '麦',
  N: '南宁',
  Q: '清青',
  S: '上四山苏首深',
  T: '同天',
  W: '武',
  X: '西厦香',
  Z: '浙中郑',
};

/** Empty for a name that nobody has filed, as 湘潭大学. */
export const initialOf = (name: string) =>
  Object.entries(SPOKEN).find(([, characters]) => characters.includes(name.charAt(0)))?.[0] ?? '';
