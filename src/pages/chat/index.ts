export {BaseSidebarScreen} from './BaseSidebarScreen';
export {ReportPage} from './ReportPage';
