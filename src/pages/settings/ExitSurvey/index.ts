export {ExitSurveyConfirmPage} from './ExitSurveyConfirmPage';
export {ExitSurveyReasonPage} from './ExitSurveyReasonPage';
