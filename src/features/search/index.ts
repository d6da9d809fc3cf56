export { InnerTab } from './findtab/InnerTab';
