export {lockAccount, requestUnlockAccount} from './accountLock';
export {clearCustomStatus} from './clearCustomStatus';
export * from './events';
export * from './isChannelMuted';
export * from './messageSound';
export * from './pingPong';
export * from './respondToProactiveAppReview';
export * from './validateActionCode';
export * from './validateLogin';
