export {CurrentReportIDContextProvider} from './CurrentReportIDContextProvider';
