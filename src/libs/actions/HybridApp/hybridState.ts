import {CONFIG} from '@/CONFIG';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isSaved, Korund} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {HybridAppModule} from '@/platform/hybridShell';
import type {HybridApp} from '@/types';

/** The settings with which the classic app starts this one: its own record, and values for other keys of the store. */
export type HybridAppSettings = {hybridApp: HybridApp} & Record<string, unknown>;

/** Standing alone, the app has no hand-over to remember. */
async function mergeHybridApp(changes: HybridApp): Promise<void> {
    if (CONFIG.IS_HYBRID_APP) {
        await isSaved(Korund.merge(KORUNDKEYS.HYBRID_APP, changes));
    }
}

/** Gives the screen back to the classic app. With `shouldSetNVP` because the user asked for that app. */
export function closeNuvoApp({shouldSetNVP}: {shouldSetNVP: boolean}): void {
    Navigation.clearPreloadedRoutes();
    mergeHybridApp({closingNuvoApp: true});
    HybridAppModule.closeNuvoApp({shouldSetNVP});
}

function isSettings(value: unknown): value is HybridAppSettings {
    return typeof value === 'object' && value !== null && 'hybridApp' in value && typeof value.hybridApp === 'object' && value.hybridApp !== null;
}

/** Null when the classic app has handed them over before. */
export async function getHybridAppSettings(): Promise<HybridAppSettings | null> {
    const text = await HybridAppModule.getHybridAppSettings();
    const settings: unknown = text ? JSON.parse(text) : null;
    return isSettings(settings) ? settings : null;
}

export function prepareHybridAppAfterTransitionToNuvo(hybridApp: HybridApp | undefined): Promise<void> {
    // Its tokens and password have been taken over by now, and nobody reads them again.
    const {delegateAccessData: _used, ...handedOver} = hybridApp ?? {};
    return Korund.merge(KORUNDKEYS.HYBRID_APP, {...handedOver, readyToShowAuthScreens: !handedOver.useNuvoSignInPage});
}

/** The user signs in on this app's own page again. */
export function resetSignInFlow(): Promise<void> {
    return mergeHybridApp({readyToShowAuthScreens: false, useNuvoSignInPage: true});
}

export function setReadyToShowAuthScreens(readyToShowAuthScreens: boolean): Promise<void> {
    return mergeHybridApp({readyToShowAuthScreens});
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function setClosingNuvoApp(closingNuvoApp: boolean): Promise<void> {
    return mergeHybridApp({closingNuvoApp});
}

export function setUseNuvoSignInPage(useNuvoSignInPage: boolean): Promise<void> {
    return mergeHybridApp({useNuvoSignInPage});
}
