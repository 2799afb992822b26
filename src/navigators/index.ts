export {NavigationRoot} from './NavigationRoot';
