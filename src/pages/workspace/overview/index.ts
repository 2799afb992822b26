export {PaymentCurrencyPage} from './PaymentCurrencyPage';
export {WorkspaceNamePage} from './WorkspaceNamePage';
export {WorkspaceOverviewAddressPage} from './WorkspaceOverviewAddressPage';
export {WorkspaceOverviewCurrencyPage} from './WorkspaceOverviewCurrencyPage';
export {WorkspaceOverviewDescriptionPage} from './WorkspaceOverviewDescriptionPage';
export {WorkspaceOverviewPage} from './WorkspaceOverviewPage';
export {WorkspaceOverviewSharePage} from './WorkspaceOverviewSharePage';
