export { LANGUAGE, type Language } from './languages';
export { NUMBER } from './numbers';
export { ROUTER_PATH } from './routerPath';
export { STATUS } from './statuses';
export { STYLES } from './styles';
