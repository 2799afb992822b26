/*
 * Translates the kind of a quick action into the two things that describe its flow: the type of
 * expense, from a table, and the way of entering it, from a switch. Both leave kinds they do not
 * know undefined, so a caller has to handle that.
 */
import {CONST} from '@/CONST';
import type {IOURequestType, ValueOf} from '@/types';

const {REQUEST_TYPE, TYPE} = CONST.IOU;
const KINDS = CONST.QUICK_ACTIONS;

export type QuickActionKind = ValueOf<typeof KINDS>;

/** The flow that repeats each kind of expense. */
export const QUICK_ACTION_TYPES: Readonly<Partial<Record<QuickActionKind, ValueOf<typeof TYPE>>>> = {
    [KINDS.REQUEST_MANUAL]: TYPE.SUBMIT,
    [KINDS.REQUEST_SCAN]: TYPE.SUBMIT,
    [KINDS.REQUEST_DISTANCE]: TYPE.SUBMIT,
    [KINDS.PER_DIEM]: TYPE.SUBMIT,
    [KINDS.SPLIT_MANUAL]: TYPE.SPLIT,
    [KINDS.SPLIT_SCAN]: TYPE.SPLIT,
    [KINDS.SPLIT_DISTANCE]: TYPE.SPLIT,
    [KINDS.TRACK_MANUAL]: TYPE.TRACK,
    [KINDS.TRACK_SCAN]: TYPE.TRACK,
    [KINDS.TRACK_DISTANCE]: TYPE.TRACK,
    [KINDS.SEND_MONEY]: TYPE.PAY,
};

export function getQuickActionRequestType(kind: QuickActionKind | undefined, lastDistanceExpenseType?: IOURequestType): IOURequestType | undefined {
    switch (kind) {
        case KINDS.REQUEST_MANUAL:
        case KINDS.SPLIT_MANUAL:
        case KINDS.TRACK_MANUAL:
            return REQUEST_TYPE.MANUAL;
        case KINDS.REQUEST_SCAN:
        case KINDS.SPLIT_SCAN:
        case KINDS.TRACK_SCAN:
            return REQUEST_TYPE.SCAN;
        case KINDS.REQUEST_DISTANCE:
        case KINDS.SPLIT_DISTANCE:
        case KINDS.TRACK_DISTANCE:
            // Distance is the one case that depends on the user's last choice; the map is used
            // when there is none.
            return lastDistanceExpenseType ?? REQUEST_TYPE.DISTANCE_MAP;
        case KINDS.PER_DIEM:
            return REQUEST_TYPE.PER_DIEM;
        // SEND_MONEY ends here too: the table gives it TYPE.PAY, but it has no request type.
        default:
            return undefined;
    }
}
