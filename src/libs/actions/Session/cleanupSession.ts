import {Log} from '@/libs/base/Log';
import {Timers} from '@/libs/base/Timers';
import {resetNavigationState as leaveAllPages, Navigation} from '@/libs/Navigation';
import {resetSync} from '@/libs/network';
import * as Pusher from '@/libs/network/Pusher';
import {resetDidUserLogInDuringSession} from '@/libs/records/SessionUtils';
import {clearStorage} from '@/libs/services/DeviceInfo';
import {clearSoundAssetsCache} from '@/libs/services/Sound';
import {Timing} from '@/libs/services/telemetry';
import {hasAuthToken} from './sessionState';

/** Waits for navigation, which may not be there yet when a session ends right after the start. */
export async function resetNavigationState(): Promise<void> {
    await Navigation.isNavigationReady();
    leaveAllPages();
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
