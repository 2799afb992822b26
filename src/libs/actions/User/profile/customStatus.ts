import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {write} from '@/libs/network/API';
import {getSession} from '@/libs/records/SessionUtils';
import type {Status} from '@/types';
import {inPersonalDetails} from '../../settings/accountPlaces';
import {buildFieldUpdates} from '../../settings/buildFieldUpdates';

const {CUSTOM_STATUS_DRAFT, STATUS_DRAFT_CUSTOM_CLEAR_AFTER_DATE} = KORUNDKEYS;

/** An absent field would leave the one before in place, so each has a text, if an empty one. */
export function updateCustomStatus({text = '', emojiCode = '', clearAfter = ''}: Status): void {
    const accountID = getSession()?.accountID;
    if (accountID) {
        const status = {text, emojiCode, clearAfter};
        write(WRITE_COMMANDS.UPDATE_STATUS, status, buildFieldUpdates(inPersonalDetails(accountID), {status}));
    }
}

export function updateDraftCustomStatus(draft: Status): void {
    Korund.merge(CUSTOM_STATUS_DRAFT, draft);
}

/** The next visit begins with the status as it is then. */
export function clearDraftCustomStatus(): void {
    Korund.set(CUSTOM_STATUS_DRAFT, null);
    Korund.set(STATUS_DRAFT_CUSTOM_CLEAR_AFTER_DATE, null);
}

export function updateStatusDraftCustomClearAfterDate(dateTime: string): void {
    Korund.set(STATUS_DRAFT_CUSTOM_CLEAR_AFTER_DATE, dateTime);
}
