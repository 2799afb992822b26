import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {Log} from '@/libs/base/Log';
import {getLoginsByAccountIDs} from '@/libs/model/PersonalDetailsUtils';
import {getReportActionText, isTrackExpenseAction} from '@/libs/model/ReportActionsUtils';
import {
    buildOptimisticChatReport,
    buildOptimisticSelfDMReport,
    buildTransactionThread,
    findSelfDMReportID,
    generateReportID,
    getChildReportNotificationPreference,
    isHiddenForCurrentUser,
    isSelfDM,
} from '@/libs/model/ReportUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getReport} from '@/libs/records/reports';
import type {Maybe, NotificationPreference, Report, ReportAction, Transaction, TransactionViolation} from '@/types';
import {updateNotificationPreference} from './notificationPreference';
import {openReportFromMessage} from './openFromMessage';
import {openNewReport, openReport} from './openReport';

const {REPORT} = KORUNDKEYS.COLLECTION;
const {ALWAYS, HIDDEN} = CONST.REPORT.NOTIFICATION_PREFERENCE;

function buildThread(parentAction: Maybe<ReportAction>, parentReportID: string | undefined, preference: NotificationPreference, reportID?: string): Report {
    const parent = getReport(parentReportID);
    // A task or a report that hangs there is no part of the room, and the server wouldn't take the room's type off it again.
    const isThread = (parentAction?.childType ?? CONST.REPORT.TYPE.CHAT) === CONST.REPORT.TYPE.CHAT;
    return buildOptimisticChatReport({
        participantList: [...new Set([getCurrentUserAccountID(), Number(parentAction?.actorAccountID)])].filter(Boolean),
        reportName: getReportActionText(parentAction),
        chatType: isThread && !isSelfDM(parent) ? parent?.chatType : undefined,
        policyID: parent?.policyID ?? CONST.POLICY.OWNER_EMAIL_FAKE,
        ownerAccountID: CONST.POLICY.OWNER_ACCOUNT_ID_FAKE,
        oldPolicyName: parent?.policyName ?? '',
        notificationPreference: preference,
        parentReportActionID: parentAction?.reportActionID,
        parentReportID,
        optimisticReportID: reportID,
    });
}

function createThread(thread: Report): void {
    const logins = getLoginsByAccountIDs(Object.keys(thread.participants ?? {}).map(Number));
    openNewReport(thread, {logins, parentReportActionID: thread.parentReportActionID});
}

/** Opens the thread of an action, and makes it when there is none. */
export function navigateToAndOpenChildReport(childReportID: string | undefined, parentAction?: Maybe<ReportAction>, parentReportID?: string): void {
    let thread = getReport(childReportID);
    if (!thread?.reportID) {
        thread = buildThread(parentAction, parentReportID, getChildReportNotificationPreference(parentAction), childReportID);
        if (childReportID) {
            // The server has it, and its screen will ask for it.
            Korund.merge(memberKey(REPORT, childReportID), thread);
        } else {
            createThread(thread);
        }
    }
    openReportFromMessage(thread.reportID);
}

/** Makes the thread of an expense. One that is on no report has it in the user's own space. */
export function createTransactionThreadReport(
    report: Maybe<Report>,
    moneyRequestAction: Maybe<ReportAction>,
    transaction?: Transaction,
    transactionViolations?: TransactionViolation[],
): Report | undefined {
    const isUnreported = (!report && isTrackExpenseAction(moneyRequestAction)) || transaction?.reportID === CONST.REPORT.UNREPORTED_REPORT_ID;
    const selfDMReportID = isUnreported ? findSelfDMReportID() : undefined;
    const optimisticSelfDM = selfDMReportID && !getReport(selfDMReportID) ? buildOptimisticSelfDMReport(getDBTime(), selfDMReportID) : undefined;
    const parent = optimisticSelfDM ?? getReport(selfDMReportID) ?? report;
    if (!parent) {
        Log.warn('Cannot build transaction thread report without a valid report');
        return undefined;
    }
    if (parent === report) {
        Korund.merge(memberKey(REPORT, report.reportID), report);
    }
    const thread = buildTransactionThread(moneyRequestAction, parent, undefined, generateReportID());
    openNewReport(thread, {
        logins: [getCurrentUserEmail()].filter(Boolean),
        parentReportActionID: moneyRequestAction?.reportActionID,
        transaction,
        transactionViolations,
        selfDM: optimisticSelfDM,
    });
    return thread;
}

/** Enough of an expense's thread to show its screen, until the server has told the rest. */
export function setOptimisticTransactionThread(reportID?: string, parentReportID?: string, parentReportActionID?: string, policyID?: string): void {
    if (!reportID) {
        return;
    }
    const now = getDBTime();
    Korund.merge(memberKey(REPORT, reportID), {
        reportID,
        policyID,
        parentReportID,
        parentReportActionID,
        chatReportID: parentReportID,
        type: CONST.REPORT.TYPE.CHAT,
        lastReadTime: now,
        lastVisibleActionCreated: now,
    });
}

/** Follows the thread of an action, or stops following it. A thread that isn't there yet is made for that. */
export function toggleSubscribeToChildReport(
    childReportID: string | undefined,
    parentAction: Maybe<ReportAction>,
    parentReportID: string | undefined,
    preference?: NotificationPreference,
): void {
    const thread = childReportID ? undefined : buildThread(parentAction, parentReportID, ALWAYS);
    if (thread) {
        createThread(thread);
    } else {
        openReport(childReportID);
    }
    const isFollowing = !!preference && !isHiddenForCurrentUser(preference);
    const reportID = thread?.reportID ?? childReportID;
    if (reportID) {
        updateNotificationPreference(reportID, preference, isFollowing ? HIDDEN : ALWAYS, parentReportID, parentAction?.reportActionID);
    }
}
