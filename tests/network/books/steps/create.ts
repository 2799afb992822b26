/*
 * Offers the ways in which an expense comes into being: claims, tracked expenses, drives, per
 * diems, requests to a colleague and money sent. Most steps are always available and draw their
 * amounts and look up their chat when the returned function runs. Adding to a report and handing
 * in a tracked expense first search the scene and return something falsy without a match, and
 * sending money depends on a roll.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {canLeavePersonalSpace} from '@/libs/model/TransactionUtils/facts/states';
import {FESTIVAL_ID} from '../../../../server/demo/festival';
import {aReceipt, drive, moveTracked, pay, preparePerDiem, workspaceOf} from '../../money/createWays';
import {spend, track} from '../../money/expenseActions';
import {anAmount, type Scene, type Step} from '../scene';

/** Now and then a refund, a foreign currency, one that breaks a rule, or one that is not paid back. */
function anEntry({dice}: Scene, mayBeRefund = true) {
    // The last place is filled with {} when refunds are ruled out, so the list keeps four entries
    // and the odds of the other three stay the same.
    const oddities = [{currency: 'EUR'}, {category: ''}, {reimbursable: false}, mayBeRefund ? {amount: -anAmount(dice)} : {}];
    // The roll is out of twice the list's length, here 8. A 1 gives an empty category, while 4 or
    // more hits no entry, and spreading undefined adds nothing. The oddity is spread last so that
    // a refund replaces the plain amount.
    return {amount: anAmount(dice), ...oddities[dice.roll(oddities.length * 2)]};
}

const aColleague = ({dice, others}: Scene) => ({accountID: dice.pick(others)?.accountID});

export const createSteps: Record<string, Step> = {
    claim: (scene) => () => spend(scene.device, scene.world.findExpenseChat(scene.device), anEntry(scene)),
    'claim in the second workspace': (scene) => () => spend(scene.device, scene.world.findExpenseChat(scene.device, FESTIVAL_ID), anEntry(scene)),
    'claim the usual lunch': (scene) => () => spend(scene.device, scene.world.findExpenseChat(scene.device)),
    'claim a receipt': (scene) => () => spend(scene.device, scene.world.findExpenseChat(scene.device), {amount: 0, merchant: '', receipt: aReceipt()}),
    'add to a report': (scene) => {
        // A report whose chat could not be created is passed over, even if the rules would let it
        // take expenses.
        const report = scene.reports.find((one) => one.policyID && scene.device.actions.rules.canAddTransaction(one) && !one.errorFields?.createChat);
        return report && (() => spend(scene.device, report, anEntry(scene)));
    },
    'ask a colleague': (scene) => () => {
        // Drawn without refunds. The day and merchant are fixed, and a EUR from the entry replaces
        // the USD below, which stands before the spread.
        const transactionParams = {...anEntry(scene, false), created: '2026-01-15', merchant: 'Tickets'};
        scene.device.actions.requestMoney({
            participantParams: {participant: aColleague(scene)},
            transactionParams: {currency: 'USD', ...transactionParams},
            shouldHandleNavigation: false,
        });
    },
    track: (scene) => () => track(scene.device, anEntry(scene)),
    drive:
        ({world, device, dice}) =>
        () =>
            drive(device, workspaceOf(world, device), {distance: anAmount(dice) / 100}),
    'drive in the second workspace':
        ({world, device, dice}) =>
        () =>
            drive(device, workspaceOf(world, device, FESTIVAL_ID), {distance: anAmount(dice) / 100}),
    'claim a per diem':
        ({world, device}) =>
        () =>
            preparePerDiem(world, device)(),
    'send money': (scene) => scene.dice.roll(3) === 0 && (() => pay(scene.device, WRITE_COMMANDS.SEND_MONEY_ELSEWHERE, aColleague(scene))),
    'hand in what was tracked': (scene) => {
        const {world, device, dice, expenses} = scene;
        // Takes an expense without a report or errors that neither stems from another transaction
        // nor carries a custom unit.
        const tracked = expenses.find(
            ({report, transaction}) =>
                !report &&
                canLeavePersonalSpace(transaction) &&
                !transaction.errors &&
                !transaction.comment?.originalTransactionID &&
                !transaction.comment?.customUnit?.customUnitID,
        );
        // Drawn before it is known whether anything was found, so the dice are used either way. A
        // roll of 0 chooses the colleague.
        const participant = dice.roll(2) ? workspaceOf(world, device) : aColleague(scene);
        return tracked && (() => moveTracked(device, {...tracked, reportID: ''}, CONST.IOU.ACTION.SUBMIT, participant, {amount: anAmount(dice)}));
    },
};
