export {ActiveElementRoleProvider} from './ActiveElementRoleProvider';
