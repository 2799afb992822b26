export {NotificationPreferencePage, VisibilityPage, WriteCapabilityPage} from './choicePages';
export {NamePage} from './NamePage';
export {ReportDescriptionPage} from './ReportDescriptionPage';
export {ReportLayoutPage} from './ReportLayoutPage';
export {ReportSettingsPage} from './ReportSettingsPage';
