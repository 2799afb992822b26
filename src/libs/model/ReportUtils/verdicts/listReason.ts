import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {listActions} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isCreatedAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isPendingRemove, isThreadParentMessage} from '@/libs/model/ReportActionsUtils/facts/states';
import {getOneTransactionThreadReportID} from '@/libs/model/ReportActionsUtils/relations/oneTransaction';
import {getAllReportActions} from '@/libs/records/reportActions';
import type {Maybe, Report, ValueOf} from '@/types';
import {
    isChatReport,
    isChatRoom,
    isChatThread,
    isGroupChat,
    isMoneyRequestReport,
    isPolicyExpenseChat,
    isSelfDM,
    isSystemChat,
    isTaskReport,
    isTripRoom,
    isUnsupportedReport,
} from '../facts/kinds';
import {isReportParticipant} from '../facts/members';
import {isArchivedNonExpenseReport, isPaid, isProcessingReport} from '../facts/states';
import {isExpenseRequest, isOneTransactionThread} from '../relations/expenseKinds';
import {getParentReport, getReport, getThreadParentAction} from '../relations/lookups';
import {getReportNotificationPreference} from '../relations/people';
import {canAccessReport} from '../rights/chats';
import {shouldHideReport} from '../rights/display';
import {requiresAttentionFromCurrentUser} from './attention';
import {isEmptyReport, isUnread} from './unread';

const REASONS = CONST.REPORT_IN_LHN_REASONS;

export type ListReason = ValueOf<typeof REASONS>;

export type OptionListInput = {
    report: Maybe<Report>;
    chatReport: Maybe<Report>;
    /** The report on screen. */
    currentReportId: string | undefined;
    betas: Maybe<readonly string[]>;
    isInFocusMode: boolean;
    excludeEmptyChats: boolean;
    doesReportHaveViolations: boolean;
    isReportArchived?: boolean;
    draftComment?: Maybe<string>;
    includeSelfDM?: boolean;
    login?: string;
    includeDomainEmail?: boolean;
};

const MAY_LACK_PARTICIPANTS = [isChatRoom, isChatThread, isMoneyRequestReport, isTaskReport, isSelfDM, isSystemChat, isGroupChat];

/** What holds also for the report on screen. */
function canBeListed(report: Report, {betas, isReportArchived}: OptionListInput): boolean {
    const isWhole =
        !!report.type &&
        report.reportName !== undefined &&
        (!!report.participants || !!isReportArchived || MAY_LACK_PARTICIPANTS.some((isKind) => isKind(report)));
    return (
        isWhole &&
        !isUnsupportedReport(report) &&
        canAccessReport(report, betas, isReportArchived) &&
        !(isReportParticipant(CONST.ACCOUNT_ID.NOTIFICATIONS, report) && isEmptyReport(report, isReportArchived)) &&
        !(isChatThread(report) && isOneTransactionThread(report, getParentReport(report), getThreadParentAction(report)))
    );
}

function wasSubmittedWithNothing(report: Report): boolean {
    if (report.total !== 0 || !isProcessingReport(report)) {
        return false;
    }
    const actions = listActions(getAllReportActions(report.reportID));
    return actions.length === 1 && isCreatedAction(actions[0]);
}

function isEmptyAndHidden(report: Report, {currentReportId, isReportArchived}: OptionListInput): boolean {
    return isEmptyReport(report, isReportArchived) && shouldHideReport(report, currentReportId, isReportArchived);
}

function getReasonInFocusMode(report: Report, {chatReport, isReportArchived}: OptionListInput): ListReason | null {
    const thread = getReport(getOneTransactionThreadReportID(report, chatReport, getAllReportActions(report.reportID)));
    const isMuted = getReportNotificationPreference(report) === CONST.REPORT.NOTIFICATION_PREFERENCE.MUTE;
    return !isMuted && isUnread(report, thread, isReportArchived) ? REASONS.IS_UNREAD : null;
}

function getReasonAmongRecent(report: Report, input: OptionListInput): ListReason | null {
    if (isArchivedNonExpenseReport(report, input.isReportArchived)) {
        return REASONS.IS_ARCHIVED;
    }
    const staysWhenEmpty = !isChatReport(report) || isPolicyExpenseChat(report) || isTripRoom(report) || isSystemChat(report);
    if (input.excludeEmptyChats && !staysWhenEmpty && isEmptyAndHidden(report, input)) {
        return null;
    }
    if (isSelfDM(report)) {
        return input.includeSelfDM ? REASONS.IS_SELF_DM : null;
    }
    if (!input.includeDomainEmail && Str.isDomainEmail(input.login ?? '')) {
        return null;
    }
    const parentAction = getThreadParentAction(report);
    return isPendingRemove(parentAction) && isThreadParentMessage(parentAction) ? null : REASONS.DEFAULT;
}

/** Why a report stands in the list of chats and in the lists that one picks a chat from. The first reason that holds is the one. */
export function reasonForReportToBeInOptionList(input: OptionListInput): ListReason | null {
    const {report} = input;
    if (!report || !canBeListed(report, input)) {
        return null;
    }
    if (report.reportID === input.currentReportId) {
        return REASONS.IS_FOCUSED;
    }
    if (wasSubmittedWithNothing(report)) {
        return null;
    }
    if (input.draftComment) {
        return REASONS.HAS_DRAFT_COMMENT;
    }
    if (requiresAttentionFromCurrentUser(report, undefined, input.isReportArchived)) {
        return REASONS.HAS_GBR;
    }
    if (report.isPinned) {
        return REASONS.PINNED_BY_USER;
    }
    if (input.doesReportHaveViolations && isExpenseRequest(report) && !isPaid(report)) {
        return REASONS.HAS_IOU_VIOLATIONS;
    }
    if (isChatThread(report) && isEmptyAndHidden(report, input)) {
        return null;
    }
    if (report.errorFields?.addWorkspaceRoom) {
        return REASONS.HAS_ADD_WORKSPACE_ROOM_ERRORS;
    }
    return input.isInFocusMode ? getReasonInFocusMode(report, input) : getReasonAmongRecent(report, input);
}

export function shouldReportBeInOptionList(input: OptionListInput): boolean {
    return reasonForReportToBeInOptionList(input) !== null;
}
