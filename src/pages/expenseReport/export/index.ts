export {ReportDetailsExportPage} from './ReportDetailsExportPage';
