/*
 * Saves two switches for testers in Korund and can raise an uncaught error on demand.
 */
import {startTimer} from '@/common/timers';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';

export function setIsDebugModeEnabled(isEnabled: boolean): void {
    Korund.set(KORUNDKEYS.IS_DEBUG_MODE_ENABLED, isEnabled);
}

export function setShouldUseStagingServer(shouldUse: boolean): void {
    Korund.set(KORUNDKEYS.SHOULD_USE_STAGING_SERVER, shouldUse);
}

/** Fails where nobody catches it, as a real fault would. */
export function testCrash(): void {
    // By the time the timer fires the caller has returned, so its try/catch cannot swallow the
    // error.
    startTimer(() => {
        throw new Error('Test crash');
    }, 0);
}
