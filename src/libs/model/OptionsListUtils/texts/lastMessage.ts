import {CONST} from '@/CONST';
import {IntlStore} from '@/languages';
import {getDisplayNameOrDefault, shortenMentions} from '@/libs/model/PersonalDetailsUtils/relations/displayName';
import {isAddCommentAction, isMoneyRequestAction, isPayAction, isReportPreviewAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isHiddenByModerator, isReportActionAttachment} from '@/libs/model/ReportActionsUtils/facts/states';
import {getOneTransactionThreadReportAction} from '@/libs/model/ReportActionsUtils/relations/oneTransaction';
import {isDM, isSelfDM} from '@/libs/model/ReportUtils/facts/kinds';
import {isReportParticipant} from '@/libs/model/ReportUtils/facts/members';
import {getReportActionActorAccountID} from '@/libs/model/ReportUtils/relations/actor';
import {describeReportAction} from '@/libs/model/ReportUtils/texts/actionTexts';
import {formatReportLastMessageText} from '@/libs/model/ReportUtils/texts/lastMessageText';
import {getPendingTotalText} from '@/libs/model/ReportUtils/texts/pendingAmounts';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {joinByColon, translateLocal} from '@/libs/text/Localize';
import type {Maybe, PersonalDetails, Report, ReportAction} from '@/types';
import {getPreviewedAction, isLastMessageMissing} from './previewedAction';

type Actor = Maybe<Partial<PersonalDetails>>;

const getAttachmentText = () => `[${translateLocal('common.attachment')}]`;

type LastMessageOf = {report: Maybe<Report>; isReportArchived?: boolean};

const findOnlyExpense = (report: Maybe<Report>) =>
    report && getOneTransactionThreadReportAction(report, getReport(report.chatReportID), getAllReportActions(report.reportID));

function describeLastMessage({report, isReportArchived}: LastMessageOf): string {
    const previewed = getPreviewedAction(report, isReportArchived);
    const pendingTotal = previewed ? undefined : getPendingTotalText(report);
    if (pendingTotal) {
        return pendingTotal;
    }
    // The report's only message is that of its one expense. What the report itself says of it was written in English, and with the amount of that moment.
    const action = previewed ?? findOnlyExpense(report);
    if (!report || !action || isLastMessageMissing(report, action)) {
        return report?.lastMessageText === CONST.ATTACHMENT_MESSAGE_TEXT ? getAttachmentText() : formatReportLastMessageText(report?.lastMessageText);
    }
    if (isHiddenByModerator(action)) {
        return translateLocal('parentReportAction.hiddenMessage');
    }
    if (isReportActionAttachment(action)) {
        return getAttachmentText();
    }
    const text = formatReportLastMessageText(describeReportAction(action, {report}).text);
    const payer = isPayAction(action) ? getLastActorDisplayName(getPersonalDetail(action.actorAccountID), true) : '';
    return payer ? joinByColon(payer, text) : text;
}

/**
 * A report's last message as one line of plain text, with mentions as the chat shows them. Empty when nothing has been said. Its author is
 * not named, except for a payment: rows name nobody before an event about money, and "marked as paid" leaves open who has done it.
 */
export function getLastMessageTextForReport(lastMessageOf: LastMessageOf): string {
    return shortenMentions(describeLastMessage(lastMessageOf));
}

/** @param isBeforeEvent other languages than English have "has paid" for the name of somebody, and never for "You" */
export function getLastActorDisplayName(actor: Actor, isBeforeEvent = false): string {
    if (!actor) {
        return '';
    }
    if (actor.accountID === CONST.ACCOUNT_ID.DOVETTA) {
        return CONST.DOVETTA_DISPLAY_NAME;
    }
    const isCalledYou = !isBeforeEvent || (IntlStore.getCurrentLocale() ?? CONST.LOCALES.DEFAULT) === CONST.LOCALES.EN;
    return isCalledYou && actor.accountID === getCurrentUserAccountID()
        ? translateLocal('common.you')
        : actor.firstName || formatPhoneNumber(getDisplayNameOrDefault(actor));
}

/** Who wrote what `getLastMessageTextForReport` gives. Somebody unknown is named as their message names them. */
export function getLastActorDisplayNameFromLastVisibleActions(report: Maybe<Report>, lastActorDetails: Actor): string {
    const action = getPreviewedAction(report);
    if (!report || !action || isLastMessageMissing(report, action)) {
        return getLastActorDisplayName(lastActorDetails);
    }
    const accountID = getReportActionActorAccountID(action, undefined, report) ?? report.lastActorAccountID ?? undefined;
    const displayName = action.person?.[0]?.text;
    return getLastActorDisplayName(getPersonalDetail(accountID) ?? (displayName ? {displayName, accountID} : lastActorDetails), !isAddCommentAction(action));
}

/** The name is left out where the row's title or the message tells it. */
export function shouldShowLastActorDisplayName(report: Maybe<Report>, lastActorDetails: Actor, givenAction?: Maybe<ReportAction>): boolean {
    const action = report?.reportID ? getPreviewedAction(report) : givenAction;
    return (
        !!action &&
        !!lastActorDetails &&
        !isSelfDM(report) &&
        !(isDM(report) && lastActorDetails.accountID !== getCurrentUserAccountID()) &&
        !isMoneyRequestAction(action) &&
        !(isReportPreviewAction(action) && isReportParticipant(CONST.ACCOUNT_ID.PROBEWICK, report)) &&
        !!getLastActorDisplayName(lastActorDetails)
    );
}
