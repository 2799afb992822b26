/*
 * Chooses the text with which a chat begins, from the kind of chat and the people in it. The
 * checks run from the special to the general, and the first that fits decides: rooms are handed on
 * to a chain of their own, and what is left at the end is greeted by the names of its
 * participants. Sentences that may contain markup are made as HTML, from which the plain text is
 * derived; two fixed ones exist as text alone. An empty object means that nothing is shown.
 */
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {
    isAdminRoom,
    isAnnounceRoom,
    isChatRoom,
    isChatThread,
    isDomainRoom,
    isInvoiceRoom,
    isPolicyExpenseChat,
    isSelfDM,
    isSystemChat,
    isTaskReport,
} from '@/libs/model/ReportUtils/facts/kinds';
import {isDovettaChatReport} from '@/libs/model/ReportUtils/relations/chatKinds';
import {getReportDescription} from '@/libs/model/ReportUtils/texts/commentHtml';
import {getDisplayNameForParticipant, getDisplayNamesWithTooltips} from '@/libs/model/ReportUtils/texts/displayNames';
import {getReportNameByKind} from '@/libs/model/ReportUtils/texts/nameOfKind';
import {getInvoicePayerName} from '@/libs/model/ReportUtils/texts/namesByKind';
import {getPolicyName} from '@/libs/model/ReportUtils/texts/policyName';
import {getReportName} from '@/libs/model/ReportUtils/texts/reportName';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {formatList, type translateLocal} from '@/libs/text/Localize';
import {Parser} from '@/libs/text/Parser';
import type {Maybe, PersonalDetails, Policy, Report} from '@/types';

type Translate = typeof translateLocal;

/** Empty for a report that opens without a welcome. */
export type WelcomeMessage = {messageHtml?: string; messageText?: string};

/**
 * The plain text is read out of the HTML, so the two forms can't come to say different things.
 */
const fromHtml = (messageHtml: string): WelcomeMessage => ({messageHtml, messageText: Parser.htmlToText(messageHtml)});

function getInvoiceReceiverName(room: Report): string {
    // A missing receiver takes the second way too, as does any that isn't an individual.
    const receiver = room.invoiceReceiver;
    return receiver?.type === CONST.REPORT.INVOICE_RECEIVER_TYPE.INDIVIDUAL
        ? getDisplayNameForParticipant({accountID: receiver.accountID})
        : getInvoicePayerName(room);
}

function getRoomWelcomeMessage(translate: Translate, report: Report, isReportArchived = false, reportDetailsLink = ''): WelcomeMessage {
    // A description of the room's own goes before everything else, even before the sentence for an
    // archived room.
    if (report.description) {
        return fromHtml(getReportDescription(report));
    }
    if (isReportArchived) {
        // The sentence says that it is archived, so the name doesn't.
        const name = getReportNameByKind(report, {isReportArchived: false});
        return fromHtml(translate('reportActionsView.beginningOfArchivedRoom', name, reportDetailsLink));
    }
    // This sentence takes the name as stored, or an empty one, while the user-made rooms at the
    // end get the name that getReportName works out.
    if (isDomainRoom(report)) {
        return fromHtml(translate('reportActionsView.beginningOfChatHistoryDomainRoom', report.reportName ?? ''));
    }
    if (isAdminRoom(report)) {
        return fromHtml(translate('reportActionsView.beginningOfChatHistoryAdminRoom', getPolicyName({report})));
    }
    if (isAnnounceRoom(report)) {
        return fromHtml(translate('reportActionsView.beginningOfChatHistoryAnnounceRoom', getPolicyName({report})));
    }
    // The order of the two names matters to the translation: first who receives the invoices, then
    // the policy.
    if (isInvoiceRoom(report)) {
        return fromHtml(translate('reportActionsView.beginningOfChatHistoryInvoiceRoom', getInvoiceReceiverName(report), getPolicyName({report})));
    }
    // Whatever room is left gets this one, so a new kind of room needs its check above this line.
    return fromHtml(translate('reportActionsView.beginningOfChatHistoryUserRoom', getReportName(report), reportDetailsLink));
}

/**
 * What stands at the beginning of a chat.
 *
 * @param additionalText the kinds of expense that can be started here, for the hint at the plus button
 */
export function getWelcomeMessage(
    report: Maybe<Report>,
    policy: Maybe<Policy>,
    participants: readonly PersonalDetails[],
    translate: Translate,
    localeCompare: (left: string, right: string) => number,
    isReportArchived = false,
    reportDetailsLink = '',
    shouldShowUsePlusButtonText = false,
    additionalText = '',
): WelcomeMessage {
    // Stands before the check for rooms, so a thread or a task gets no welcome even if it would
    // count as a room as well.
    if (!report || isChatThread(report) || isTaskReport(report)) {
        return {};
    }
    if (isChatRoom(report) || isInvoiceRoom(report)) {
        return getRoomWelcomeMessage(translate, report, isReportArchived, reportDetailsLink);
    }
    if (isPolicyExpenseChat(report)) {
        const ownerName = getDisplayNameForParticipant({accountID: report.ownerAccountID});
        // Others find no expenses in that menu here, and an archived chat has no such button
        const canAdd = report.ownerAccountID === getCurrentUserAccountID() && !isReportArchived;
        // Whether the hint appears is decided by canAdd alone here. The parameters
        // shouldShowUsePlusButtonText and additionalText play a part only for the chats at the
        // end.
        const plusButtonHint = canAdd ? translate('reportActionsView.usePlusButton', {additionalText: translate('reportActionsView.create')}) : '';
        // The + binds tighter than the ||, so a policy's description replaces the sentence and the
        // hint together. The policy handed in goes before the stored one, and an empty description
        // counts as none.
        return fromHtml(
            (policy ?? getPolicy(report.policyID))?.description ||
                translate('reportActionsView.beginningOfChatHistoryPolicyExpenseChat', getPolicyName({report, policy}), ownerName) + plusButtonHint,
        );
    }
    if (isSelfDM(report)) {
        // Only messageText is set, so a caller that reads messageHtml must expect it to be
        // missing.
        return {messageText: translate('reportActionsView.beginningOfChatHistorySelfDM')};
    }
    if (isSystemChat(report)) {
        return {messageText: translate('reportActionsView.beginningOfChatHistorySystemDM')};
    }
    // Each name is wrapped in an element that carries the account ID. The name is encoded first,
    // because people choose it freely: an angle bracket in it would otherwise be read as markup.
    const names = getDisplayNamesWithTooltips(participants, participants.length > 1, localeCompare).map(
        ({accountID, displayName}) => `<user-details accountid="${accountID}">${Str.htmlEncode(displayName)}</user-details>`,
    );
    // Without participants the sentence would have nobody to name, so there is none.
    if (names.length === 0) {
        return {};
    }
    const plusButtonHint = shouldShowUsePlusButtonText ? translate('reportActionsView.usePlusButton', {additionalText}) : '';
    const assistantHint = isDovettaChatReport(report) ? translate('reportActionsView.askDovetta') : '';
    // The hints follow the sentence directly, the plus button before the assistant. One that
    // doesn't apply is an empty text and adds nothing.
    return fromHtml(translate('reportActionsView.beginningOfChatHistory', formatList(names)) + plusButtonHint + assistantHint);
}
