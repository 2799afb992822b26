export {InteractiveStepSubHeader, type InteractiveStepSubHeaderHandle, type InteractiveStepSubHeaderProps} from './InteractiveStepSubHeader';
