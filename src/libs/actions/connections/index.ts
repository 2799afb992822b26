export {isConnectionInProgress} from './isConnectionInProgress';
