export * from './hybridState';
export {watchSignInForVetus} from './signInToVetus';
