/*
 * Turns account IDs and an optional report into a row for a picker. createOptionFromReport finds
 * the people of a report and hands them to createOption, which tidies the IDs, takes the row's
 * identity from outlineOption and adds state and icons. The second line comes last, because
 * getAlternateText reads the option built so far. A list of people given by the caller is passed
 * down to the lookups of names and logins.
 */
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {
    isAdminRoom,
    isAnnounceRoom,
    isChatRoom,
    isChatThread,
    isGroupChat,
    isInvoiceRoom,
    isMoneyRequestReport,
    isPolicyExpenseChat,
    isSelfDM,
    isTaskReport,
} from '@/libs/model/ReportUtils/facts/kinds';
import {isMoneyRequest} from '@/libs/model/ReportUtils/relations/expenseKinds';
import {getReportOrDraftReport} from '@/libs/model/ReportUtils/relations/lookups';
import {findPerson, getParticipantsAccountIDsForDisplay} from '@/libs/model/ReportUtils/relations/participants';
import {getReportNotificationPreference, isCurrentUserInvoiceReceiver} from '@/libs/model/ReportUtils/relations/people';
import {getDisplayNameForParticipant} from '@/libs/model/ReportUtils/texts/displayNames';
import {pictureReport} from '@/libs/model/ReportUtils/texts/icons';
import {formatReportLastMessageText} from '@/libs/model/ReportUtils/texts/lastMessageText';
import {nameReport} from '@/libs/model/ReportUtils/texts/reportName';
import {getChatRoomSubtitle, getReportSubtitlePrefix} from '@/libs/model/ReportUtils/texts/subtitles';
import {getReportAttributes} from '@/libs/records/reportAttributes';
import {getReportNameValuePairs} from '@/libs/records/reports';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, OptionData, PersonalDetails, PersonalDetailsList, Report} from '@/types';
import {getLastMessageTextForReport} from '../texts/lastMessage';
import type {Option, PreviewConfig} from './types';

/** People who aren't the stored ones, such as those of a search result. Without a list the store is meant. */
type People = Maybe<PersonalDetailsList>;

type AccountIDs = ReadonlyArray<number | string | undefined>;

export type OptionConfig = PreviewConfig & {
    /** The row stands for its first person, also when it has a report. */
    showPersonalDetails?: boolean;
    /**
     * Read only when isSelected is null or undefined, so an explicit isSelected of false beats a
     * true here.
     */
    selected?: boolean;
    isSelected?: boolean;
    isDisabled?: boolean;
};

function listPeople(accountIDs: AccountIDs, personalDetails: People): PersonalDetails[] {
    // IDs become numbers before the Set sees them, so 7 and '7' count as one person. An undefined
    // ID turns into NaN and is dropped together with 0: [7, '7', undefined, 0] leaves [7]. The
    // order of first appearance stays, which decides who is the row's first person. accountID is
    // written last so that somebody unknown still carries it.
    return [...new Set(accountIDs.map(Number))].filter(Boolean).map((accountID) => ({
        ...findPerson(accountID, personalDetails),
        ...(accountID === CONST.ACCOUNT_ID.DOVETTA && {avatar: CONST.DOVETTA_ICON_URL}),
        accountID,
    }));
}

/** Of somebody unknown there is only the ID. */
export function getPersonalDetailsForAccountIDs(accountIDs: Maybe<AccountIDs>, personalDetails?: People): Record<number, PersonalDetails> {
    return Object.fromEntries(listPeople(accountIDs ?? [], personalDetails).map((person) => [person.accountID, person]));
}

/** Who is asked to pay, if that is a person and not the user. */
function getReceiverID(room: Maybe<Report>): number | undefined {
    return room?.invoiceReceiver?.type === CONST.REPORT.INVOICE_RECEIVER_TYPE.INDIVIDUAL && !isCurrentUserInvoiceReceiver(room)
        ? room.invoiceReceiver.accountID
        : undefined;
}

/** The second line of a report's row. */
export function getAlternateText(option: OptionData, {showChatPreviewLine, forcePolicyNamePreview}: PreviewConfig = {}, isReportArchived?: boolean): string {
    const report = getReportOrDraftReport(option.reportID);
    // The option's own text goes first, and the report is searched for a message only when that
    // gives nothing. Without showChatPreviewLine there is no preview, and each branch below uses
    // its fallback.
    const lastMessage = showChatPreviewLine && (formatReportLastMessageText(option.lastMessageText) || getLastMessageTextForReport({report, isReportArchived}));
    // The prefix is added only to a message. Alone it would count as a preview and hide the
    // fallbacks.
    const preview = lastMessage ? `${getReportSubtitlePrefix(report)}${lastMessage}` : '';

    // The order of the branches matters, as the first match wins: an expense that is also a thread
    // is labelled as an expense.
    if (option.isMoneyRequestReport || isMoneyRequest(report)) {
        return preview || translateLocal('iou.expense');
    }
    if (option.isThread) {
        return preview || translateLocal('threads.thread');
    }
    // Admin and announce rooms skip the chat room branch, so that forcePolicyNamePreview works for
    // them as it does for workspace chats.
    const isDefaultRoom = isAdminRoom(report) || isAnnounceRoom(report);
    if (option.isChatRoom && !isDefaultRoom) {
        return preview || option.subtitle || '';
    }
    if (option.isPolicyExpenseChat || isDefaultRoom) {
        // With forcePolicyNamePreview the subtitle is shown even when there is a message.
        return (!forcePolicyNamePreview && preview) || option.subtitle || '';
    }
    if (option.isTaskReport) {
        return preview || translateLocal('task.task');
    }
    if (isInvoiceRoom(report)) {
        // The room's first member may be the one who sends the invoices.
        const receiver = option.participantsList?.find(({accountID}) => accountID === getReceiverID(report));
        // When getReceiverID gives undefined no participant matches, since listPeople gives each
        // one a number. The line then comes from the message or the subtitle.
        return preview || formatPhoneNumber(receiver?.login) || option.subtitle || '';
    }
    return preview || (isGroupChat(report) ? translateLocal('common.group') : formatPhoneNumber(option.participantsList?.[0]?.login));
}

/** What a row is and what it is called: the part of it that is needed of every row, drawn or not. */
export function outlineOption(accountIDs: readonly number[], personalDetails: People, report: Maybe<Report>, showPersonalDetails = false): Option {
    const [accountID = CONST.DEFAULT_NUMBER_ID] = accountIDs;
    // Two or more IDs, a room, a workspace chat or a group make a row that isn't a person, unless
    // showPersonalDetails overrules that. Such a row gets the default account ID and no login.
    const isPerson = showPersonalDetails || !(accountIDs.length > 1 || isChatRoom(report) || isPolicyExpenseChat(report) || isGroupChat(report));
    const login = isPerson ? findPerson(accountID, personalDetails)?.login : undefined;
    const archivedAt = getReportNameValuePairs(report?.reportID)?.private_isArchived;
    // A row without a report has an empty reportID and takes its first account ID as the list key.
    // Its text is then the person's name, or the login when the name is empty.
    return {
        reportID: report?.reportID ?? '',
        keyForList: report?.reportID ?? String(accountID),
        accountID: isPerson ? accountID : CONST.DEFAULT_NUMBER_ID,
        login,
        policyID: report?.policyID,
        ownerAccountID: report?.ownerAccountID,
        text:
            report && !showPersonalDetails
                ? nameReport(report, {personalDetails})
                : getDisplayNameForParticipant({accountID, personalDetailsData: personalDetails}) || formatPhoneNumber(login),
        subtitle: report ? getChatRoomSubtitle(report, true, !!archivedAt) : undefined,
        isPolicyExpenseChat: isPolicyExpenseChat(report),
        isMoneyRequestReport: isMoneyRequestReport(report),
        isThread: isChatThread(report),
        isTaskReport: isTaskReport(report),
        isSelfDM: isSelfDM(report),
        isChatRoom: isChatRoom(report),
        isInvoiceRoom: isInvoiceRoom(report),
        private_isArchived: archivedAt,
        lastVisibleActionCreated: report?.lastVisibleActionCreated,
        notificationPreference: getReportNotificationPreference(report),
    };
}

function describeState(report: Report, isReportArchived: boolean): Pick<OptionData, 'allReportErrors' | 'brickRoadIndicator' | 'lastMessageText'> {
    const {reportErrors = {}, brickRoadStatus = ''} = getReportAttributes(report.reportID) ?? {};
    // Errors outrank the stored status: one entry in reportErrors makes the indicator ERROR
    // whatever brickRoadStatus says. A report without attributes gets no errors and an empty
    // status.
    return {
        allReportErrors: reportErrors,
        brickRoadIndicator: isEmptyObject(reportErrors) ? brickRoadStatus : CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR,
        lastMessageText: getLastMessageTextForReport({report, isReportArchived}),
    };
}

/** The whole row of a report, or without one of a person. */
export function createOption(accountIDs: AccountIDs, personalDetails: People, report: Maybe<Report>, config: OptionConfig = {}): Option {
    const participantsList = listPeople(accountIDs, personalDetails);
    const [first] = participantsList;
    // The outline gets the tidied IDs, not the raw ones. Given [7, '7'], it sees one ID and can
    // still treat the row as a person.
    const outline = outlineOption(
        participantsList.map(({accountID}) => accountID),
        personalDetails,
        report,
        config.showPersonalDetails,
    );
    const isReportArchived = !!outline.private_isArchived;
    // Both names of the flag are filled from this one value below, so they can't disagree.
    const isSelected = config.isSelected ?? config.selected ?? false;
    // Must be complete before the second line is worked out: getAlternateText reads its
    // participants, subtitle, last message and kind flags.
    const option: Option = {
        ...outline,
        ...(report ? describeState(report, isReportArchived) : {brickRoadIndicator: null, lastMessageText: ''}),
        participantsList,
        icons: pictureReport(report, {
            fallback: {source: first?.avatar, name: first?.login, id: first?.accountID},
            formatPhoneNumber,
            personalDetails,
            isReportArchived,
        }),
        isSelected,
        selected: isSelected,
        isDisabled: config.isDisabled,
    };
    if (!report) {
        return {...option, alternateText: formatPhoneNumber(first?.login)};
    }
    // A row shown as a person prefers the login to the chat preview. If the first person has no
    // login, the preview logic takes over.
    return {...option, alternateText: (config.showPersonalDetails && first?.login) || getAlternateText(option, config, isReportArchived)};
}

export function createOptionFromReport(report: Report, personalDetails?: People, config?: OptionConfig): Option & {item: Report} {
    const accountIDs = getParticipantsAccountIDsForDisplay(report);
    // A group or a room has no one person whose details could stand for it.
    const showPersonalDetails =
        config?.showPersonalDetails && accountIDs.length === 1 && !isChatRoom(report) && !isPolicyExpenseChat(report) && !isGroupChat(report);
    // The narrowed flag is spread after config so that it replaces the caller's. With two
    // participants, a requested showPersonalDetails becomes false and the row is named after the
    // report.
    return {...createOption(accountIDs, personalDetails, report, {...config, showPersonalDetails}), item: report};
}
