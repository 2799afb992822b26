export type {ControlOrder} from '../dev/control';
export {type RunningServer, startServer} from '../startServer';
export {control, findValue, TestClient} from './TestClient';
