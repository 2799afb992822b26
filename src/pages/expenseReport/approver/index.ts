export {ReportAddApproverPage} from './ReportAddApproverPage';
export {ReportChangeApproverPage} from './ReportChangeApproverPage';
