/*
 * Repeats the last quick action by picking the flow that belongs to its kind: a task, a distance
 * request or another money request. Nothing starts here directly. The start is wrapped in a
 * function and handed to `selectOption`, which decides when it runs.
 */
import {CONST} from '@/CONST';
import {getQuickActionRequestType, QUICK_ACTION_TYPES} from '@/libs/model/IOURequestUtils';
import {generateReportID} from '@/libs/model/ReportUtils';
import type {IOURequestType, Maybe, PersonalDetails, QuickAction} from '@/types';
import {startDistanceRequest, startMoneyRequest} from './IOU/start';
import {startOutCreateTaskQuickAction} from './Task/draft';

const {ASSIGN_TASK, REQUEST_DISTANCE, TRACK_DISTANCE} = CONST.QUICK_ACTIONS;

type Repetition = {
    quickAction: Maybe<QuickAction>;
    /** The action's chat can still be used. Otherwise the user is asked where to go. */
    isValidReport: boolean;
    selectOption: (start: () => void) => void;
    lastDistanceExpenseType?: IOURequestType;
    targetAccountPersonalDetails?: PersonalDetails;
};

/** Begins once more what the user has made last, in the same chat. */
export function navigateToQuickAction({quickAction, isValidReport, selectOption, lastDistanceExpenseType, targetAccountPersonalDetails}: Repetition): void {
    const kind = quickAction?.action;
    // Empty when the chat can't be used or isn't known. The task flow receives it so, while the
    // money flows replace it with a new ID.
    const chatReportID = (isValidReport && quickAction?.chatReportID) || '';
    if (kind === ASSIGN_TASK) {
        selectOption(() => startOutCreateTaskQuickAction(chatReportID, targetAccountPersonalDetails));
        return;
    }
    const iouType = kind && QUICK_ACTION_TYPES[kind];
    // A kind without a request type does nothing.
    if (iouType) {
        const start = kind === REQUEST_DISTANCE || kind === TRACK_DISTANCE ? startDistanceRequest : startMoneyRequest;
        // The new report ID is generated inside the function, so none is made until the option
        // runs.
        selectOption(() => start(iouType, chatReportID || generateReportID(), getQuickActionRequestType(kind, lastDistanceExpenseType), true));
    }
}
