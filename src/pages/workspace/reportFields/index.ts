export {ReportFieldsAddListValuePage, ReportFieldsEditValuePage, ReportFieldsValueSettingsPage} from './listValuePages';
export {ReportFieldsInitialValuePage} from './ReportFieldsInitialValuePage';
export {ReportFieldsListValuesPage} from './ReportFieldsListValuesPage';
export {ReportFieldsSettingsPage} from './ReportFieldsSettingsPage';
export {WorkspaceCreateReportFieldsPage} from './WorkspaceCreateReportFieldsPage';
export {WorkspaceReportFieldsPage} from './WorkspaceReportFieldsPage';
