export { Home } from './page/Home';
