export {ReportVerifyAccountPage, SearchReportVerifyAccountPage} from './ReportVerifyAccountPage';
export {SearchMoneyRequestReportVerifyAccountPage, SearchRootVerifyAccountPage} from './SearchVerifyAccountPages';
export {TravelVerifyAccountPage} from './TravelVerifyAccountPage';
