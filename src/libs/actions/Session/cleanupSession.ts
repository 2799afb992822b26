import {getAppNavigation} from '@/libs/appNavigation';
import {clearStorage} from '@/libs/DeviceInfo';
import {Log} from '@/libs/Log';
import {resetSync} from '@/libs/network';
import * as Pusher from '@/libs/network/Pusher';
import {resetDidUserLogInDuringSession} from '@/libs/SessionUtils';
import {clearSoundAssetsCache} from '@/libs/Sound';
import {Timers} from '@/libs/Timers';
import {Timing} from '@/libs/telemetry';
import {hasAuthToken} from './sessionState';

/** Waits for navigation, which may not be there yet when a session ends right after the start. */
export async function resetNavigationState(): Promise<void> {
    const navigation = getAppNavigation();
    await navigation.isNavigationReady();
    navigation.resetNavigationState();
}

/** Ends what runs for the signed-in person. Called when the pages for signed-in people close. */
export function cleanupSession(): void {
    Pusher.disconnect();
    Timers.clearAll();
    // Where one identity took the place of another, the sign-out has done this, and what waits now is the next one's.
    if (!hasAuthToken()) {
        resetSync();
    }
    resetDidUserLogInDuringSession();
    resetNavigationState();
    clearStorage().then(
        () => Log.info('Cleared all cache data', true),
        () => {
            // The system empties the folder by itself when it needs the room.
        },
    );
    clearSoundAssetsCache();
    Timing.clearData();
}
