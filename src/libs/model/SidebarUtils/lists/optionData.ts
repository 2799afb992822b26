/*
 * Turns one report into the data of its row in the inbox. The derived attributes give the name,
 * the unread state and the dot, while the second line is put together here from the last message,
 * the report's summary and the names around it. That line is tried first as a preview of what has
 * happened, and where the preview comes out empty, the kind of chat is told instead. The person on
 * the other side is looked up once and serves both the row's own fields and that fallback. Nothing
 * is kept between calls: the records are read afresh whenever a row is asked for.
 */
import {CONST} from '@/CONST';
import {getAlternateText} from '@/libs/model/OptionsListUtils/lists/createOption';
import {shouldUseBoldText} from '@/libs/model/OptionsListUtils/lists/display';
import {
    getLastActorDisplayNameFromLastVisibleActions,
    getLastMessageTextForReport,
    shouldShowLastActorDisplayName,
} from '@/libs/model/OptionsListUtils/texts/lastMessage';
import {getPreviewedAction} from '@/libs/model/OptionsListUtils/texts/previewedAction';
import {listActions} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isAddCommentAction, isReportPreviewAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {findNewestAction} from '@/libs/model/ReportActionsUtils/facts/order';
import {isDeletedAction} from '@/libs/model/ReportActionsUtils/facts/states';
import {
    isChatRoom,
    isChatThread,
    isExpenseReport,
    isMoneyRequestReport,
    isPolicyExpenseChat,
    isSelfDM,
    isTaskReport,
} from '@/libs/model/ReportUtils/facts/kinds';
import {isOneOnOneChat} from '@/libs/model/ReportUtils/relations/chatKinds';
import {isReportIDArchived} from '@/libs/model/ReportUtils/relations/lookups';
import {getOtherParticipantAccountIDs, getReportNotificationPreference} from '@/libs/model/ReportUtils/relations/people';
import {canIOUBePaid} from '@/libs/model/ReportUtils/rights/approveAndPay';
import {canUserPerformWriteAction} from '@/libs/model/ReportUtils/rights/chats';
import {shouldReportShowSubscript} from '@/libs/model/ReportUtils/rights/display';
import {getDisplayNameForParticipant} from '@/libs/model/ReportUtils/texts/displayNames';
import {pictureReport} from '@/libs/model/ReportUtils/texts/icons';
import {getPolicyName} from '@/libs/model/ReportUtils/texts/policyName';
import {getReportSummary} from '@/libs/model/ReportUtils/texts/reportSummary';
import {getChatRoomSubtitle, getReportSubtitlePrefix} from '@/libs/model/ReportUtils/texts/subtitles';
import {isDraftWithViolations} from '@/libs/model/ReportUtils/verdicts/attributes';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {getPolicy} from '@/libs/records/policies';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReportAttributes} from '@/libs/records/reportAttributes';
import {getReport} from '@/libs/records/reports';
import {joinByColon, translateLocal} from '@/libs/text/Localize';
import type {Maybe, OptionData, PersonalDetails, Report} from '@/types';
import {getDraftComment} from './inclusion';

export type LHNOptionData = OptionData & {
    /** Of the one person whom the chat is with. */
    status?: PersonalDetails['status'];
};

/**
 * Takes conditions as well as texts: false and empty parts drop out before the joining, so a lone
 * part stands without a separator. Callers rely on this when they pass "condition && text".
 */
const joinParts = (...parts: Array<string | false>): string => parts.filter(Boolean).join(` ${CONST.DOT_SEPARATOR} `);

/**
 * In a chat with oneself the partner is the current user. Groups and rooms have none, which leaves
 * the row without accountID and status.
 */
function getPartner(report: Report): PersonalDetails | undefined {
    if (isSelfDM(report)) {
        return getPersonalDetail(getCurrentUserAccountID());
    }
    return isOneOnOneChat(report) ? getPersonalDetail(getOtherParticipantAccountIDs(report)[0]) : undefined;
}

/** The report that an expense chat's row tells of: the newest, unless the row's dot is there for another one. */
function findToldReport(chat: Report, newestID: string | undefined): Report | undefined {
    // Without a status there is no dot to explain, so the search below is skipped and the newest
    // report is taken.
    const status = getReportAttributes(chat.reportID)?.brickRoadStatus;
    // Whether a report can be what the chat's dot stands for. For INFO, its next step must wait
    // for the current user, or the user must be able to pay it. For another status, it must have
    // the same status itself or be a draft with violations.
    const isMeant = (reportID: string | undefined) => {
        const report = getReport(reportID);
        return status === CONST.BRICK_ROAD_INDICATOR_STATUS.INFO
            ? report?.nextStep?.actorAccountID === getCurrentUserAccountID() || canIOUBePaid(report, chat, getPolicy(chat.policyID))
            : getReportAttributes(reportID)?.brickRoadStatus === status || isDraftWithViolations(report);
    };
    // Searches only if the newest report doesn't account for the dot. Say the chat has an error,
    // report 3 is the newest and has none, but report 2 has one: the row tells of 2. Deleted
    // previews are passed over, since their reports shouldn't speak for the chat.
    const meant =
        status && !isMeant(newestID)
            ? findNewestAction(
                  listActions(getAllReportActions(chat.reportID)),
                  (action) => isReportPreviewAction(action) && !isDeletedAction(action) && isMeant(action.childReportID),
              )
            : undefined;
    // When no preview fits, the newest report is told after all. The result is undefined if that
    // report isn't in the records, and the caller then goes on with the plain message.
    return getReport(meant?.childReportID ?? newestID);
}

/**
 * The last message, led by its sender where the row's name doesn't tell who that is. A report says first what it comes to and how far it is, which
 * its events would only repeat.
 */
function getPreviewLine(report: Report, isReportArchived: boolean): string {
    const message = getLastMessageTextForReport({report, isReportArchived});
    // The empty text is a signal: getOptionData then takes the line from getKindLine. It comes
    // before the summary, so a report without a message shows no summary here either.
    if (!message) {
        return '';
    }
    const action = getPreviewedAction(report, isReportArchived);
    const toldReport = isPolicyExpenseChat(report) && isReportPreviewAction(action) ? findToldReport(report, action.childReportID) : undefined;
    if (toldReport) {
        // The prefix serves only as a condition here: where it is empty, the policy's name is left
        // out, otherwise the name follows the summary as a part of its own.
        return joinParts(getReportSummary(toldReport), getReportSubtitlePrefix(report) && getPolicyName({report}));
    }
    // Only a count of exactly 0 holds the summary back; a report whose count is unknown still gets
    // one. The value may be false or empty, and joinParts drops both.
    const summary = isExpenseReport(report) && report.transactionCount !== 0 && getReportSummary(report);
    // A comment says something that the summary doesn't, so it goes on to the last line and stands
    // behind the summary there.
    if (summary && !isAddCommentAction(action)) {
        // Reports of one day have one name, whoever has handed them in.
        return joinParts(summary, report.ownerAccountID !== getCurrentUserAccountID() && getDisplayNameForParticipant({accountID: report.ownerAccountID}));
    }
    // With || an actor ID of 0 also gives way to the actor of the previewed action, which ?? would
    // not do.
    const actor = getPersonalDetail(report.lastActorAccountID || action?.actorAccountID);
    const sender = shouldShowLastActorDisplayName(report, actor) ? getLastActorDisplayNameFromLastVisibleActions(report, actor) : '';
    // The card of a debt or an invoice says itself who owes or has paid.
    const isTold = !sender || (isReportPreviewAction(action) && !isPolicyExpenseChat(report));
    // Up to two parts: the summary, if there is one, and the message behind its prefix. The sender
    // is put between prefix and message unless isTold holds.
    return joinParts(summary, `${getReportSubtitlePrefix(report)}${isTold ? message : joinByColon(sender, message)}`);
}

/** What kind of chat it is, for one in which nothing has been said. */
function getKindLine(report: Report, partner: PersonalDetails | undefined, isReportArchived: boolean): string {
    // Again exactly 0: a report with an unknown count falls through to the texts for chats.
    if (report.transactionCount === 0) {
        return translateLocal('expenseView.emptyReport');
    }
    const subtitle = getChatRoomSubtitle(report, true, isReportArchived);
    // Just the facts that the choice of an alternate text needs, gathered by hand because the full
    // row data doesn't exist yet at this point.
    const kind = {
        reportID: report.reportID,
        isMoneyRequestReport: isMoneyRequestReport(report),
        isThread: isChatThread(report),
        isChatRoom: isChatRoom(report),
        isPolicyExpenseChat: isPolicyExpenseChat(report),
        isTaskReport: isTaskReport(report),
        participantsList: partner && [partner],
    };
    // Joined by || so that an empty subtitle also passes to the next text. The last one is fixed,
    // which keeps the line from depending on what the first two find.
    return subtitle || getAlternateText(kind) || translateLocal('report.noActivityYet');
}

/** All that a report's row in the inbox shows. It is dear: ask for it when the row is drawn. */
export function getOptionData(report: Maybe<Report>): LHNOptionData | undefined {
    const attributes = getReportAttributes(report?.reportID);
    // Attributes are derived apart from the report and may be missing while the report is there.
    // Without them there would be no name and no unread state, so there is no row data at all.
    if (!report || !attributes) {
        return undefined;
    }
    const {reportID} = report;
    const isReportArchived = isReportIDArchived(reportID);
    const partner = getPartner(report);
    // The archived state is worked out once above and handed to each helper that needs it, so the
    // parts of a row agree on it. A draft counts only where the user may still write, and a
    // pending new room goes before a pending new chat.
    return {
        reportID,
        accountID: partner?.accountID,
        text: attributes.reportName,
        alternateText: getPreviewLine(report, isReportArchived) || getKindLine(report, partner, isReportArchived),
        icons: pictureReport(report, {isReportArchived}),
        shouldShowSubscript: shouldReportShowSubscript(report, isReportArchived),
        status: partner?.status,
        brickRoadIndicator: attributes.brickRoadStatus,
        isUnread: attributes.isUnread,
        isBold: shouldUseBoldText({isUnread: attributes.isUnread, notificationPreference: getReportNotificationPreference(report)}),
        isPinned: !!report.isPinned,
        hasDraftComment: !!getDraftComment(reportID) && !!canUserPerformWriteAction(report, isReportArchived),
        pendingAction: report.pendingFields?.addWorkspaceRoom ?? report.pendingFields?.createChat,
    };
}
