import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';

/**
 * Counts the people who have used the app in this run. Whatever waits for an answer compares the count from before with the one after:
 * an answer that was meant for the last user must not reach the store of the next.
 */
let generation = 0;
let accountID: number | undefined;
let wasAnonymous = false;

/** Also called by whoever asks, who may have heard of a new session before this file has. */
function countPeople(): number {
    const session = Korund.get(KORUNDKEYS.SESSION);
    // A visitor who signs in stays the same person, with the answers that are on their way.
    if (accountID && !wasAnonymous && session?.accountID !== accountID) {
        generation++;
    }
    accountID = session?.accountID;
    wasAnonymous = session?.authTokenType === CONST.AUTH_TOKEN_TYPES.ANONYMOUS;
    return generation;
}

/** Counts also those who come and go while nobody asks. */
export function startSessionGuard(): void {
    Korund.connectWithoutView({key: KORUNDKEYS.SESSION, callback: countPeople});
}

/** The returned function tells whether the same person still uses the app. */
export function watchSession(): () => boolean {
    const start = countPeople();
    return () => start === countPeople();
}

/** Makes everything that is under way belong to the past. */
export function endSession(): void {
    generation++;
}
