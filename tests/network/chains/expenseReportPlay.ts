/*
 * Describes, for `runChains`, how a member works on an expense report while the approver acts on
 * the server. `prepare` makes the report with two expenses; before each write the steps look at
 * the report as the device has it and offer what fits its state. The approver's commands go out
 * without regard to that state, so some may be refused.
 */
import {CONST} from '@/CONST';
import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {TestClient} from '../../../server/testing';
import {loadEditActions, readReport} from '../money/editWays';
import {spend} from '../money/expenseActions';
import {readWorkspace} from '../money/workflowActions';
import type {TestWorld} from '../testWorld';
import type {Play, Scene, Step} from './runChains';

/**
 * The modules are required when the function is called, not when this module is imported, so the
 * caller decides when they load.
 */
export const loadExpenseReportActions = () => ({
    ...loadEditActions(),
    ...(require('@/libs/actions/Report/reportFields') as typeof import('@/libs/actions/Report/reportFields')),
});

type Actions = ReturnType<typeof loadExpenseReportActions>;

/** The report as the device shows it. */
function look({device, reportID, dice}: Scene<Actions>) {
    const report = readReport(device, reportID);
    // An expense deleted offline can still be in the store with a pending deletion, and would
    // otherwise be counted and picked again.
    const expenses = Object.values(device.app.Korund.getAll(KORUNDKEYS.COLLECTION.TRANSACTION)).filter(
        (expense) => expense.reportID === reportID && expense.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE,
    );
    const isOpen = report?.statusNum === CONST.REPORT.STATUS_NUM.OPEN;
    // The dice are rolled twice at each look, whether the step uses the results or not. The amount
    // lies between 100 and 5000, in hundreds.
    return {
        actions: device.actions,
        report,
        isOpen,
        count: expenses.length,
        transactionID: dice.pick(expenses)?.transactionID,
        amount: 100 * (1 + dice.roll(50)),
    };
}

const steps = {
    add(scene) {
        const {isOpen, amount} = look(scene);
        return isOpen ? () => spend(scene.device, scene, {amount}) : undefined;
    },
    edit(scene) {
        const {actions, transactionID, amount} = look(scene);
        return transactionID ? () => actions.updateMoneyRequestAmountAndCurrency({transactionID, amount, currency: 'USD'}) : undefined;
    },
    delete(scene) {
        // With two expenses and one deletion waiting, `count` is 1 and no further deletion is
        // offered.
        const {actions, transactionID, count} = look(scene);
        // The last one would take the report along.
        return count > 1 ? () => actions.deleteMoneyRequest({transactionID}) : undefined;
    },
    rename(scene) {
        const {actions, amount} = look(scene);
        return () => actions.updateReportName(scene.reportID, `Trip ${amount}`);
    },
    'submit or retract'(scene) {
        const {actions, report, isOpen} = look(scene);
        // `report` and `isOpen` are from the same look, so the choice fits the report that is
        // passed on.
        return () => (isOpen ? actions.submitReport(report) : actions.retractReport(report));
    },
} satisfies Record<string, Step<Actions>>;

/** A member works on a report of two expenses, which may have been submitted, while the approver does too. */
export function createExpenseReportPlay(world: TestWorld<Actions>, approver: TestClient): Play<Actions> {
    return {
        async prepare(device, dice) {
            const report = device.actions.createNewReport({accountID: device.accountID}, readWorkspace(device, world.findExpenseChat(device).policyID));
            spend(device, report, {amount: 1000});
            spend(device, report, {amount: 2500});
            // `roll(2)` gives 0 or 1, so about half of the chains begin with a submitted report.
            if (dice.roll(2)) {
                device.actions.submitReport(readReport(device, report.reportID));
            }
            await device.settle();
            return report.reportID;
        },
        steps,
        meanwhile: {
            approves: (reportID) => approver.send('ApproveMoneyRequest', {reportID, approvedReportActionID: rand64()}),
            renames: (reportID) => approver.send('SetReportName', {reportID, reportName: 'Checked'}),
            submits: (reportID) => approver.send('SubmitReport', {reportID, reportActionID: rand64()}),
            comments: (reportID) => approver.send('AddComment', {reportID, reportActionID: rand64(), reportComment: 'Receipts, please'}),
        },
    };
}
