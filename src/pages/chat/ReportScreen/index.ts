export {ReportScreen} from './ReportScreen';
