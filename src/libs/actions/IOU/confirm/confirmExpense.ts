/*
 * Turns the drafts of an expense flow into expenses, invoices or payments. `confirmExpense` reads
 * the drafts, finds the place they go to, completes them with the policy found there and has
 * `chooseOperation` name an entry of `OPERATIONS`. That entry gets an `Order`, which joins the
 * confirmation, the place and the drafts, and mostly uses `toEntered` to flatten a draft into the
 * values that the called action takes. Requests, tracked expenses and scanned bills go through all
 * drafts and ask for navigation and sound with the last one, while the other operations use the
 * first draft alone.
 */
import {CONST} from '@/CONST';
import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {completeTestDriveTask} from '@/libs/actions/Task/completeTask';
import {chooseOperation, completeDraft, type DraftPlace, findDraftPlace, type Operation} from '@/libs/model/ConfirmationUtils';
import {generateReportID, isReportIDArchived} from '@/libs/model/ReportUtils';
import {getRateID, getRequestType, isDistanceRequest, isManualDistanceRequest} from '@/libs/model/TransactionUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReportAction} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import type {Report, Transaction, ValueOf} from '@/types';
import {createDistanceRequest} from '../distanceRequest';
import type {EnteredExpense, GpsPoint} from '../enteredExpense';
import {createOnce} from '../finishFlow';
import type {IOUFlowAction, IOUType} from '../navigate';
import {submitPerDiemExpense} from '../perDiem';
import {createRequest} from '../requestMoney';
import {sendInvoice} from '../sendInvoice';
import {sendMoneyElsewhere, sendMoneyWithWallet} from '../sendMoney';
import {startSplitBill} from '../split/scannedBill';
import {splitBill, splitBillAndOpenReport} from '../split/splitBill';
import {createTrackedExpense} from '../trackExpense';
import {explainAutoSubmission} from './explainAutoSubmission';
import {getFlowDrafts} from './flowDrafts';
import type {ReceiptFiles} from './receiptFiles';

const {ACTION, PAYMENT_TYPE} = CONST.IOU;

export type Confirmation = {
    // As the flow's address has them
    action: IOUFlowAction;
    iouType: IOUType;
    /**
     * Selects the drafts of the flow and is also the key by which `createOnce` tells one
     * confirmation from another.
     */
    transactionID: string;
    /**
     * Where the flow was started. `findDraftPlace` works out the real destination from this and
     * the first draft.
     */
    reportID: string;
    backToReport?: string;
    /** From `checkDraftReceipts`. */
    receiptFiles?: ReceiptFiles;
    gpsPoint?: GpsPoint;
    /**
     * Needed for sending money alone: without it, `confirmExpense` refuses that operation.
     */
    paymentType?: ValueOf<typeof PAYMENT_TYPE>;
    /** With the first invoice of a workspace. */
    company?: {companyName: string; companyWebsite: string};
};

/**
 * `draft` is the first of `drafts`, already completed. An order is built only after the check that
 * it exists, so the operations need not expect an empty list.
 */
type Order = Confirmation & DraftPlace & {draft: Transaction; drafts: Transaction[]};

/**
 * The draft's `comment` is an object whose own `comment` is the text, hence the two levels. The
 * receipt is looked up by the draft's own ID, so in a batch each expense gets its own file.
 */
function toEntered(draft: Transaction, {receiptFiles, gpsPoint}: Confirmation): EnteredExpense {
    const {amount, billable, category, created, currency, merchant, reimbursable, tag, taxAmount, taxCode} = draft;
    const {actionableWhisperReportActionID, linkedTrackedExpenseReportAction, linkedTrackedExpenseReportID} = draft;
    const {attendees, comment = '', customUnit, originalTransactionID, source, waypoints} = draft.comment ?? {};
    // A distance typed in by hand is known by its quantity, 0 when there is none, and any other by
    // its waypoints. The result is used for distance requests only, so for other drafts it has no
    // effect.
    const length = isManualDistanceRequest(draft) ? {distance: customUnit?.quantity ?? 0} : {waypoints};
    return {
        amount,
        billable,
        category,
        created,
        currency,
        merchant,
        reimbursable,
        tag,
        taxAmount,
        taxCode,
        attendees,
        originalTransactionID,
        source,
        gpsPoint,
        comment: comment.trim(),
        receipt: receiptFiles?.[draft.transactionID],
        ...(isDistanceRequest(draft) && {...length, customUnitRateID: getRateID(draft)}),
        actionableWhisperReportActionID,
        linkedTrackedExpenseReportAction,
        linkedTrackedExpenseReportID,
        isLinkedTrackedExpenseReportArchived: !!linkedTrackedExpenseReportID && isReportIDArchived(linkedTrackedExpenseReportID),
    };
}

/**
 * The onboarding record holds the ID of the task's report. The task hangs on an action in its
 * parent report, so both of these are looked up from it.
 */
function finishTestDriveTask(): void {
    const task = getReport(Korund.get(KORUNDKEYS.NVP_INTRO_SELECTED)?.[CONST.ONBOARDING_TASK_TYPE.VIEW_TOUR]);
    completeTestDriveTask(task, getReport(task?.parentReportID), undefined, undefined, getReportAction(task?.parentReportID, task?.parentReportActionID));
}

/** All go onto the report that has taken the first. */
function requestAll(order: Order): void {
    const {action, backToReport, drafts, gpsPoint, policy, receivers, report} = order;
    // Made once, before the loop, so that every request of the batch is given the same chat,
    // created action and preview. IDs made inside the loop would differ from draft to draft.
    const batch = {optimisticChatReportID: generateReportID(), optimisticCreatedReportActionID: rand64(), optimisticReportPreviewActionID: rand64()};
    // Stand in for the draft's own values when its receipt is a test receipt. They are spread
    // after `entered`, so they win.
    const {AMOUNT: amount, CURRENCY: currency, MERCHANT: merchant} = CONST.TEST_RECEIPT;
    // Hands the report from one request to the next. With three drafts, the first call gets
    // undefined, the second the report that the first returned, and the third the one from the
    // second. The drafts must therefore be handled in order.
    let existingIOUReport: Report | undefined;
    for (const draft of drafts) {
        const entered = toEntered(draft, order);
        const isTestDrive = !!entered.receipt?.isTestDriveReceipt;
        const isLast = draft === drafts.at(-1);
        if (isTestDrive) {
            finishTestDriveTask();
        }
        existingIOUReport = createRequest({
            ...batch,
            action,
            backToReport,
            existingIOUReport,
            gpsPoint,
            report,
            participantParams: {participant: receivers[0] ?? {}},
            policyParams: {policy},
            transactionParams: {...entered, isTestDrive, ...(entered.receipt?.isTestReceipt && {amount, currency, merchant})},
            shouldHandleNavigation: isLast,
            shouldPlaySound: isLast,
        }).iouReport;
    }
    // Runs after the loop because it needs the report as the last request returned it.
    explainAutoSubmission(policy, existingIOUReport);
}

function trackAll(order: Order): void {
    const {action, drafts, isDraftPolicy, policy} = order;
    // A new expense that is kept back gets neither a report nor a participant. With any other
    // action, even one that is kept back goes out with the order's report and first receiver.
    const isOnNoReport = order.isKeptBack && action === ACTION.CREATE;
    for (const draft of drafts) {
        const isLast = draft === drafts.at(-1);
        createTrackedExpense({
            action,
            isDraftPolicy,
            report: isOnNoReport ? undefined : order.report,
            participantParams: {participant: (isOnNoReport ? undefined : order.receivers[0]) ?? {}},
            policyParams: {policy},
            accountantParams: {accountant: draft.accountant},
            transactionParams: toEntered(draft, order),
            shouldHandleNavigation: isLast,
            shouldPlaySound: isLast,
        });
    }
}

/** The chat that the flow was started from has the bill, unless the people were chosen afterwards. */
export function getSplitChatReportID(draft: Transaction, reportID: string): string | undefined {
    // The ID is read from the stored report and not simply passed through, so an ID with no report
    // behind it also gives undefined.
    return draft.isFromGlobalCreate ? undefined : getReport(reportID)?.reportID;
}

const sharedWith = ({draft, receivers, reportID}: Order) => ({participants: receivers, existingSplitChatReportID: getSplitChatReportID(draft, reportID)});

/**
 * `toEntered` leaves the shares out, so they are added from the draft.
 */
const toBill = (order: Order) => ({...sharedWith(order), ...toEntered(order.draft, order), splitShares: order.draft.splitShares});

/**
 * The `Record` type makes the compiler demand an entry for each operation that `chooseOperation`
 * can name.
 */
const OPERATIONS: Record<Operation, (order: Order) => void> = {
    requestMoney: requestAll,
    trackExpense: trackAll,
    splitBill: (order) => splitBill(toBill(order)),
    splitBillAndOpenReport: (order) => splitBillAndOpenReport(toBill(order)),
    startSplitBill: (order) => {
        for (const draft of order.drafts) {
            const {billable, category, comment, created, currency, receipt, reimbursable, tag, taxAmount, taxCode} = toEntered(draft, order);
            const isLast = draft === order.drafts.at(-1);
            if (receipt) {
                // Amount and merchant are not passed on here, unlike for a bill that goes through
                // `toBill`.
                const fields = {billable, category, comment, created, currency, receipt, reimbursable, tag, taxAmount, taxCode};
                startSplitBill({...sharedWith(order), ...fields, shouldPlaySound: isLast, shouldHandleNavigation: isLast});
            }
        }
    },
    // A split distance takes the chat it was started from, which may be undefined, and any other
    // takes the report found for the drafts.
    createDistanceRequest: (order) => {
        const {backToReport, draft, iouType, policy, receivers} = order;
        createDistanceRequest({
            backToReport,
            iouType,
            report: iouType === CONST.IOU.TYPE.SPLIT ? getReport(getSplitChatReportID(draft, order.reportID)) : order.report,
            participants: receivers,
            existingTransaction: draft,
            policyParams: {policy},
            transactionParams: {...toEntered(draft, order), splitShares: draft.splitShares},
        });
    },
    // `toEntered` takes only the rate and distance from the custom unit, and only for distance
    // requests, so the whole unit is added here.
    submitPerDiemExpense: (order) =>
        submitPerDiemExpense({
            report: order.report,
            participantParams: {participant: order.receivers[0] ?? {}},
            policyParams: {policy: order.policy},
            transactionParams: {...toEntered(order.draft, order), customUnit: order.draft.comment?.customUnit},
        }),
    // Takes the completed draft itself instead of the values from `toEntered`, so the receipt has
    // to be looked up here.
    sendInvoice: ({company, draft, policy, receiptFiles, report}) =>
        sendInvoice({...company, policy, transaction: draft, invoiceChatReport: report, receiptFile: receiptFiles?.[draft.transactionID]}),
    sendMoney: (order) => {
        const {amount, comment = '', created, currency, merchant, receipt} = toEntered(order.draft, order);
        // Every payment type but the wallet's own goes to `sendMoneyElsewhere`. The type is set by
        // now, since `confirmExpense` has refused the order otherwise.
        const send = order.paymentType === PAYMENT_TYPE.LEDGERRA ? sendMoneyWithWallet : sendMoneyElsewhere;
        send(order.report, undefined, amount, currency, comment, getCurrentUserAccountID(), order.receivers[0] ?? {}, created, merchant, receipt);
    },
};

/** Makes expenses of the flow's drafts, once however often it is called, and leaves the flow. False when the drafts lead to nothing. */
export function confirmExpense(confirmation: Confirmation): boolean {
    const {action, iouType, transactionID, reportID, paymentType} = confirmation;
    const entered = getFlowDrafts(transactionID);
    // The first draft decides the place for all of them, and its policy completes each one.
    const place = findDraftPlace(entered[0], reportID);
    const drafts = entered.map((draft) => completeDraft(draft, place.policy));
    const [draft] = drafts;
    const operation =
        draft && chooseOperation({action, iouType, kind: getRequestType(draft), isFromGlobalCreate: draft.isFromGlobalCreate, isKeptBack: place.isKeptBack});
    // All refusals come before `createOnce`, so a confirmation that is turned down starts nothing.
    // No drafts, no fitting operation, no receivers or a payment without its type each end here.
    if (!draft || !operation || place.receivers.length === 0 || (operation === 'sendMoney' && !paymentType)) {
        return false;
    }
    createOnce(transactionID, () => void OPERATIONS[operation]({...confirmation, ...place, draft, drafts}));
    // What `createOnce` did is not looked at: true says that the drafts lead to an operation, not
    // that this very call has run it.
    return true;
}
