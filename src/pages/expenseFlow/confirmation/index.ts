export {IOURequestStepConfirmation} from './IOURequestStepConfirmation';
export {MoneyRequestStepConfirmationVerifyAccountPage} from './MoneyRequestStepConfirmationVerifyAccountPage';
