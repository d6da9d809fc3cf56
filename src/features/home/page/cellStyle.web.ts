export const cellStyle = { contain: 'content' };
