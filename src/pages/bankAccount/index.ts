export {EnterSignerInfo} from './global/signer/EnterSignerInfo';
export {EnableGlobalReimbursements} from './globalReimbursements/EnableGlobalReimbursements';
export {ReimbursementAccountPage} from './page/ReimbursementAccountPage';
export {ReimbursementAccountVerifyAccountPage} from './page/ReimbursementAccountVerifyAccountPage';
