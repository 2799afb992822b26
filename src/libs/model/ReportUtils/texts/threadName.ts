/*
 * Finds a name for a chat thread from the action it hangs from. `nameReport` asks
 * `computeReportNameBasedOnReportAction` first and `computeChatThreadReportName` second, and an
 * empty string from either passes the question on. The first takes the events that `describeEvent`
 * can tell. The second goes through the special kinds one by one and leaves the rest to
 * `getNameFromText`.
 */
import {CONST} from '@/CONST';
import {getForReportAction} from '@/libs/model/ModifiedExpenseMessage/texts/modifiedExpense';
import {shortenMentions} from '@/libs/model/PersonalDetailsUtils/relations/displayName';
import {getMovedReportID} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {
    isCardIssuedAction,
    isModifiedExpenseAction,
    isRenamedAction,
    isTransactionThread,
    isVetusReportAction,
} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isHiddenByModerator, isMessageDeleted, isReportActionAttachment} from '@/libs/model/ReportActionsUtils/facts/states';
import {getReportActionText} from '@/libs/model/ReportActionsUtils/relations/plainText';
import {getCardIssuedMessage} from '@/libs/model/ReportActionsUtils/texts/cards';
import {getRenamedAction} from '@/libs/model/ReportActionsUtils/texts/rooms';
import {describeVetusAction} from '@/libs/model/ReportActionsUtils/texts/vetus';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, Report, ReportAction} from '@/types';
import {isAdminRoom, isChatThread, isExpenseReport, isTripRoom, isUserCreatedPolicyRoom} from '../facts/kinds';
import {getReportOrDraftReport} from '../relations/lookups';
import {describeEvent} from './actionTexts';
import {getTransactionReportName} from './expenseMessages';
import {formatReportLastMessageText} from './lastMessageText';
import type {NameSources} from './nameOfKind';
import {addSuffixIfArchived} from './nameOfKind';

const {TYPE} = CONST.REPORT.ACTIONS;

/** Threads of these are named by rules of their own. */
const NOT_NAMED_AS_EVENTS: readonly unknown[] = [TYPE.MODIFIED_EXPENSE, TYPE.RENAMED, TYPE.RESOLVED_DUPLICATES, TYPE.TRIP_PREVIEW];

/** The thread of an event is named as the chat tells the event: in the user's language, not in the stored English. */
export function computeReportNameBasedOnReportAction(parentAction: Maybe<ReportAction>, report: Report, sources: NameSources): string {
    if (!parentAction || !isChatThread(report) || NOT_NAMED_AS_EVENTS.includes(parentAction.actionName)) {
        return '';
    }
    // These get their names in `computeChatThreadReportName`, and the empty answer here is what
    // lets them reach it.
    if (isVetusReportAction(parentAction) || isCardIssuedAction(parentAction) || isMessageDeleted(parentAction)) {
        return '';
    }
    // `describeEvent` is given the chat that holds the parent action, not the thread that is being
    // named.
    const text = describeEvent(parentAction, {report: getReportOrDraftReport(report.parentReportID, sources.reports)})?.text;
    return text ? formatReportLastMessageText(addSuffixIfArchived(text, report, sources)) : '';
}

function describeExpenseChange(action: ReportAction, report: Report, {reports}: NameSources): string {
    const {FROM, TO} = CONST.REPORT.MOVE_TYPE;
    return getForReportAction({
        reportAction: action,
        policyID: report.policyID,
        movedFromReport: getReportOrDraftReport(getMovedReportID(action, FROM), reports),
        movedToReport: getReportOrDraftReport(getMovedReportID(action, TO), reports),
    });
}

function getNameFromText(action: ReportAction, report: Report, sources: NameSources): string {
    // A name is a single line, so line breaks become spaces. A run of \n gives one space, 'a\n\nb'
    // turning into 'a b', and \r\n counts as one break.
    const text = shortenMentions(getReportActionText(action)).replace(/\n+|\r\n|\r/g, ' ');
    if (text && isReportActionAttachment(action)) {
        // This comes before the moderator test, so an attachment that has text is named this way
        // even when it is hidden.
        return `[${translateLocal('common.attachment')}]`;
    }
    if (isHiddenByModerator(action)) {
        return translateLocal('parentReportAction.hiddenMessage');
    }
    // These rooms take the text as it is: no archive suffix is added, and an empty text is
    // returned too, without trying the rules below.
    if (isAdminRoom(report) || isUserCreatedPolicyRoom(report)) {
        return text;
    }
    // The message that has announced the trip says what it was called then.
    if (isTripRoom(report) && report.reportName && report.reportName !== CONST.REPORT.DEFAULT_REPORT_NAME) {
        return addSuffixIfArchived(report.reportName, report, sources);
    }
    // A difference means that a suffix was added, so an archived thread keeps the stored text
    // together with its suffix. Otherwise, or when the text is empty, a changed expense is
    // described afresh below.
    const withSuffix = text && addSuffixIfArchived(text, report, sources);
    if (withSuffix !== text) {
        return withSuffix;
    }
    if (isModifiedExpenseAction(action)) {
        return formatReportLastMessageText(describeExpenseChange(action, report, sources));
    }
    // `computeReportNameBasedOnReportAction` turns card actions away, so their message is made
    // here.
    return isCardIssuedAction(action) ? getCardIssuedMessage({reportAction: action, translate: translateLocal}) : text;
}

/** A thread is named after the message that it hangs from. Empty when that isn't on the device, or says nothing. */
export function computeChatThreadReportName(parentAction: Maybe<ReportAction>, report: Report, sources: NameSources): string {
    if (!parentAction || !isChatThread(report)) {
        return '';
    }
    // This test comes first, so a transaction thread is named after its expense, whatever the
    // later tests would say of the action.
    if (isTransactionThread(parentAction)) {
        return formatReportLastMessageText(
            addSuffixIfArchived(getTransactionReportName({reportAction: parentAction, transactions: sources.transactions}), report, sources),
        );
    }
    if (isVetusReportAction(parentAction)) {
        return describeVetusAction(parentAction).text;
    }
    // The parent report is looked up because `getRenamedAction` has to be told whether it is an
    // expense report.
    if (isRenamedAction(parentAction)) {
        return getRenamedAction(parentAction, isExpenseReport(getReportOrDraftReport(report.parentReportID, sources.reports)));
    }
    // Without this step a deleted message would go on to `getNameFromText` and be treated like any
    // other text.
    if (isMessageDeleted(parentAction)) {
        return translateLocal('parentReportAction.deletedMessage');
    }
    if (parentAction.actionName === TYPE.RESOLVED_DUPLICATES) {
        return translateLocal('violations.resolvedDuplicates');
    }
    return getNameFromText(parentAction, report, sources);
}
