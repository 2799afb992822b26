export {IOURequestStepTag} from './IOURequestStepTag';
