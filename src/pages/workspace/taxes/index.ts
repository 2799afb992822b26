export {NamePage, ValuePage, WorkspaceTaxCodePage} from './ratePages';
export {
    WorkspaceTaxesSettingsCustomTaxName,
    WorkspaceTaxesSettingsForeignCurrency,
    WorkspaceTaxesSettingsPage,
    WorkspaceTaxesSettingsWorkspaceCurrency,
} from './settingsPages';
export {WorkspaceCreateTaxPage} from './WorkspaceCreateTaxPage';
export {WorkspaceEditTaxPage} from './WorkspaceEditTaxPage';
export {WorkspaceTaxesPage} from './WorkspaceTaxesPage';
