/*
 * Writes one of three boolean flags to the server and shows the new value locally at once.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import type {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';

type FlagKey = (typeof KORUNDKEYS)['NVP_DISMISSED_HOLD_USE_EXPLANATION' | 'NVP_DISMISSED_UBER_BANNERS' | 'NVP_HAS_SEEN_TRACK_TRAINING'];

/** Stores a yes or no of the user's with their account. */
export function setNameValuePair(name: FlagKey, value: boolean, revertedValue: boolean, shouldRevertValue = true): void {
    // Without shouldRevertValue there is no failureData: the optimistic value stays after a
    // refusal and revertedValue goes unused.
    write(
        WRITE_COMMANDS.SET_NAME_VALUE_PAIR,
        {name, value},
        {optimisticData: [mergeUpdate(name, value)], failureData: shouldRevertValue ? [mergeUpdate(name, revertedValue)] : undefined},
    );
}
