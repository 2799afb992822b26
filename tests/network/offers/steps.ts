/*
 * Finds out which steps the app offers for an expense and turns each into a command for the
 * server. `look` gathers a sight for each expense of a report, `listOffers` asks the app's own
 * rules about it and returns names of steps, and STEPS has a function under each name that makes
 * the command from the same sight. The rules read the app's records as they are at that moment, so
 * sights and offers belong to the person whose records are loaded and have to be taken anew for
 * the next one.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {getIOUActionForReportID} from '@/libs/model/ReportActionsUtils';
import {getReportPrimaryAction} from '@/libs/model/ReportPrimaryActionUtils';
import {getSecondaryReportActions} from '@/libs/model/ReportSecondaryActionUtils';
import {
    canEditFieldOfMoneyRequest,
    type EditRequestField,
    getTitleReportField,
    isAllowedToApproveExpenseReport,
    isIOUReport,
    isReportFieldDisabledForUser,
    isReportOutstanding,
    isWorkspaceEligibleForReportChange,
} from '@/libs/model/ReportUtils';
import {getActions} from '@/libs/model/SearchUIUtils';
import {isDelegateOnlySubmitterSelector} from '@/libs/model/selectors';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies, getPolicy} from '@/libs/records/policies';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReport, getReportNameValuePairs} from '@/libs/records/reports';
import {getReportTransactions} from '@/libs/records/transactions';
import type {Policy, Report, ReportAction, Transaction} from '@/types';
import {createID} from '../../../server/records/builders';
import type {Parameters} from './Actors';

const {PRIMARY_ACTIONS: MAIN, SECONDARY_ACTIONS: MENU} = CONST.REPORT;
const FIELD = CONST.EDIT_REQUEST_FIELD;
const {COLLECTION} = KORUNDKEYS;

/** An expense of a report, as somebody has it before them. */
export type Sight = {report: Report; policy: Policy | undefined; expense: Transaction; action: ReportAction; ownerLogin: string; openReportID: string};

/**
 * A command and its parameters in the order in which `send` takes them after the person's name, so
 * that it can be spread into the call.
 */
type Sent = [command: string, parameters: Parameters];

/**
 * Makes a new ID under each of the names: `ids('transactionID', 'reportActionID')` gives an object
 * with those two keys and two different values.
 */
const ids = (...names: string[]) => Object.fromEntries(names.map((name) => [name, createID()]));

/**
 * Makes a step for a command that needs little more than the report. `reportActionID` is new each
 * time the step is used, while `more` is fixed when the table is built. As `more` comes last, it
 * wins where both have the same key.
 */
const stepOnReport =
    (command: string, more: Parameters = {}) =>
    ({report: {reportID}}: Sight): Sent => [command, {reportID, ...ids('reportActionID'), ...more}];

const stepOnExpense =
    (command: string, more: Parameters = {}) =>
    ({expense: {transactionID}}: Sight): Sent => [command, {transactionID, ...ids('reportActionID'), ...more}];

function split({report, expense}: Sight): Sent {
    // The parts have to add up to the whole: 2100 becomes 1000 and 1100. The stored amount can be
    // negative, so its sign is dropped first.
    const parts = [1000, Math.abs(expense.amount) - 1000].map((amount) => ({...ids('transactionID', 'reportActionID'), amount, created: expense.created}));
    return ['SplitTransaction', {transactionID: expense.transactionID, reportID: report.reportID, splits: JSON.stringify(parts)}];
}

function changeWorkspace({report, ownerLogin}: Sight): Sent {
    // Takes the first other workspace that the report's owner, not the person looking, could move
    // it to. If there is none, the command goes out without a `policyID`.
    const target = Object.values(getAllPolicies()).find(
        (policy) => policy.id !== report.policyID && isWorkspaceEligibleForReportChange(ownerLogin, policy, getReportTransactions(report.reportID)),
    );
    const sent = {reportID: report.reportID, policyID: target?.id, ...ids('reportPreviewReportActionID', 'changePolicyReportActionID')};
    // A debt between people moves with a command of its own, which calls the report `iouReportID`
    // and also needs an ID for the note about the move in their chat.
    if (isIOUReport(report)) {
        return [
            'MoveIOUReportToExistingPolicy',
            {iouReportID: report.reportID, policyID: target?.id, ...ids('changePolicyReportActionID', 'dmMovedReportActionID')},
        ];
    }
    // If the owner isn't an employee of the target, the command that also invites them is used. It
    // takes two more IDs, for the owner's expense chat there and its first action.
    return target?.employeeList?.[ownerLogin]
        ? ['ChangeReportPolicy', sent]
        : ['ChangeReportPolicyAndInviteSubmitter', {...sent, ...ids('policyExpenseChatReportID', 'policyExpenseCreatedReportActionID')}];
}

/** What the header's button and menu send. */
const REPORT_STEPS: Record<string, (sight: Sight) => Sent> = {
    [MAIN.SUBMIT]: stepOnReport('SubmitReport'),
    // Not made with `stepOnReport`, because the command names its action `approvedReportActionID`.
    [MAIN.APPROVE]: ({report}) => ['ApproveMoneyRequest', {reportID: report.reportID, ...ids('approvedReportActionID')}],
    [MAIN.PAY]: ({report}) => [
        'PayMoneyRequest',
        {iouReportID: report.reportID, chatReportID: report.chatReportID, ...ids('reportActionID'), paymentMethodType: 'elsewhere', full: true},
    ],
    // The expense goes into the report that is being looked at, so the report's own ID is sent
    // along with its chat.
    [MENU.ADD_EXPENSE]: ({report}) => [
        'RequestMoney',
        {
            chatReportID: report.chatReportID,
            iouReportID: report.reportID,
            amount: 100,
            currency: 'USD',
            created: '2026-12-02',
            category: 'Production',
            ...ids('transactionID', 'reportActionID'),
        },
    ],
    [MENU.UNAPPROVE]: stepOnReport('UnapproveExpenseReport'),
    [MENU.CANCEL_PAYMENT]: ({report}) => ['CancelPayment', {iouReportID: report.reportID, ...ids('reportActionID')}],
    [MENU.RETRACT]: stepOnReport('RetractReport'),
    [MENU.REOPEN]: stepOnReport('ReopenReport'),
    [MENU.HOLD]: stepOnExpense('HoldMoneyRequest', {comment: 'Wait', ...ids('commentReportActionID')}),
    [MENU.REMOVE_HOLD]: stepOnExpense('UnholdMoneyRequest'),
    [MENU.REJECT]: ({report, expense}) => [
        'RejectMoneyRequest',
        {
            transactionID: expense.transactionID,
            reportID: report.reportID,
            comment: 'No',
            ...ids('rejectedActionReportActionID', 'rejectedCommentReportActionID'),
        },
    ],
    [MENU.SPLIT]: split,
    // Only the first request of a merge, which asks for the expenses that this one could be merged
    // with.
    [MENU.MERGE]: ({expense}) => ['GetTransactionsForMerging', {transactionID: expense.transactionID}],
    [MENU.CHANGE_WORKSPACE]: changeWorkspace,
    // With a single expense, that expense is deleted; with two or more, the report as a whole.
    [MENU.DELETE]: (sight) =>
        getReportTransactions(sight.report.reportID).length === 1
            ? ['DeleteMoneyRequest', {transactionID: sight.expense.transactionID}]
            : stepOnReport('DeleteAppReport')(sight),
};

/** What the rows of an expense send. */
const FIELD_STEPS: Partial<Record<EditRequestField, (sight: Sight) => Sent>> = {
    [FIELD.AMOUNT]: stepOnExpense('UpdateMoneyRequestAmountAndCurrency', {amount: 2600, currency: 'USD'}),
    [FIELD.DATE]: stepOnExpense('UpdateMoneyRequestDate', {created: '2026-12-03'}),
    [FIELD.MERCHANT]: stepOnExpense('UpdateMoneyRequestMerchant', {merchant: 'Inn'}),
    [FIELD.DESCRIPTION]: stepOnExpense('UpdateMoneyRequestDescription', {comment: 'Paper'}),
    [FIELD.CATEGORY]: stepOnExpense('UpdateMoneyRequestCategory', {category: 'Travel: Trains'}),
    [FIELD.REIMBURSABLE]: stepOnExpense('UpdateMoneyRequestReimbursable', {reimbursable: false}),
    [FIELD.BILLABLE]: stepOnExpense('UpdateMoneyRequestBillable', {billable: true}),
    // The expense goes to the owner's other open report if that one can still take it in the same
    // workspace. Otherwise it is taken out of its report, by means of the ID that stands for no
    // report.
    [FIELD.REPORT]: ({report, expense, action, openReportID}) => {
        // What somebody else has laid out goes to no report of the owner's.
        const canGoThere = action.actorAccountID === report.ownerAccountID && isReportOutstanding(getReport(openReportID), report.policyID);
        return ['ChangeTransactionsReport', {transactionList: expense.transactionID, reportID: canGoThere ? openReportID : CONST.REPORT.UNREPORTED_REPORT_ID}];
    },
};

/** A copilot who may only submit reads at once that these are not for them. */
const DECISIONS: ReadonlySet<string> = new Set([
    ...[MAIN.APPROVE, MAIN.PAY, MENU.UNAPPROVE, MENU.CANCEL_PAYMENT, MENU.REOPEN, MENU.HOLD, MENU.REMOVE_HOLD, MENU.REJECT, MENU.CHANGE_APPROVER],
    'bypass approvers',
]);

const PICTURE = {name: 'receipt.png', type: 'image/png', content: new Uint8Array([137, 80, 78, 71])};

/** All steps that are tried, by their names. */
export const STEPS: Record<string, (sight: Sight) => Sent> = {
    ...REPORT_STEPS,
    ...Object.fromEntries(Object.entries(FIELD_STEPS).map(([field, send]) => [`change ${field}`, send])),
    'replace the receipt': ({expense}) => ['ReplaceReceipt', {transactionID: expense.transactionID, receipt: PICTURE}],
    'remove the receipt': stepOnExpense('DetachReceipt'),
    rename: ({report}) => ['SetReportName', {reportID: report.reportID, reportName: 'December'}],
    'bypass approvers': stepOnReport('AssignReportToMe'),
};

/** What the report's row in a list offers. */
function listRowSteps({report, policy}: Sight): string[] {
    // The chat may be unknown to this person. It is then left out of the data below, as is a
    // missing policy.
    const chat = getReport(report.chatReportID);
    const expenses = getReportTransactions(report.reportID);
    // `getActions` looks records up by their full keys, as in search results, so the report, its
    // chat, the policy and the expenses are put together in that form.
    const data = Object.fromEntries([
        ...[report, chat].flatMap((one) =>
            one
                ? [
                      [memberKey(COLLECTION.REPORT, one.reportID), one],
                      [memberKey(COLLECTION.REPORT_NAME_VALUE_PAIRS, one.reportID), getReportNameValuePairs(one.reportID)],
                  ]
                : [],
        ),
        ...(policy ? [[memberKey(COLLECTION.POLICY, policy.id), policy]] : []),
        ...expenses.map((expense) => [memberKey(COLLECTION.TRANSACTION, expense.transactionID), expense]),
    ]);
    const actions = Object.values(getAllReportActions(report.reportID) ?? {});
    return getActions(data, {}, memberKey(COLLECTION.REPORT, report.reportID), undefined, getCurrentUserEmail(), actions);
}

/**
 * Reads the account anew at each call, so the answer follows whoever is signed in at the time.
 */
export const isLimited = () => isDelegateOnlySubmitterSelector(Korund.get(KORUNDKEYS.ACCOUNT));

/** The steps that the app offers with the records that it has now: in the header, on the card, in lists and on the pages of the expense. */
export function listOffers(sight: Sight): Set<string> {
    const {report, policy, expense, action} = sight;
    // Kept by itself because it is used twice: its entries are offers, and the one for changing
    // the approver also decides about 'bypass approvers' below.
    const menu: string[] = getSecondaryReportActions({report});
    const canEdit = (field: EditRequestField, isRemoval = false) => canEditFieldOfMoneyRequest(action, field, isRemoval, false, undefined, expense, report);
    // May hold a name twice, such as when the header and the list both offer to pay, and names
    // without a step. The receipt is one of the fields, but 'change receipt' has no step, so
    // replacing and removing it are asked about separately.
    const offered = [
        getReportPrimaryAction({report}),
        ...menu,
        ...listRowSteps(sight),
        ...Object.values(FIELD).flatMap((field) => (canEdit(field) ? `change ${field}` : [])),
        ...(canEdit(FIELD.RECEIPT) ? ['replace the receipt'] : []),
        ...(canEdit(FIELD.RECEIPT, true) ? ['remove the receipt'] : []),
        ...(isReportFieldDisabledForUser(report, getTitleReportField(policy?.fieldList), policy) ? [] : ['rename']),
        ...(menu.includes(MENU.CHANGE_APPROVER) && isAllowedToApproveExpenseReport(report, undefined, policy) ? ['bypass approvers'] : []),
    ];
    // For a copilot who may only submit, moving a debt to a workspace counts as a decision too,
    // while moving an expense report doesn't.
    const isDecision = (step: string) => DECISIONS.has(step) || (step === MENU.CHANGE_WORKSPACE && isIOUReport(report));
    // Drops names that STEPS doesn't know, then the decisions if this person is limited. The set
    // takes care of names that came from several places.
    return new Set(offered.filter((step) => step in STEPS && !(isLimited() && isDecision(step))));
}

/** The expenses of a report, as far as this person has ever heard of them. */
export function look(reportID: string, ownerLogin: string, openReportID: string): Sight[] {
    // A report with two expenses gives two sights, which share the report and the policy. A report
    // that this person doesn't have gives none.
    const report = getReport(reportID);
    return getReportTransactions(reportID).flatMap((expense) => {
        // An expense counts only if the action that belongs to it is there as well, since the
        // rules for editing its fields start from that action.
        const action = getIOUActionForReportID(reportID, expense.transactionID);
        return report && action ? {report, policy: getPolicy(report.policyID), expense, action, ownerLogin, openReportID} : [];
    });
}
