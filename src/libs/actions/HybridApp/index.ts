export * from './hybridState';
export {shouldUseOldApp, watchSignInForVetus} from './signInToVetus';
