export * from './anonymousGuards';
export * from './authenticate';
export * from './cleanupSession';
export * from './codes';
export {connectSession} from './connectSession';
export * from './handOverSignOut';
export {setupNuvoAfterTransitionFromVetus} from './hybridHandOver';
export * from './magicLink';
export * from './outsideAccounts';
export {
    hasAuthToken,
    hasStashedSession,
    isAnonymousUser,
    isSupportAuthToken,
    waitForUserSignIn,
} from './sessionState';
export * from './shortLivedToken';
export * from './signIn';
export * from './signInAttempt';
export * from './signOut';
export * from './twoFactor';
export * from './workEmail';
