export {ReportVerifyAccountPage, SearchReportVerifyAccountPage} from './ReportVerifyAccountPage';
export {TravelVerifyAccountPage} from './TravelVerifyAccountPage';
