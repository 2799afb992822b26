export {InitialSettingsPage} from './InitialSettingsPage';
