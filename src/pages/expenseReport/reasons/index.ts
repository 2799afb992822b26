export {HoldReasonPage} from './HoldReasonPage';
export {HoldReasonFormView, RejectReasonFormView, validateReason} from './ReasonFormViews';
export {RejectReasonPage} from './RejectReasonPage';
