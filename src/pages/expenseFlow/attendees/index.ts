export {IOURequestStepAttendees} from './IOURequestStepAttendees';
