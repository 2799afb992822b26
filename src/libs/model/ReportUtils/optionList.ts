/*
 * Decides whether a report is listed, through checks where the first that applies settles the
 * answer. Malformed reports drop out first, then whatever is important or needs attention gets in,
 * and only the rest is subject to focus mode, archiving, emptiness and the self DM rule. Moving a
 * check therefore changes the outcome.
 */
import {CONST} from '@/CONST';
import type {Report} from '@/types';
import {requiresAttentionFromCurrentUser} from './attributes';
import {isChatReport, isChatRoom, isChatThread, isGroupChat, isMoneyRequestReport, isSelfDM, isSystemChat, isTaskReport} from './kinds';
import {getReportNotificationPreference} from './participation';
import {isArchivedNonExpenseReport} from './states';
import {isEmptyReport, isUnread} from './unread';

type OptionListInput = {
    report: Report | undefined;
    chatReport: Report | undefined;
    currentReportId: string | undefined;
    betas: readonly string[] | undefined;
    doesReportHaveViolations: boolean;
    isInFocusMode: boolean;
    excludeEmptyChats: boolean;
    isReportArchived?: boolean;
    draftComment?: string;
    includeSelfDM?: boolean;
};

const UNSUPPORTED_TYPES: readonly unknown[] = Object.values(CONST.REPORT.UNSUPPORTED_TYPE);

function canBeListed(report: Report, isReportArchived: boolean): boolean {
    // A one-on-one chat without participants is dropped unless archived, while these kinds can be
    // listed without them.
    const mayLackParticipants =
        isReportArchived ||
        [isChatRoom, isChatThread, isMoneyRequestReport, isTaskReport, isSelfDM, isSystemChat, isGroupChat].some((isKind) => isKind(report));
    return (
        !!report.reportID &&
        !!report.type &&
        report.reportName !== undefined &&
        (!!report.participants || mayLackParticipants) &&
        !UNSUPPORTED_TYPES.includes(report.type)
    );
}

/** Whether a report stands in the list of chats and in the lists that one picks a chat from. */
export function shouldReportBeInOptionList(input: OptionListInput): boolean {
    const {report, currentReportId, isInFocusMode, excludeEmptyChats, isReportArchived = false, draftComment, includeSelfDM = false} = input;
    if (!report || !canBeListed(report, isReportArchived)) {
        return false;
    }
    // Tested before the filters below, so the open chat or one with a draft stays listed even when
    // it is empty or read.
    const isImportant = report.reportID === currentReportId || !!draftComment || !!report.isPinned || !!report.errorFields?.addWorkspaceRoom;
    if (isImportant || requiresAttentionFromCurrentUser(report, undefined, isReportArchived)) {
        return true;
    }
    if (isInFocusMode) {
        // A missing preference is not mute, so an unread report without one still shows. Focus
        // mode returns here, so includeSelfDM has no say in it.
        return isUnread(report, undefined) && getReportNotificationPreference(report) !== CONST.REPORT.NOTIFICATION_PREFERENCE.MUTE;
    }
    if (isArchivedNonExpenseReport(report, isReportArchived)) {
        return true;
    }
    // Only chats can be hidden for being empty; an empty expense report goes on to the last check.
    if (excludeEmptyChats && isEmptyReport(report) && isChatReport(report) && !isSystemChat(report)) {
        return false;
    }
    return includeSelfDM || !isSelfDM(report);
}
