import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {KorundOptions} from '@/korund';
import type {Message, ReportAction, ReportActions} from '@/types';

/** Going back to a chat that was just left needs no disk. */
const WHOLE_CHATS_IN_MEMORY = 10;

function getMessage({message}: ReportAction): Message | undefined {
    return Array.isArray(message) ? message[0] : message;
}

/**
 * A comment that nothing hangs from and that asks nothing of anybody. Rules look only for the newest of those. Who changes or deletes one
 * reads the whole chat first (`withAllActionsOf`).
 */
function isPlainComment(action: ReportAction): boolean {
    return (
        action.actionName === CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT &&
        !action.childReportID &&
        !action.childVisibleActionCount &&
        !action.pendingAction &&
        !action.error &&
        Object.keys(action.errors ?? {}).length === 0 &&
        Object.keys(action.pendingFields ?? {}).length === 0
    );
}

/** Shown to everybody, whichever rule is asked. */
function isSurelyVisible(action: ReportAction): boolean {
    const message = getMessage(action);
    const original: Pick<Message, 'whisperedTo' | 'deleted'> | undefined = isComment(action) ? action.originalMessage : undefined;
    const isWhisper = [message?.whisperedTo, original?.whisperedTo, action.whisperedToAccountIDs].some((accountIDs) => !!accountIDs?.length);
    return !!message?.html && !message.deleted && !original?.deleted && !message.moderationDecision && !isWhisper;
}

function isComment(action: ReportAction): action is ReportAction<typeof CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT> {
    return action.actionName === CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT;
}

/**
 * What stays in memory of a closed chat: all its actions but the plain comments that are older than the newest visible one.
 * Every rule about a report must give the same answer for this as for the whole.
 */
export function makeReportActionsOutline(actions: ReportActions): ReportActions {
    const all = Object.values(actions);
    // So it is with every chat of an account that signs in.
    if (all.length <= 1) {
        return actions;
    }
    const visibleTimes = all.flatMap((action) => (action && isPlainComment(action) && isSurelyVisible(action) ? [action.created] : []));
    const oldestKept = visibleTimes.sort().at(-1);
    if (oldestKept === undefined) {
        return actions;
    }
    return Object.fromEntries(Object.entries(actions).filter(([, action]) => action && (!isPlainComment(action) || action.created >= oldestKept)));
}

export const OUTLINES: KorundOptions['outlines'] = {
    [KORUNDKEYS.COLLECTION.REPORT_ACTIONS]: {key: 'reportActionsOutline_', make: makeReportActionsOutline, keptCount: WHOLE_CHATS_IN_MEMORY},
};
