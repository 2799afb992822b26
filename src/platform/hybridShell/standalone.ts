/*
 * Answers as an app without the classic one: the settings and the first URL resolve to null, and
 * the commands do nothing, so callers need no check.
 */
import type {HybridShell} from './types';

const nothing = () => {};

/** There is no classic app around this one. */
export const standaloneShell: HybridShell = {
    isHybridApp: () => false,
    getHybridAppSettings: () => Promise.resolve(null),
    getInitialURL: () => Promise.resolve(null),
    onURLListenerAdded: nothing,
    closeNuvoApp: nothing,
    signInToVetus: nothing,
    signOutFromVetus: nothing,
    switchAccount: nothing,
    sendAuthToken: nothing,
    completeOnboarding: nothing,
};
