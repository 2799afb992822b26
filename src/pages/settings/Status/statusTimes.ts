import {CONST} from '@/CONST';
import {fromMoment, getEndOfToday, isTimeAtLeastOneMinuteInFuture} from '@/libs/text/DateUtils';
import type {Maybe, Status, ValueOf} from '@/types';

export type StatusType = ValueOf<typeof CONST.CUSTOM_STATUS_TYPES>;

const {AFTER_TODAY, CUSTOM, NEVER} = CONST.CUSTOM_STATUS_TYPES;

/** Which of the choices a time stands for. Minutes ago "30 minutes" meant another time, so that is a time of one's own by now. */
export function getSelectedStatusType(clearAfter: string): StatusType {
    if (clearAfter === getEndOfToday()) {
        return AFTER_TODAY;
    }
    return !clearAfter || clearAfter === NEVER ? NEVER : CUSTOM;
}

export const isOver = (clearAfter: string): boolean => clearAfter !== NEVER && !isTimeAtLeastOneMinuteInFuture({dateTimeString: clearAfter});

/** What stays when a status is cleared: the next one is proposed to end on the day on which it is set. */
export const buildClearedDraft = (): Status => ({text: '', emojiCode: '', clearAfter: getEndOfToday()});
export const isCleared = (draft: Maybe<Status>): boolean => draft?.text === '';

/** When the status on the page ends, on the clock of this device. */
export function getClearAfter(draft: Maybe<Status>, status: Maybe<Status>): string {
    if (draft?.clearAfter && isCleared(draft) && isOver(draft.clearAfter)) {
        return getEndOfToday();
    }
    return draft?.clearAfter || fromMoment(status?.clearAfter ?? '') || NEVER;
}
