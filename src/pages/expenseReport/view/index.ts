export {MoneyRequestReportActionsList} from './MoneyRequestReportActionsList';
export {ReportViewHeader} from './ReportViewHeader';
export {HoldSelectedPage, RejectSelectedPage} from './selection/reasonPages';
