export {ContactMethodDetailsPage} from './ContactMethodDetailsPage';
export {ContactMethodsPage} from './ContactMethodsPage';
export {ContactMethodVerifyAccountPage} from './ContactMethodVerifyAccountPage';
export {NewContactMethodConfirmMagicCodePage} from './NewContactMethodConfirmMagicCodePage';
export {NewContactMethodPage} from './NewContactMethodPage';
