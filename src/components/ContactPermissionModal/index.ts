export {ContactPermissionModal} from './ContactPermissionModal';
