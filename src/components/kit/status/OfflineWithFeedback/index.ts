export {OfflineWithFeedback, type OfflineWithFeedbackProps} from './OfflineWithFeedback';
