/*
 * Offers changes to expenses that already exist, from single fields to holding, rejecting, moving,
 * deleting and merging. A step takes the first expense that the device's rules and its own
 * conditions allow, and returns something falsy when there is none. Otherwise it returns a
 * function that makes the change. New values are mostly drawn while choosing, so they are settled
 * before that function runs, except for the new distance and the choices in a merge. The search
 * sees the device's state at choosing time, and nothing here checks it again before acting.
 */
import {CONST} from '@/CONST';
import {getMileageRates} from '@/libs/model/DistanceRequestUtils/facts/rates';
import {buildMergeDuplicatesParams} from '@/libs/model/TransactionUtils/builders/duplicates';
import {canGoToWorkspace, isDistanceRequest} from '@/libs/model/TransactionUtils/facts/kinds';
import {listDuplicateIDs} from '@/libs/model/ViolationsUtils/facts/marks';
import {LUNCH} from '../../money/expenseActions';
import {anAmount, type Expense, findPolicyOf, type Scene, type Step} from '../scene';

const FIELD = CONST.EDIT_REQUEST_FIELD;

/**
 * The rule is asked about the expense's action and the field, and isWanted can narrow the choice
 * further. The scene's order decides between several matches.
 */
const findEditable = ({device, expenses}: Scene, field: (typeof FIELD)[keyof typeof FIELD], isWanted = (_expense: Expense) => true) =>
    expenses.find((expense) => device.actions.rules.canEditFieldOfMoneyRequest(expense.action, field) && isWanted(expense));

function findHoldRights(scene: Scene, {action, report, threadID, transaction}: Expense) {
    const {device} = scene;
    // The hold on a transaction names an action in the expense's thread, so the thread's actions
    // are read and that one is taken out. It is undefined when the device doesn't have them.
    const holdAction = device.app.Korund.get(device.app.memberKey(device.app.KORUNDKEYS.COLLECTION.REPORT_ACTIONS, threadID))?.[
        transaction.comment?.hold ?? ''
    ];
    // One call answers both questions: hold reads canHoldRequest from the result, unhold reads
    // canUnholdRequest.
    return device.actions.rules.canHoldUnholdReportAction(report, action, holdAction, transaction, findPolicyOf(scene, report));
}

const isTrip = ({transaction}: Expense) => isDistanceRequest(transaction);

export const editSteps: Record<string, Step> = {
    'edit the amount': (scene) => {
        const {device, dice} = scene;
        const expense = findEditable(scene, FIELD.AMOUNT);
        // An expense without a report also counts as one that may be a refund, since undefined
        // differs from the IOU type.
        const mayBeRefund = expense?.report?.type !== CONST.REPORT.TYPE.IOU;
        // A roll of 0 gives the amount 0, and 1 gives a refund, or the smallest amount of 1 where
        // refunds are ruled out. From 2 on the list has no entry and a usual amount is drawn. It
        // has to be ?? here, as || would replace the 0 too.
        const amount = [0, mayBeRefund ? -anAmount(dice) : 1][dice.roll(8)] ?? anAmount(dice);
        // A roll of 0 out of 6 switches to EUR, whatever currency the expense had before.
        const currency = dice.roll(6) ? 'USD' : 'EUR';
        return expense && (() => device.actions.updateMoneyRequestAmountAndCurrency({transactionID: expense.transactionID, amount, currency}));
    },
    'edit the category': (scene) => {
        // Expenses outside a workspace are passed over, even if the rules would allow the edit.
        const expense = findEditable(scene, FIELD.CATEGORY, ({report}) => !!report?.policyID);
        const category = scene.dice.roll(2) ? 'Travel' : '';
        return expense && (() => scene.device.actions.updateMoneyRequestCategory({transactionID: expense.transactionID, category}));
    },
    'edit the day': (scene) => {
        const expense = findEditable(scene, FIELD.DATE);
        // The digit completes the day: a roll of 0 gives 2026-01-14, and 1 gives 2026-01-15.
        const value = `2026-01-1${4 + scene.dice.roll(2)}`;
        return expense && (() => scene.device.actions.updateMoneyRequestDate({transactionID: expense.transactionID, value}));
    },
    'edit the merchant': (scene) => {
        const expense = findEditable(scene, FIELD.MERCHANT);
        return expense && (() => scene.device.actions.updateMoneyRequestMerchant(expense.transactionID, expense.threadID, LUNCH.merchant ?? ''));
    },
    'switch reimbursable': (scene) => {
        // Beyond the rule, this needs a workspace and a thread, whose ID goes into the call, and
        // it leaves out expenses from managed cards.
        const expense = findEditable(
            scene,
            FIELD.REIMBURSABLE,
            ({report, threadID, transaction}) => !!report?.policyID && !!threadID && !transaction.managedCard,
        );
        // Passes the opposite of the present value. A missing flag counts as reimbursable, so both
        // undefined and true lead to false, and just an explicit false leads to true.
        return (
            expense &&
            (() => scene.device.actions.updateMoneyRequestReimbursable(expense.transactionID, expense.threadID, expense.transaction.reimbursable === false))
        );
    },
    'edit the distance': (scene) => {
        const trip = findEditable(scene, FIELD.DISTANCE, isTrip);
        // The drawn amount is divided by 100, so 1250 would become a distance of 12.5.
        return trip && (() => scene.device.actions.updateMoneyRequestDistance({transactionID: trip.transactionID, distance: anAmount(scene.dice) / 100}));
    },
    'choose another rate': (scene) => {
        const {app, actions} = scene.device;
        const trip = findEditable(scene, FIELD.DISTANCE_RATE, isTrip);
        const policy = app.Korund.get(app.memberKey(app.KORUNDKEYS.COLLECTION.POLICY, trip?.report?.policyID ?? ''));
        // The rates come from the policy of the trip's own report, as an ID from another workspace
        // would mean nothing there. The draw can hit the rate that the trip already has.
        const rateID = scene.dice.pick(Object.keys(getMileageRates(policy)));
        return trip && rateID !== undefined && (() => actions.updateMoneyRequestDistanceRate({transactionID: trip.transactionID, rateID}));
    },
    'choose another tax': (scene) => {
        const {app, actions} = scene.device;
        // Expenses with a custom unit, such as trips, are left out.
        const expense = findEditable(scene, FIELD.TAX_RATE, (one) => !!one.report?.policyID && !one.transaction.comment?.customUnit);
        const policy = app.Korund.get(app.memberKey(app.KORUNDKEYS.COLLECTION.POLICY, expense?.report?.policyID ?? ''));
        // A workspace without taxes gives an empty list, and the check for undefined below then
        // drops the step.
        const taxCode = scene.dice.pick(Object.keys(policy?.taxRates?.taxes ?? {}));
        return expense && taxCode !== undefined && (() => actions.updateMoneyRequestTaxRate({transactionID: expense.transactionID, taxCode}));
    },
    hold: (scene) => {
        // One with errors can't be put on hold here, while unhold makes no such exception.
        const expense = scene.expenses.find((one) => !one.transaction.errors && findHoldRights(scene, one).canHoldRequest);
        return expense && (() => scene.device.actions.putOnHold(expense.transactionID, 'Why?', expense.threadID));
    },
    unhold: (scene) => {
        const expense = scene.expenses.find((one) => findHoldRights(scene, one).canUnholdRequest);
        return expense && (() => scene.device.actions.unholdRequest(expense.transactionID, expense.threadID));
    },
    reject: (scene) => {
        const {device, expenses} = scene;
        const login = device.app.Korund.get(device.app.KORUNDKEYS.SESSION)?.email;
        const expense = expenses.find(({report}) => device.actions.rules.canRejectReportAction(login, report, findPolicyOf(scene, report)));
        return expense && (() => device.actions.rejectMoneyRequest(expense.transactionID, expense.report?.reportID ?? '', 'Private'));
    },
    'review duplicates': ({device, dice, expenses}) => {
        const {app, actions} = device;
        // Finished reports are left out first, so neither the expense kept nor its duplicates come
        // from one.
        const open = expenses.filter(({report}) => !actions.rules.isReportFinished(report));
        const listDuplicates = ({transactionID}: Expense) => {
            const violations = app.Korund.get(app.memberKey(app.KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, transactionID));
            // A violation can name transactions that the scene doesn't have or whose report is
            // finished. Those are dropped, so an expense counts as having duplicates just when one
            // of them is still open.
            return listDuplicateIDs(violations ?? []).filter((id) => open.some((other) => other.transactionID === id));
        };
        const kept = open.find((expense) => listDuplicates(expense).length > 0);
        if (!kept) {
            return undefined;
        }
        const others = listDuplicates(kept);
        const {transaction, transactionID} = kept;
        // Dismissing covers the whole group, so the kept expense's own ID goes in too. The ways
        // below pass the kept one separately from the others.
        if (dice.roll(4) === 0) {
            return () => actions.dismissDuplicateTransactionViolation([transactionID, ...others]);
        }
        const {merchant, category, reimbursable = true} = transaction;
        // The kept expense's own values are the ones chosen, with a missing reimbursable taken as
        // true.
        const chosen = buildMergeDuplicatesParams({transactionID, merchant, category, reimbursable}, [], transaction);
        // Whoever submitted the kept expense's report merges the duplicates, and anybody else
        // resolves them.
        const finish = actions.rules.isCurrentUserSubmitter(kept.report) ? actions.mergeDuplicates : actions.resolveDuplicates;
        // transactionIDList comes after the spread, so the open duplicates found above stand
        // whatever the built parameters contain.
        return () => finish({...chosen, transactionIDList: others});
    },
    delete: ({device, expenses}) => {
        const {canDeleteCardTransactionByLiabilityType, canDeleteTransaction, isActionCreator} = device.actions.rules;
        // Needs the expense to be the user's own creation. The report has a say just where there
        // is one, and the card's liability type is checked in either case.
        const expense = expenses.find(
            ({action, report, transaction}) =>
                isActionCreator(action) && (!report || canDeleteTransaction(report)) && canDeleteCardTransactionByLiabilityType(transaction),
        );
        return expense && (() => device.actions.deleteMoneyRequest(expense));
    },
    move: (scene) => {
        const {device, dice, reports} = scene;
        const expense = findEditable(scene, FIELD.REPORT);
        const {canAddOrDeleteTransactions, getCreationReportErrors} = device.actions.rules;
        // A target must belong to the person who made the expense, have a workspace it can go to,
        // take changes and have no errors from its creation. Without an expense the list doesn't
        // matter, as the last line returns nothing.
        const targets = reports.filter(
            (one) =>
                one.policyID &&
                one.ownerAccountID === expense?.action.actorAccountID &&
                canGoToWorkspace(expense?.transaction, one.policyID) &&
                canAddOrDeleteTransactions(one) &&
                !getCreationReportErrors(one),
        );
        // The added undefined stands for no report at all. With three targets it is one of four
        // choices, and with none it is the sole one.
        const target = dice.pick([...targets, undefined]);
        // Comparing the IDs drops moves that change nothing: into the same report, or out of one
        // when the expense has none.
        return expense && target?.reportID !== expense.report?.reportID && (() => device.actions.changeTransactionsReport([expense.transactionID], target));
    },
    merge: (scene) => {
        const {device, dice, expenses} = scene;
        const {rules} = device.actions;
        const mayChange = ({action, report}: Expense) =>
            rules.canEditMoneyRequest(action) && (!report || rules.isMoneyRequestReportEligibleForMerge(report, false));
        const [first, ...rest] = expenses.filter(mayChange);
        // Partners are sought for the first changeable expense alone. If A matches neither B nor
        // C, the step is dropped even when those two match each other.
        const second = rest.find(
            (one) => one.action.actorAccountID === first?.action.actorAccountID && rules.areTransactionsEligibleForMerge(first?.transaction, one.transaction),
        );
        if (!first || !second) {
            return undefined;
        }
        // The rules decide which of the two survives as the target, not the order in which they
        // were found.
        const pair = rules.selectTargetAndSourceTransactionsForMerge(first.transaction, second.transaction);
        return () => {
            const {targetTransaction: target, sourceTransaction: source} = pair;
            const {conflictFields, mergeableData} = rules.getMergeableDataAndConflictFields(target, source, (one, other) => one.localeCompare(other));
            // Each field in conflict gets its own roll, so the result can mix values from both
            // expenses. A roll of 0 takes the source's.
            const choices = conflictFields.map((field) => {
                const giver = dice.roll(2) ? target : source;
                return rules.getMergeFieldUpdatedValues(giver, field, rules.readMergeField(giver, field));
            });
            // The choices are assigned after the mergeable data, so for a field in conflict the
            // drawn value wins.
            device.actions.mergeTransactionRequest({
                ...pair,
                mergeTransaction: Object.assign({targetTransactionID: target.transactionID}, mergeableData, ...choices),
            });
        };
    },
};
