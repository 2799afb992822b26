export {BaseSidebarScreen} from './inbox/BaseSidebarScreen';
export {ReportScreen} from './ReportScreen';
