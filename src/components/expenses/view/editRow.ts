/*
 * Carries out what a user does to a row of an expense. openRowStep leads to the page for the row's
 * field, or starts the split flow when the amount of a split part is at stake; getStepRoute only
 * picks the route and navigates nowhere. switchRow saves a toggle directly, without a page. Both
 * first get the ID of the expense's thread through ensureExpenseThreadID, as the routes and the
 * updates need it.
 */
import {CONST} from '@/CONST';
import {ensureExpenseThreadID, initSplitExpense, updateMoneyRequestBillable, updateMoneyRequestReimbursable} from '@/libs/actions/IOU';
import {isExpenseSplit, isManualDistanceRequest} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {getTransaction} from '@/libs/records/transactions';
import {ROUTES} from '@/ROUTES';
import {type ExpenseRow, SUBRATE} from './expenseRows';
import type {ShownExpense} from './shownExpense';

const FIELD = CONST.EDIT_REQUEST_FIELD;
const {EDIT} = CONST.IOU.ACTION;

/**
 * Steps whose routes take exactly the shared arguments and need no decision. A field that is not
 * handled by a case in getStepRoute must have an entry here.
 */
const PLAIN_STEPS = {
    [FIELD.ATTENDEES]: ROUTES.MONEY_REQUEST_ATTENDEE,
    [FIELD.DATE]: ROUTES.MONEY_REQUEST_STEP_DATE,
    [FIELD.DESCRIPTION]: ROUTES.MONEY_REQUEST_STEP_DESCRIPTION,
    [FIELD.DISTANCE_RATE]: ROUTES.MONEY_REQUEST_STEP_DISTANCE_RATE,
    [FIELD.MERCHANT]: ROUTES.MONEY_REQUEST_STEP_MERCHANT,
    [FIELD.RECEIPT]: ROUTES.MONEY_REQUEST_STEP_SCAN,
    [FIELD.TAX_AMOUNT]: ROUTES.MONEY_REQUEST_STEP_TAX_AMOUNT,
    [FIELD.TAX_RATE]: ROUTES.MONEY_REQUEST_STEP_TAX_RATE,
};

type RowToEdit = Pick<ExpenseRow, 'field' | 'place'>;

/**
 * Gives undefined for rows that have no page, and the caller then stays where it is.
 */
function getStepRoute(expense: ShownExpense, {field, place}: RowToEdit, transactionID: string, reportID: string, shouldSelectPolicy: boolean) {
    const {iouType, policy, isUnreported, transaction} = expense;
    // An empty route becomes undefined, so that no blank way back is passed on.
    const backTo = Navigation.getReportRHPActiveRoute() || undefined;
    const step = [EDIT, iouType, transactionID, reportID, backTo] as const;
    // All four must hold: the expense is on no report, there is no policy, none is there to be
    // selected, and the transaction names no paying policy. Categories and reports then lead to
    // the upgrade page.
    const needsUpgrade = isUnreported && !policy && !shouldSelectPolicy && !transaction?.payingPolicyID;
    const getUpgradeRoute = (upgradePath: string) => ROUTES.MONEY_REQUEST_UPGRADE.getRoute({action: EDIT, iouType, transactionID, reportID, upgradePath});
    switch (field) {
        case FIELD.AMOUNT:
        case FIELD.CURRENCY:
            return ROUTES.MONEY_REQUEST_STEP_AMOUNT.getRoute(EDIT, iouType, transactionID, reportID, '', '', backTo);
        case FIELD.DISTANCE:
            return (isManualDistanceRequest(transaction) ? ROUTES.MONEY_REQUEST_STEP_DISTANCE_MANUAL : ROUTES.MONEY_REQUEST_STEP_DISTANCE).getRoute(...step);
        case FIELD.TAG:
            return ROUTES.MONEY_REQUEST_STEP_TAG.getRoute(EDIT, iouType, place ?? 0, transactionID, reportID, backTo);
        case FIELD.CATEGORY: {
            // Built first because it has two uses: as the page itself, or as the argument of the
            // workspace page when a policy must be selected first. An upgrade goes before both.
            const route = ROUTES.MONEY_REQUEST_STEP_CATEGORY.getRoute(...step);
            if (needsUpgrade) {
                return getUpgradeRoute(CONST.UPGRADE_PATHS.CATEGORIES);
            }
            return policy || !shouldSelectPolicy ? route : ROUTES.SET_DEFAULT_WORKSPACE.getRoute(route);
        }
        case FIELD.REPORT:
            return needsUpgrade ? getUpgradeRoute(CONST.UPGRADE_PATHS.REPORTS) : ROUTES.MONEY_REQUEST_STEP_REPORT.getRoute(...step);
        // Switches are saved by switchRow, and subrates can't be changed.
        case FIELD.BILLABLE:
        case FIELD.REIMBURSABLE:
        case SUBRATE:
            return undefined;
        default:
            return PLAIN_STEPS[field].getRoute(...step);
    }
}

/** Opens the page on which a row's value is changed. What a part of a split is worth can be changed only together with the other parts. */
export function openRowStep(expense: ShownExpense, row: RowToEdit, shouldSelectPolicy = false): void {
    const {transaction, action} = expense;
    // The distance and its rate count as well, since the amount of a distance expense follows from
    // them.
    const decidesAmount = row.field === FIELD.AMOUNT || row.field === FIELD.DISTANCE || row.field === FIELD.DISTANCE_RATE;
    if (decidesAmount && isExpenseSplit(transaction, getTransaction(transaction?.comment?.originalTransactionID ?? undefined))) {
        initSplitExpense(transaction);
        return;
    }
    // Without a transaction nothing is asked of the thread and nothing opens. The thread is
    // ensured only after a split has been ruled out, and its ID, not that of the report, goes into
    // the route.
    const threadID = transaction && ensureExpenseThreadID(action);
    const route = transaction && threadID && getStepRoute(expense, row, transaction.transactionID, threadID, shouldSelectPolicy);
    if (route) {
        Navigation.navigate(route);
    }
}

export function switchRow({transaction, action, policy}: ShownExpense, {field}: RowToEdit, isOn: boolean): void {
    // Every field but billable falls to reimbursable, so this may be called only for these two
    // switches.
    const update = field === FIELD.BILLABLE ? updateMoneyRequestBillable : updateMoneyRequestReimbursable;
    update(transaction?.transactionID, ensureExpenseThreadID(action), isOn, policy);
}
