export {WorkspaceEditCardLimitPage, WorkspaceEditCardLimitTypePage, WorkspaceEditCardNamePage} from './card/editPages';
export {WorkspaceLedgerraCardDetailsPage} from './card/WorkspaceLedgerraCardDetailsPage';
export {IssueNewCardConfirmMagicCodePage} from './issue/IssueNewCardConfirmMagicCodePage';
export {IssueNewCardPage} from './issue/IssueNewCardPage';
export {WorkspaceLedgerraCardSettingsPage, WorkspaceSettlementAccountPage, WorkspaceSettlementFrequencyPage} from './settings/settingsPages';
export {WorkspaceLedgerraCardBankAccounts} from './settings/WorkspaceLedgerraCardBankAccounts';
export {WorkspaceLedgerraCardPage} from './WorkspaceLedgerraCardPage';
