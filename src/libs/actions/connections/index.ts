export {isConnectionInProgress} from './isConnectionInProgress';
export {hasSynchronizationErrorMessage, isAuthenticationError, isConnectionUnverified} from './states';
