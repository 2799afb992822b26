export {AddPersonalBankAccountPage} from './AddPersonalBankAccountPage';
export {InternationalDepositAccount} from './international/InternationalDepositAccount';
export {ShareBankAccount} from './ShareBankAccount';
export {WorkspaceWorkflowsConnectExistingBankAccountPage} from './WorkspaceWorkflowsConnectExistingBankAccountPage';
