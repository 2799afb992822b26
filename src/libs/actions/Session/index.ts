export * from './anonymousGuards';
export {canAnonymousUserAccessRoute} from './anonymousRoutes';
export * from './authenticate';
export * from './cleanupSession';
export * from './codes';
export {connectSession} from './connectSession';
export * from './handOverSignOut';
export {setupNuvoAfterTransitionFromVetus} from './hybridHandOver';
export * from './magicLink';
export * from './outsideAccounts';
export {authenticatePusher} from './pusherAuthorizer';
export {reauthenticate, reauthenticate as reauthenticateAttempt} from './reauthenticate';
export {redirectToSignIn} from './redirectToSignIn';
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
export {updateAuthTokenAndOpenApp} from './switchTokens';
export {updateSessionAuthTokens} from './tokens';
export * from './twoFactor';
export * from './workEmail';
