export * from './bankAccounts';
export {EnablePaymentsPage} from './enablePayments/EnablePaymentsPage';
export {WalletPage} from './overview/WalletPage';
export * from './smallPages';
export {WalletStatementPage} from './statement/WalletStatementPage';
export {ChooseTransferAccountPage} from './transfer/ChooseTransferAccountPage';
export {TransferBalancePage} from './transfer/TransferBalancePage';
