export {ConfirmationPage, type ConfirmationPageProps} from './ConfirmationPage';
