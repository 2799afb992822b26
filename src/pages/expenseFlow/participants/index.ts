export {IOURequestStepParticipants} from './IOURequestStepParticipants';
