/*
 * Finds particular actions among a report's stored ones, and tells how an action relates to the
 * signed-in user. Lookups by report ID fetch the stored actions at each call and narrow them with
 * the shared predicates, so their results follow the records. The user checks likewise ask for the
 * current account each time. Picking the newest action out of a push stands apart, as it works on
 * the updates handed to it and not on the records.
 */
import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {Str} from '@/common/Str';
import {StringUtils} from '@/common/StringUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllReportActions} from '@/libs/records/reportActions';
import type {Maybe, ReportAction} from '@/types';
import {
    getIOUActionForTransactionID,
    getIOUReportIDFromReportActionPreview,
    getOriginalMessageOfType,
    getReportActionHtml,
    getWhisperedTo,
    listActions,
} from '../facts/accessors';
import {isMoneyRequestAction, isReportPreviewAction, isReportStep} from '../facts/kinds';
import {findNewestAction} from '../facts/order';
import {isActionableJoinRequestPending, isDeletedAction, isRefusedStep} from '../facts/states';

export {
    /** @deprecated Nothing uses this. It stays because its name is agreed. */ getAllReportActions,
    /** @deprecated Nothing uses this. It stays because its name is agreed. */ getReportAction,
} from '@/libs/records/reportActions';

const {TYPE} = CONST.REPORT.ACTIONS;

const listActionsOf = (reportID: string | undefined) => listActions(getAllReportActions(reportID));

export function getIOUActionForReportID(reportID: string | undefined, transactionID: string | undefined): ReportAction<typeof TYPE.IOU> | undefined {
    return getIOUActionForTransactionID(getAllReportActions(reportID), transactionID);
}

/** The last step of a report, when the server has refused it. */
export function findRefusedStep(reportID: string | undefined): ReportAction | undefined {
    // The newest step is picked first and tested afterwards, so a refused step that was followed
    // by another one is not reported.
    const last = findNewestAction(listActionsOf(reportID), isReportStep);
    return isRefusedStep(last) ? last : undefined;
}

/** The action that shows a report in its chat. */
export function getReportPreviewAction(
    chatReportID: string | undefined,
    iouReportID: string | undefined,
): ReportAction<typeof TYPE.REPORT_PREVIEW> | undefined {
    // Without the check for an ID, an undefined one would equal that of a preview that names no
    // report.
    return listActionsOf(chatReportID)
        .filter(isReportPreviewAction)
        .find((action) => !!iouReportID && getIOUReportIDFromReportActionPreview(action) === iouReportID);
}

/** The assistant's question of what to do with a tracked expense. */
export function getTrackExpenseActionableWhisper(transactionID: string | undefined, chatReportID: string | undefined): ReportAction | undefined {
    // The ID is checked first because optional chaining gives undefined for an action without such
    // a message, which would equal a missing transactionID.
    return listActionsOf(chatReportID).find(
        (action) => !!transactionID && getOriginalMessageOfType(action, TYPE.ACTIONABLE_TRACK_EXPENSE_WHISPER)?.transactionID === transactionID,
    );
}

export function getActionableJoinRequestPendingReportAction(reportID: string | undefined): ReportAction | undefined {
    return findNewestAction(listActionsOf(reportID), isActionableJoinRequestPending);
}

export function hasRequestFromCurrentAccount(reportID: string | undefined, accountID: number | undefined): boolean {
    return listActionsOf(reportID).some((action) => isMoneyRequestAction(action) && action.actorAccountID === accountID && !isDeletedAction(action));
}

export function wasActionTakenByCurrentUser(action: Maybe<ReportAction>): boolean {
    return action?.actorAccountID === getCurrentUserAccountID();
}

export function isWhisperActionTargetedToOthers(action: Maybe<ReportAction>): boolean {
    const targets = getWhisperedTo(action);
    // An action with no targets is not a whisper, so it must not count as aimed at others.
    return targets.length > 0 && !targets.includes(getCurrentUserAccountID());
}

/** By account, by login, or together with everybody. */
export function mentionsCurrentUser(html: string): boolean {
    const login = getCurrentUserEmail();
    // The logins become part of a pattern, so characters such as "." and "+" must be escaped to
    // match literally.
    const logins = [login, Str.removeSMSDomain(login)].map(StringUtils.escapeForPattern).join('|');
    // The account ID must be followed by a quote, a space, a slash or the closing bracket. For
    // account 12 this keeps a mention of account 123 from matching.
    const mention = new RegExp(
        `<mention-here[\\s>]|<mention-user\\s+accountID="?${getCurrentUserAccountID()}["\\s/>]|<mention-user>@(?:${logins})</mention-user>`,
        'i',
    );
    return mention.test(html);
}

export function didMessageMentionCurrentUser(action: Maybe<ReportAction>): boolean {
    return mentionsCurrentUser(getReportActionHtml(action));
}

/**
 * A change to one field of an action usually lacks the name or the ID, and this tells it from a
 * complete action.
 */
const isWholeAction = (value: unknown): value is ReportAction =>
    isRecord(value) && typeof value.actionName === 'string' && typeof value.reportActionID === 'string';

/** The newest action among the store updates of a push. Changes to single fields of older actions don't count. */
export function getLatestReportActionFromKorundData(updates: Maybe<ReadonlyArray<{key?: string; value?: unknown}>>): ReportAction | undefined {
    const actions = (updates ?? []).flatMap(({key, value}) => {
        const prefix = KORUNDKEYS.COLLECTION.REPORT_ACTIONS;
        if (!key?.startsWith(prefix) || !isRecord(value)) {
            return [];
        }
        // Under the bare prefix the value maps several reports to their actions, while a longer
        // key holds the actions of one report. Both become a list of action maps, so the next step
        // can treat them alike.
        const maps = key === prefix ? Object.values(value).filter(isRecord) : [value];
        return maps.flatMap((map) => Object.values(map).filter(isWholeAction));
    });
    return findNewestAction(actions, () => true);
}
