export {IOURequestStepParticipants} from './IOURequestStepParticipants';
export {MoneyRequestParticipantsSelector} from './MoneyRequestParticipantsSelector';
