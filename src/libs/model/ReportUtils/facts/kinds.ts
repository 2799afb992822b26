import {CONST} from '@/CONST';
import type {ChatType, Maybe, PolicyType, Report} from '@/types';

const {CHAT_TYPE, INVOICE_RECEIVER_TYPE, TYPE, UNSUPPORTED_TYPE, VISIBILITY} = CONST.REPORT;

const DEFAULT_ROOMS: readonly unknown[] = [CHAT_TYPE.POLICY_ADMINS, CHAT_TYPE.POLICY_ANNOUNCE, CHAT_TYPE.DOMAIN_ALL];
const WORKSPACE_CHATS: readonly unknown[] = [...DEFAULT_ROOMS, CHAT_TYPE.POLICY_ROOM, CHAT_TYPE.POLICY_EXPENSE_CHAT, CHAT_TYPE.INVOICE];
const UNSUPPORTED_TYPES: readonly unknown[] = Object.values(UNSUPPORTED_TYPE);

type WithType = Maybe<Pick<Report, 'type'>>;
type WithChatType = Maybe<Pick<Report, 'chatType'>>;

/** A record that holds no more than an error, say, is no report. */
export function isValidReport(report: Maybe<Report>): boolean {
    return !!report?.reportID;
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getChatType(report: WithChatType): ChatType | undefined {
    return report?.chatType;
}

export function isChatReport(report: WithType): boolean {
    return report?.type === TYPE.CHAT;
}

export function isTaskReport(report: WithType): boolean {
    return report?.type === TYPE.TASK;
}

export function isExpenseReport(report: WithType): boolean {
    return report?.type === TYPE.EXPENSE;
}

/** What one person owes another, outside any workspace. */
export function isIOUReport(report: WithType): boolean {
    return report?.type === TYPE.IOU;
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const isIOUReportUsingReport = isIOUReport;

export function isInvoiceReport(report: WithType): boolean {
    return report?.type === TYPE.INVOICE;
}

/** A report that gathers expenses and is paid. Invoices are not among them. */
export function isMoneyRequestReport(report: WithType): boolean {
    return isExpenseReport(report) || isIOUReport(report);
}

/** Of a kind that only the classic app can show. */
export function isUnsupportedReport(report: WithType): boolean {
    return UNSUPPORTED_TYPES.includes(report?.type);
}

/** Hangs from an action of another report, as tasks and expense reports do too. */
export function isThread(report: Maybe<Report>): boolean {
    return !!report?.parentReportID && !!report.parentReportActionID;
}

/** A chat that hangs from an action. The thread of an expense is one too: `isMoneyRequest` tells it from the thread of a message. */
export function isChatThread(report: Maybe<Report>): boolean {
    return isThread(report) && isChatReport(report);
}

/** The threads of a direct message have no chat type either, but are not the chat with these people. */
export function isDM(report: Maybe<Report>): boolean {
    return isChatReport(report) && !report?.chatType && !isThread(report);
}

export function isSelfDM(report: Maybe<Report>): boolean {
    return report?.chatType === CHAT_TYPE.SELF_DM && !isThread(report);
}

export function isGroupChat(report: WithChatType): boolean {
    return report?.chatType === CHAT_TYPE.GROUP;
}

export function isPolicyExpenseChat(report: WithChatType): boolean {
    return report?.chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT;
}

export function isAdminRoom(report: WithChatType): boolean {
    return report?.chatType === CHAT_TYPE.POLICY_ADMINS;
}

export function isAnnounceRoom(report: WithChatType): boolean {
    return report?.chatType === CHAT_TYPE.POLICY_ANNOUNCE;
}

export function isDomainRoom(report: WithChatType): boolean {
    return report?.chatType === CHAT_TYPE.DOMAIN_ALL;
}

export function isUserCreatedPolicyRoom(report: WithChatType): boolean {
    return report?.chatType === CHAT_TYPE.POLICY_ROOM;
}

/** A room that the system makes. */
export function isDefaultRoom(report: WithChatType): boolean {
    return DEFAULT_ROOMS.includes(report?.chatType);
}

export function isChatRoom(report: WithChatType): boolean {
    return isUserCreatedPolicyRoom(report) || isDefaultRoom(report);
}

export function isPublicAnnounceRoom(report: Maybe<Report>): boolean {
    return report?.visibility === VISIBILITY.PUBLIC_ANNOUNCE;
}

/** Anybody may read it, also without an account. */
export function isPublicRoom(report: Maybe<Report>): boolean {
    return report?.visibility === VISIBILITY.PUBLIC || isPublicAnnounceRoom(report);
}

export function isInvoiceRoom(report: WithChatType): boolean {
    return report?.chatType === CHAT_TYPE.INVOICE;
}

export function isIndividualInvoiceRoom(report: Maybe<Report>): boolean {
    return isInvoiceRoom(report) && report?.invoiceReceiver?.type === INVOICE_RECEIVER_TYPE.INDIVIDUAL;
}

export function isBusinessInvoiceRoom(report: Maybe<Report>): boolean {
    return isInvoiceRoom(report) && report?.invoiceReceiver?.type === INVOICE_RECEIVER_TYPE.BUSINESS;
}

/** The workspace that receives the invoices of a room. Nothing when a person does. */
export function getInvoiceReceiverPolicyID(report: Maybe<Report>): string | undefined {
    return report?.invoiceReceiver?.type === INVOICE_RECEIVER_TYPE.BUSINESS ? report.invoiceReceiver.policyID : undefined;
}

export function isSystemChat(report: WithChatType): boolean {
    return report?.chatType === CHAT_TYPE.SYSTEM;
}

export function isTripRoom(report: WithChatType): boolean {
    return report?.chatType === CHAT_TYPE.TRIP_ROOM;
}

/** Who is in such a chat, and with what role, is the workspace's business. */
export function isWorkspaceChat(chatType: Maybe<string>): boolean {
    return WORKSPACE_CHATS.includes(chatType);
}

export function isGroupPolicy(policyType: Maybe<PolicyType | ''>): boolean {
    return policyType === CONST.POLICY.TYPE.TEAM || policyType === CONST.POLICY.TYPE.CORPORATE;
}

/** Chats outside workspaces carry one of two stand-ins for the ID: the server's, or that of a chat made on the device. */
export function hasWorkspace(report: Maybe<Report>): boolean {
    return !!report?.policyID && report.policyID !== CONST.POLICY.ID_FAKE && report.policyID !== CONST.POLICY.OWNER_EMAIL_FAKE;
}

/** Whether a report is the workspace's own, or a room in which the workspace receives invoices. */
export function isPolicyRelatedReport(report: Maybe<Report>, policyID: string | undefined): boolean {
    return !!policyID && (report?.policyID === policyID || getInvoiceReceiverPolicyID(report) === policyID);
}

/** A header shows the name of these, and the people of all others. */
export function shouldUseFullTitleToDisplay(report: Maybe<Report>): boolean {
    return [isMoneyRequestReport, isPolicyExpenseChat, isChatRoom, isChatThread, isTaskReport, isGroupChat, isInvoiceReport, isInvoiceRoom, isTripRoom].some(
        (isKind) => isKind(report),
    );
}
