import {CONST} from '@/CONST';
import {parseStoredTime} from '@/common/dbTime';
import type {Maybe, ReportAction} from '@/types';
import {getReportActionMessageText} from './accessors';
import {isCreatedAction, isRenamedAction, isReportPreviewAction, isSubmittedAction, isSubmittedAndClosedAction} from './kinds';

type Actions = Maybe<readonly ReportAction[]>;

const isSubmission = (action: ReportAction): boolean => isSubmittedAction(action) || isSubmittedAndClosedAction(action);

/** Who submitted: an administrator may have done it in the author's place. */
const getSubmitter = (action: ReportAction) => (typeof action.adminAccountID === 'number' ? action.adminAccountID : action.actorAccountID);

/** Whether an action stands under the name and picture of the one before it. */
export function canActionsBeGrouped(current: Maybe<ReportAction>, previous: Maybe<ReportAction>): boolean {
    if (!current || !previous) {
        return false;
    }
    const pauseMs = parseStoredTime(current.created ?? '').getTime() - parseStoredTime(previous.created ?? '').getTime();
    if (
        pauseMs > CONST.REPORT.ACTIONS.MAX_GROUPING_TIME ||
        current.delegateAccountID !== previous.delegateAccountID ||
        isReportPreviewAction(current) !== isReportPreviewAction(previous) ||
        [previous].some(isCreatedAction) ||
        [current, previous].some(isRenamedAction)
    ) {
        return false;
    }
    if (isSubmission(current)) {
        return getSubmitter(current) === previous.actorAccountID;
    }
    return current.actorAccountID === (isSubmission(previous) ? getSubmitter(previous) : previous.actorAccountID);
}

/** For a chat's list, which has the newest action first. */
export function isConsecutiveActionMadeByPreviousActor(actions: Actions, index: number): boolean {
    return canActionsBeGrouped(actions?.[index], actions?.[index + 1]);
}

/** For the list of an expense report, which has the oldest action first. */
export function hasNextActionMadeBySameActor(actions: Actions, index: number): boolean {
    return canActionsBeGrouped(actions?.[index], actions?.[index - 1]);
}

const TIMER_COMMAND = /^(?:(?:re)?start|stop)(?:ed|ped|ing|ping)?(?:\s+now)?$/i;

function isTimerAction(action: ReportAction | undefined): boolean {
    return TIMER_COMMAND.test(getReportActionMessageText(action).trim());
}

/** Starting and stopping the calendar bot's timer are never grouped, so that the time of each can be seen. */
export function isConsecutiveHoravelAutomaticTimerAction(actions: Actions, index: number, isHoravelReport: boolean): boolean {
    const action = actions?.[index];
    if (!isHoravelReport || !action || !isTimerAction(action)) {
        return false;
    }
    // The list may run either way.
    return [actions[index - 1], actions[index + 1]].some((neighbour) => !!neighbour && neighbour.created <= action.created && isTimerAction(neighbour));
}
