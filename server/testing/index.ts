export type {ControlOrder} from '../dev/control';
export type {RunningServer} from '../startServer';
export {type Mark, Onlooker} from './Onlooker';
export {readPDF} from './readPDF';
export {signInPeople, signInTo} from './signIn';
export {isFailure, startServer} from './startServer';
export {control, findValue, TestClient} from './TestClient';
