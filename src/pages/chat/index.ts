export {BaseSidebarScreen} from './BaseSidebarScreen';
export {ReportScreen} from './ReportScreen';
