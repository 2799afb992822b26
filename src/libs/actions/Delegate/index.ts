export {connect, disconnect} from './actAsDelegate';
export * from './delegateList';
export * from './securityPage';
