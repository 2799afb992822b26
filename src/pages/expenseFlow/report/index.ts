export {IOURequestEditReport} from './IOURequestEditReport';
export {IOURequestEditReportCommon} from './IOURequestEditReportCommon';
export {IOURequestStepReport} from './IOURequestStepReport';
