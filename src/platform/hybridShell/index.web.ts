export {standaloneShell as HybridAppModule} from './standalone';
export type {HybridShell, VetusSignIn} from './types';
