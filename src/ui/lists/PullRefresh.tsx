export { RefreshControl as PullRefresh } from 'react-native';
