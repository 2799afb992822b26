export {InteractiveStepWrapper, type InteractiveStepWrapperProps} from './InteractiveStepWrapper';
