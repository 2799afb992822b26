import {CONST} from '@/CONST';
import type {NotificationPreference, Participants, Report, ReportAction} from '@/types';
import {ADA, BEN, EVERYBODY, MAYA, type Person, TOM} from './people';
import {WORKSPACE_ID} from './workspaces';

const {CHAT_TYPE, INVOICE_RECEIVER_TYPE, NOTIFICATION_PREFERENCE, STATE_NUM, STATUS_NUM, TYPE, VISIBILITY} = CONST.REPORT;

type Fields = Partial<Report>;

/** Three moments in their order. Records are made at `EARLIER`, and last written to and read at `NOW`. */
export const EARLIER = '2024-03-01 09:00:00.000';
export const NOW = '2024-03-02 09:00:00.000';
export const LATER = '2024-03-03 09:00:00.000';

/** To be spread into the fields of a task or a report with money. */
export const STATE = {
    open: {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN},
    submitted: {stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED},
    approved: {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.APPROVED},
    closed: {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.CLOSED},
    paid: {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.REIMBURSED},
} as const;

export function participantsOf(
    people: ReadonlyArray<Pick<Person, 'accountID'>>,
    notificationPreference: NotificationPreference = NOTIFICATION_PREFERENCE.ALWAYS,
): Participants {
    return Object.fromEntries(people.map(({accountID}) => [accountID, {notificationPreference}]));
}

/** Read to its end, with one message in it. Each kind has an ID of its own, so one of each can stand side by side. */
function aReport(reportID: string, people: readonly Person[], fields: Fields): Report {
    return {
        reportID,
        type: TYPE.CHAT,
        reportName: '',
        created: EARLIER,
        participants: participantsOf(people),
        ownerAccountID: CONST.REPORT.OWNER_ACCOUNT_ID_FAKE,
        lastMessageText: 'Hello',
        lastActorAccountID: people[0]?.accountID,
        lastVisibleActionCreated: NOW,
        lastReadTime: NOW,
        ...fields,
    };
}

const IN_WORKSPACE = {policyID: WORKSPACE_ID, policyName: 'Studio'};

/** Of Maya and Ben. */
export const aDM = (fields?: Fields) => aReport('1', [MAYA, BEN], {...fields});

export const aGroup = (fields?: Fields) => aReport('2', [MAYA, BEN, TOM], {chatType: CHAT_TYPE.GROUP, ownerAccountID: MAYA.accountID, ...fields});

export const aSelfDM = (fields?: Fields) => aReport('3', [MAYA], {chatType: CHAT_TYPE.SELF_DM, ownerAccountID: MAYA.accountID, ...fields});

export const aRoom = (fields?: Fields) =>
    aReport('4', EVERYBODY, {...IN_WORKSPACE, chatType: CHAT_TYPE.POLICY_ROOM, reportName: '#design', visibility: VISIBILITY.RESTRICTED, ...fields});

export const anAdminsRoom = (fields?: Fields) =>
    aReport('5', [ADA], {...IN_WORKSPACE, chatType: CHAT_TYPE.POLICY_ADMINS, reportName: '#admins', visibility: VISIBILITY.PRIVATE, ...fields});

export const anAnnounceRoom = (fields?: Fields) =>
    aReport('6', EVERYBODY, {...IN_WORKSPACE, chatType: CHAT_TYPE.POLICY_ANNOUNCE, reportName: '#announce', ...fields});

/** Maya's. `putRecords` sets `isOwnPolicyExpenseChat` for the person who is signed in. */
export const anExpenseChat = (fields?: Fields) =>
    aReport('7', [MAYA, BEN, ADA], {...IN_WORKSPACE, chatType: CHAT_TYPE.POLICY_EXPENSE_CHAT, ownerAccountID: MAYA.accountID, ...fields});

/** The workspace sends its invoices to Tom. */
export const anInvoiceRoom = (fields?: Fields) =>
    aReport('8', [ADA, TOM], {
        ...IN_WORKSPACE,
        chatType: CHAT_TYPE.INVOICE,
        invoiceReceiver: {type: INVOICE_RECEIVER_TYPE.INDIVIDUAL, accountID: TOM.accountID},
        ...fields,
    });

/** Has the people, the workspace and the chat type of the report above it. Its ID is the action's `childReportID`, where that has one. */
export function aThread(parent: Report, parentAction: ReportAction, fields?: Fields): Report {
    return aReport(parentAction.childReportID ?? '9', [], {
        participants: parent.participants,
        chatType: parent.chatType === CHAT_TYPE.SELF_DM ? undefined : parent.chatType,
        policyID: parent.policyID,
        parentReportID: parent.reportID,
        parentReportActionID: parentAction.reportActionID,
        ...fields,
    });
}

/** Ben has given it to Maya, in their direct message. */
export const aTask = (fields?: Fields) =>
    aReport('10', [BEN, MAYA], {
        type: TYPE.TASK,
        reportName: 'Order paper',
        ownerAccountID: BEN.accountID,
        managerID: MAYA.accountID,
        parentReportID: '1',
        parentReportActionID: '1010',
        ...STATE.open,
        ...fields,
    });

type MoneyFields = Fields & {
    /** In cents, as a person would say it. The stored totals get their signs from the kind of report. */
    spend?: number;
};

function aMoneyReport(reportID: string, chat: Report, sign: 1 | -1, {spend = 2500, ...fields}: MoneyFields): Report {
    const total = spend === 0 ? 0 : sign * spend;
    return aReport(reportID, [], {
        participants: chat.participants,
        policyID: chat.policyID,
        chatReportID: chat.reportID,
        parentReportID: chat.reportID,
        parentReportActionID: `10${fields.reportID ?? reportID}`,
        currency: CONST.CURRENCY.USD,
        total,
        unheldTotal: total,
        nonReimbursableTotal: 0,
        unheldNonReimbursableTotal: 0,
        transactionCount: 1,
        ...fields,
    });
}

/** Ben owes Maya $25.00, in their direct message. */
export const anIOUReport = (fields?: MoneyFields) =>
    aMoneyReport('11', aDM(), 1, {type: TYPE.IOU, reportName: 'IOU', ownerAccountID: MAYA.accountID, managerID: BEN.accountID, ...STATE.submitted, ...fields});

/** Maya's, of $25.00, still open, for Ben to approve. */
export const anExpenseReport = (fields?: MoneyFields) =>
    aMoneyReport('12', anExpenseChat(), -1, {
        type: TYPE.EXPENSE,
        reportName: 'March',
        ownerAccountID: MAYA.accountID,
        managerID: BEN.accountID,
        ...STATE.open,
        ...fields,
    });

/** Ada has sent it to Tom, for $25.00. */
export const anInvoice = (fields?: MoneyFields) =>
    aMoneyReport('13', anInvoiceRoom(), -1, {
        type: TYPE.INVOICE,
        reportName: 'Invoice 1',
        ownerAccountID: ADA.accountID,
        managerID: TOM.accountID,
        ...STATE.submitted,
        ...fields,
    });
