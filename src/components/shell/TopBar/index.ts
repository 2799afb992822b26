export {LoadingBar} from './LoadingBar';
export {TopBar} from './TopBar';
