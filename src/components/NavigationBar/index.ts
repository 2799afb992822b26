export {NavigationBar} from './NavigationBar';
