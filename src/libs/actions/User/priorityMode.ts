import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {write} from '@/libs/network/API';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import type {ValueOf} from '@/types';

/** @param automatic the app has chosen, not the user on the page for it */
export function updateChatPriorityMode(mode: ValueOf<typeof CONST.PRIORITY_MODE>, automatic = false): void {
    const change = mergeUpdate(KORUNDKEYS.NVP_PRIORITY_MODE, mode);
    write(
        WRITE_COMMANDS.UPDATE_CHAT_PRIORITY_MODE,
        {value: mode, automatic},
        // The mark stays after a refusal, or the app would switch by itself again and again.
        {optimisticData: [change, mergeUpdate(KORUNDKEYS.NVP_TRY_FOCUS_MODE, true)], failureData: buildFailureUpdates([change])},
    );
    if (!automatic || mode !== CONST.PRIORITY_MODE.GSD) {
        Navigation.goBack();
    }
}
