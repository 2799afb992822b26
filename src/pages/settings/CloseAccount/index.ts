export {CloseAccountPage} from './CloseAccountPage';
