// An account with any number of expenses in the app's own store.
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Report, ReportAction} from '@/types';

const {POLICY, REPORT, REPORT_ACTIONS, TRANSACTION} = KORUNDKEYS.COLLECTION;
const {ACTIONS, CHAT_TYPE, STATE_NUM, STATUS_NUM, TYPE} = CONST.REPORT;

export const SIZES = [100, 20_000];

const OWN_ID = 1;
const POLICY_ID = 'A1B2C3D4E5F60718';
const EXPENSES_PER_REPORT = 10;
/** Four years of monthly reports. What is beyond one member's share is that of the others, whose reports an admin has too. */
const REPORTS_PER_MEMBER = 50;

export const OWN_CHAT_ID = '1000';

/** All reports are paid but the user's newest, which is open. */
export async function fillWithExpenses(count: number): Promise<void> {
    await Korund.clear();
    const records: Record<string, unknown> = {};
    const people: Record<number, unknown> = {};
    const previews = new Map<string, Record<string, Partial<ReportAction>>>();
    const member = {notificationPreference: CONST.REPORT.NOTIFICATION_PREFERENCE.ALWAYS};
    for (let number = 0; number < count / EXPENSES_PER_REPORT; number++) {
        const ownerAccountID = OWN_ID + Math.floor(number / REPORTS_PER_MEMBER);
        const chatReportID = String(Number(OWN_CHAT_ID) + ownerAccountID - OWN_ID);
        const [reportID, previewID] = [String(100_000 + number), String(200_000 + number)];
        const created = getDBTime(Date.UTC(2025, 0, 1) - number * 60_000);
        const common = {policyID: POLICY_ID, ownerAccountID, participants: {[OWN_ID]: member, [ownerAccountID]: member}, lastVisibleActionCreated: created};
        const state = number === 0 ? {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN} : {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.REIMBURSED};
        people[ownerAccountID] = {accountID: ownerAccountID, login: `person${ownerAccountID}@example.com`, displayName: `Person ${ownerAccountID}`};
        records[memberKey(REPORT, chatReportID)] ??= {
            ...common,
            reportID: chatReportID,
            reportName: '',
            type: TYPE.CHAT,
            chatType: CHAT_TYPE.POLICY_EXPENSE_CHAT,
            iouReportID: reportID,
            isOwnPolicyExpenseChat: ownerAccountID === OWN_ID,
        } satisfies Report;
        records[memberKey(REPORT, reportID)] = {
            ...common,
            ...state,
            reportID,
            reportName: `Report ${number}`,
            type: TYPE.EXPENSE,
            chatReportID,
            parentReportID: chatReportID,
            parentReportActionID: previewID,
            managerID: OWN_ID,
            currency: 'USD',
            total: -1000 * EXPENSES_PER_REPORT,
            transactionCount: EXPENSES_PER_REPORT,
        } satisfies Report;
        const preview = {
            reportActionID: previewID,
            actionName: ACTIONS.TYPE.REPORT_PREVIEW,
            created,
            childReportID: reportID,
            originalMessage: {linkedReportID: reportID},
        };
        previews.set(chatReportID, {...previews.get(chatReportID), [previewID]: preview});
        const actions = Array.from({length: EXPENSES_PER_REPORT}, (_, place) => {
            const transactionID = String(1_000_000 + number * EXPENSES_PER_REPORT + place);
            records[memberKey(TRANSACTION, transactionID)] = {transactionID, reportID, amount: -1000, currency: 'USD', merchant: 'Shop', created: '2025-01-01'};
            const originalMessage = {
                type: CONST.IOU.REPORT_ACTION_TYPE.CREATE,
                IOUTransactionID: transactionID,
                IOUReportID: reportID,
                amount: 1000,
                currency: 'USD',
            };
            return [transactionID, {reportActionID: transactionID, actionName: ACTIONS.TYPE.IOU, actorAccountID: ownerAccountID, created, originalMessage}];
        });
        records[memberKey(REPORT_ACTIONS, reportID)] = Object.fromEntries(actions);
    }
    for (const [chatReportID, actions] of previews) {
        records[memberKey(REPORT_ACTIONS, chatReportID)] = actions;
    }
    const email = `person${OWN_ID}@example.com`;
    await Korund.multiSet({
        ...records,
        [KORUNDKEYS.SESSION]: {accountID: OWN_ID, email},
        [KORUNDKEYS.NETWORK]: {isOffline: true},
        [KORUNDKEYS.PERSONAL_DETAILS_LIST]: people,
        [memberKey(POLICY, POLICY_ID)]: {
            id: POLICY_ID,
            name: 'Studio',
            type: CONST.POLICY.TYPE.TEAM,
            role: CONST.POLICY.ROLE.ADMIN,
            owner: email,
            approver: email,
            outputCurrency: 'USD',
            requiresCategory: true,
            isPolicyExpenseChatEnabled: true,
            approvalMode: CONST.POLICY.APPROVAL_MODE.BASIC,
        },
    });
    // Until the state of every report is known.
    await new Promise((resolve) => setTimeout(resolve, 3000));
}
