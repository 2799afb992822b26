import {SIDE_EFFECT_REQUEST_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {hasExpensesOfPayer, moveIOUReportToPolicy, moveIOUReportToPolicyAndInviteSubmitter} from '@/libs/actions/ExpenseReport/moveIOUReport';
import {getActivePaymentType, isPaymentType} from '@/libs/model/PaymentUtils';
import {isCurrencySupportedForGlobalReimbursement} from '@/libs/model/PolicyUtils';
import {isBusinessInvoiceRoom, isExpenseReport, isInvoiceReport, isIOUReport} from '@/libs/model/ReportUtils';
import {readReportEntry} from '@/libs/model/SearchUIUtils';
import {Navigation} from '@/libs/Navigation';
import {waitForWrites} from '@/libs/network/API';
import {watchSession} from '@/libs/network/sessionGuard';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {translateLocal} from '@/libs/text/Localize';
import {Growl} from '@/libs/ui/Growl';
import {ROUTES} from '@/ROUTES';
import type {LastPaymentMethods, Maybe, PaymentType, Policy, Report, SelectedReport, SelectedTransactions} from '@/types';
import {findSearchedReport} from './followStore';
import {getAmountToPay, getLastPolicyBankAccountID, getLastPolicyPaymentMethod, getPayMoneyOnSearchInvoiceParams, getReportType} from './paymentMethods';
import {type PaymentData, payMoneyRequestOnSearch, showStepError} from './reportSteps';

const {PAY} = CONST.SEARCH.ACTION_TYPES;
const {ELSEWHERE} = CONST.IOU.PAYMENT_TYPE;
const {PERSONAL_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;

type Selection = [selectedReports: readonly SelectedReport[], selectedTransactions: SelectedTransactions];

/** Whole reports where there are any, else the expenses. */
function listSelected(...[reports, transactions]: Selection) {
    return reports.length > 0
        ? reports.map(({total, allActions, ...report}) => ({...report, amount: total, isPayable: allActions.includes(PAY)}))
        : Object.values(transactions).map((expense) => ({...expense, isPayable: expense.action === PAY}));
}

/** Whether the selection can be paid in one go, and whether the user has to say how. */
export function getPayOption(
    selectedReports: readonly SelectedReport[],
    selectedTransactions: SelectedTransactions,
    lastPaymentMethods: Maybe<LastPaymentMethods>,
    selectedReportIDs: readonly string[] = selectedReports.map(({reportID}) => reportID),
) {
    const items = listSelected(selectedReports, selectedTransactions);
    const [first] = items;
    const isKnown = items.every(({policyID}) => getLastPolicyPaymentMethod(policyID, lastPaymentMethods));
    const isLikeFirst = ({policyID, reportID}: (typeof items)[number]) =>
        policyID === first?.policyID && getReportType(reportID) === getReportType(first?.reportID);
    const isRestPayable = Object.values(selectedTransactions).every(({reportID = '', action}) => action === PAY || selectedReportIDs.includes(reportID));
    return {
        shouldEnableBulkPayOption: !!first && isRestPayable && items.every((item) => item.isPayable && (isKnown || isLikeFirst(item))),
        isFirstTimePayment: !isKnown,
    };
}

export function isCurrencySupportWalletBulkPay(...selection: Selection): boolean {
    return listSelected(...selection).every(({currency}) => isCurrencySupportedForGlobalReimbursement(currency));
}

export function getTotalFormattedAmount(
    selectedReports: readonly Pick<SelectedReport, 'total'>[],
    selectedTransactions: SelectedTransactions,
    currency: Maybe<string>,
): string {
    // What somebody owes on one report takes away from the others.
    const amounts =
        selectedReports.length > 0 ? selectedReports.map(({total}) => total) : Object.values(selectedTransactions).map(({amount}) => Math.abs(amount));
    const total = amounts.reduce<number>((sum, amount) => sum + (amount ?? 0), 0);
    return convertToDisplayString(total, currency ?? undefined) ?? '';
}

export type BulkPayChoice = {payAsBusiness?: boolean; bankAccountID?: number};
export type BulkPayItem = {key?: string; additionalData?: BulkPayChoice};

export function isValidBulkPayOption({key}: BulkPayItem): boolean {
    return isPaymentType(key) || Object.values<unknown>(CONST.PAYMENT_METHODS).includes(key);
}

type BulkPayItemSelection = {
    item: BulkPayItem;
    triggerKYCFlow: (payment: {iouPaymentType: PaymentType; paymentMethod: string; policy?: Policy}) => void;
    isAccountLocked: boolean;
    showLockedAccountModal: () => void;
    latestBankItems?: readonly unknown[];
    activeAdminPolicies: readonly Policy[];
    isUserValidated: Maybe<boolean>;
    confirmPayment?: (paymentType: PaymentType, additionalData?: BulkPayChoice) => void;
};

/** An entry of the menu that pays the selection has been chosen. */
export function handleBulkPayItemSelected({item, activeAdminPolicies, latestBankItems, ...user}: BulkPayItemSelection): void {
    const {key = '', additionalData} = item;
    const {paymentType, selectedPolicy, shouldSelectPaymentMethod} = getActivePaymentType(key, activeAdminPolicies, latestBankItems);
    if (!isValidBulkPayOption(item) && !selectedPolicy) {
        return;
    }
    if (user.isAccountLocked) {
        user.showLockedAccountModal();
    } else if (!user.isUserValidated) {
        Navigation.navigate(ROUTES.SETTINGS_CONTACT_METHOD_VERIFY_ACCOUNT.getRoute(Navigation.getActiveRoute()));
    } else if (selectedPolicy || shouldSelectPaymentMethod) {
        user.triggerKYCFlow({iouPaymentType: paymentType, paymentMethod: key, policy: selectedPolicy});
    } else {
        user.confirmPayment?.(isPaymentType(key) ? key : paymentType, additionalData);
    }
}

type PlannedPayment = {payment: PaymentData; moveTo?: Policy};

/** Nothing for a report that has to be paid on its own page. */
function planPayment(report: Report, fallbackType: Maybe<PaymentType>, choice: BulkPayChoice): PlannedPayment | undefined {
    const {reportID, policyID, chatReportID} = report;
    const lastMethods = Korund.get(KORUNDKEYS.NVP_LAST_PAYMENT_METHOD);
    const amount = getAmountToPay(report);
    // What its owner owes can only be marked as settled.
    const method = amount < 0 ? ELSEWHERE : (getLastPolicyPaymentMethod(policyID, lastMethods, getReportType(reportID)) ?? fallbackType);
    // A debt that was last paid through a workspace goes there again.
    const moveTo = isIOUReport(report) && !isPaymentType(method) ? getPolicy(method ?? undefined) : undefined;
    const paymentType = moveTo ? (getLastPolicyPaymentMethod(policyID, lastMethods) ?? fallbackType) : method;
    const payingPolicy = moveTo ?? getPolicy(policyID);
    const lacksBank = (isExpenseReport(report) || !!moveTo) && paymentType !== ELSEWHERE && !payingPolicy?.achAccount?.bankAccountID;
    if (!isPaymentType(paymentType) || lacksBank || (moveTo && hasExpensesOfPayer(report))) {
        return undefined;
    }
    const {payAsBusiness = isBusinessInvoiceRoom(findSearchedReport(chatReportID)), bankAccountID = getLastPolicyBankAccountID(policyID, lastMethods)} = choice;
    const invoice = isInvoiceReport(report) && getPayMoneyOnSearchInvoiceParams(policyID, payAsBusiness, bankAccountID, PERSONAL_BANK_ACCOUNT);
    return {payment: {reportID, amount, paymentType, ...invoice}, moveTo};
}

async function moveAndPay(hash: number, plans: readonly PlannedPayment[]): Promise<void> {
    const moves = plans.filter(({moveTo}) => moveTo);
    for (const {payment, moveTo} of moves) {
        if (!moveIOUReportToPolicyAndInviteSubmitter(payment.reportID, moveTo)) {
            moveIOUReportToPolicy(payment.reportID, moveTo);
        }
    }
    const isSameSession = watchSession();
    if (moves.length > 0) {
        // The payment would overtake them.
        await waitForWrites(SIDE_EFFECT_REQUEST_COMMANDS.PAY_MONEY_REQUEST_ON_SEARCH);
    }
    if (!isSameSession()) {
        return;
    }
    const payments = plans.map(({payment}) => payment);
    // A debt that the workspace has not taken would be settled between the two people.
    if (moves.every(({payment, moveTo}) => getReport(payment.reportID)?.policyID === moveTo?.id)) {
        if (await payMoneyRequestOnSearch(hash, payments)) {
            // Whoever hears the page doesn't see the rows change.
            Growl.success(translateLocal('iou.settledLedgerra'));
        }
    } else {
        const reportIDs = payments.map(({reportID}) => reportID);
        showStepError(hash, reportIDs);
    }
}

/**
 * Pays each of the selected reports as its kind was last paid in its workspace, or else as the user has just chosen. When one of them can't be
 * paid like that, its page is opened and nothing else happens.
 *
 * @returns whether the payment is on its way
 */
export function paySelectedOnSearch(
    hash: number,
    selectedReports: readonly SelectedReport[],
    selectedTransactions: SelectedTransactions,
    fallbackType?: PaymentType,
    choice: BulkPayChoice = {},
): boolean {
    const data = Korund.get(memberKey(KORUNDKEYS.COLLECTION.SNAPSHOT, hash))?.data;
    const plans: PlannedPayment[] = [];
    for (const reportID of new Set(listSelected(selectedReports, selectedTransactions).map((item) => item.reportID ?? ''))) {
        const report = readReportEntry(data, reportID) ?? findSearchedReport(reportID);
        const plan = report && planPayment(report, fallbackType, choice);
        if (!plan) {
            Navigation.navigate(ROUTES.SEARCH_REPORT.getRoute({reportID, backTo: Navigation.getActiveRoute()}));
            return false;
        }
        plans.push(plan);
    }
    if (plans.length > 0) {
        moveAndPay(hash, plans);
    }
    return plans.length > 0;
}
