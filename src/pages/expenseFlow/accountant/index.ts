export {IOURequestStepAccountant} from './IOURequestStepAccountant';
