export type {ControlOrder} from '../dev/control';
export {type RunningServer, startServer} from '../startServer';
export {readPDF} from './readPDF';
export {control, findValue, TestClient} from './TestClient';
