export { HomeStore } from './HomeStore';
export { Home } from './page/Home';
