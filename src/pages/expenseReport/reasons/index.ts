export {HoldReasonPage} from './HoldReasonPage';
export {HoldReasonFormView, RejectReasonFormView} from './ReasonFormViews';
export {RejectReasonPage} from './RejectReasonPage';
