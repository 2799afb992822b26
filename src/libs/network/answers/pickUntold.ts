import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {Korund, type KorundKey, type KorundUpdate, METHOD} from '@/korund';
import {splitByRecord} from '@/libs/records/updatesByRecord';
import {type Change, withoutChanged} from './changesMeanwhile';

const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** The parts of a change that are about something which the store still marks as made here. */
function pickOwn(change: unknown, stored: unknown): unknown {
    if (!isRecord(change) || !isRecord(stored)) {
        return undefined;
    }
    if (stored.pendingAction === ADD) {
        return change;
    }
    const parts = Object.entries(change).flatMap(([field, value]) => {
        const own = pickOwn(value, stored[field]);
        return own === undefined ? [] : [[field, own]];
    });
    return parts.length ? Object.fromEntries(parts) : undefined;
}

async function pickAboutOwnRecords(answer: readonly KorundUpdate[]): Promise<KorundUpdate[]> {
    const updates = splitByRecord(answer);
    await Korund.load(updates.map(({key}) => key)).catch(() => {});
    return updates.flatMap(({key, value}) => {
        // A list of updates has forgotten the types of its keys.
        const own = pickOwn(value, Korund.get(key as KorundKey<unknown>));
        return own === undefined ? [] : [{korundMethod: METHOD.MERGE, key, value: own}];
    });
}

/**
 * What an answer still has to tell when newer data have overtaken it. The rest of it has come with them, but not what was meant for this request
 * alone, such as a page of messages or a token. Nor what it says of records that this device has made, such as the time of a message: who gets
 * everything anew gets only the last message of each chat, so of those before nothing else ever speaks.
 *
 * @param changes what has been told while the answer was on its way. When nobody knows that, only the own records count.
 */
export async function pickUntold(answer: readonly KorundUpdate[] = [], changes?: readonly Change[]): Promise<KorundUpdate[]> {
    const aboutOwnRecords = await pickAboutOwnRecords(answer);
    return [...(changes ? withoutChanged(answer, changes) : []), ...aboutOwnRecords];
}
