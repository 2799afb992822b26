import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {Korund, type KorundKey, type KorundUpdate, METHOD} from '@/korund';
import {splitByRecord} from '@/libs/records/updatesByRecord';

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

/**
 * What an answer tells of records that this device has made, such as the time of a message.
 *
 * An answer whose number the client has passed is out of date, and the rest of it has come with newer data. But who gets everything anew
 * gets only the last message of each chat: of those before, nothing but this answer ever speaks.
 */
export async function keepOwnRecords(outdated: readonly KorundUpdate[] = []): Promise<KorundUpdate[]> {
    const updates = splitByRecord(outdated);
    await Korund.load(updates.map(({key}) => key)).catch(() => {});
    return updates.flatMap(({key, value}) => {
        // A list of updates has forgotten the types of its keys.
        const own = pickOwn(value, Korund.get(key as KorundKey<unknown>));
        return own === undefined ? [] : [{korundMethod: METHOD.MERGE, key, value: own}];
    });
}
