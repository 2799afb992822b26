export {ReimbursementAccountPage} from './page/ReimbursementAccountPage';
export {ReimbursementAccountVerifyAccountPage} from './page/ReimbursementAccountVerifyAccountPage';
