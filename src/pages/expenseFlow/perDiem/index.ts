export {IOURequestStepDestination} from './IOURequestStepDestination';
export {IOURequestStepPerDiemWorkspace} from './IOURequestStepPerDiemWorkspace';
export {IOURequestStepSubrate} from './IOURequestStepSubrate';
export {IOURequestStepTime} from './IOURequestStepTime';
