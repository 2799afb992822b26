export {updateSessionUser} from '../Session/tokens';
export {connect, disconnect} from './actAsDelegate';
export * from './delegateList';
export {isConnectedAsDelegate, KEYS_TO_PRESERVE_DELEGATE_ACCESS, restoreDelegateSession} from './identitySwitch';
export * from './securityPage';
