export {IOURequestStepUpgrade} from './IOURequestStepUpgrade';
