/** The cards that features share, also older forms that no screen shows now. Rows of lists are imported by their files. */
export { CardAdviser } from './advisers/CardAdviser';
export { NewCardAdviser } from './advisers/NewCardAdviser';
export { CardArticle } from './articles/CardArticle';
export { NewCardArticle } from './articles/NewCardArticle';
export { NewCardCase } from './cases/NewCardCase';
export { CardReport } from './reports/CardReport';
export { NewCardReport } from './reports/NewCardReport';
