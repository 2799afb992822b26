export {IOURequestEditReport} from './IOURequestEditReport';
export {IOURequestStepReport} from './IOURequestStepReport';
