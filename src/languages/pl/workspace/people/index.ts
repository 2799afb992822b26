export {invite} from './invite';
export {inviteMessage} from './inviteMessage';
export {people} from './people';
