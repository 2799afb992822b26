export {TopBar} from './TopBar';
