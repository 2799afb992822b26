import {type CommandParameters, WRITE_COMMANDS, type WriteCommand} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, type MergeInput, memberKey, mergeUpdate, setUpdate} from '@/korund';
import type {Report, Transaction} from '@/types';
import type {TestClient} from '../../../server/testing';
import type {TestWorld} from '../testWorld';
import type {Play, Scene, Step} from './runChains';

// These steps say their changes themselves. As the app gets an action for one, the step becomes a call of that action.

const {COLLECTION} = KORUNDKEYS;
const {STATE_NUM, STATUS_NUM, ACTIONS} = CONST.REPORT;
const PENDING = CONST.RED_BRICK_ROAD_PENDING_ACTION;

const reportKey = (reportID: string) => memberKey(COLLECTION.REPORT, reportID);
const expenseKey = (transactionID: string) => memberKey(COLLECTION.TRANSACTION, transactionID);
const actionsKey = (reportID: string) => memberKey(COLLECTION.REPORT_ACTIONS, reportID);

const anExpense = (chatReportID: string | undefined, iouReportID: string, amount: number) => ({
    transactionID: rand64(),
    reportActionID: rand64(),
    chatReportID,
    iouReportID,
    amount,
    currency: 'USD',
    created: '2026-12-01',
    merchant: 'Paper & Co',
    category: 'Office Supplies',
});

/** The report as the device shows it, and the means to change it. */
function look({device, reportID, dice}: Scene<unknown>) {
    const {Korund, api, buildFailureUpdates} = device.app;
    const report: Report = Korund.get(reportKey(reportID)) ?? {reportID};
    const expenses = Object.values(Korund.getAll(COLLECTION.TRANSACTION)).filter((expense) => expense.reportID === reportID);
    const send = <Name extends WriteCommand>(
        command: Name,
        parameters: CommandParameters[Name],
        ofReport: MergeInput<Report>,
        others: KorundUpdate[] = [],
        settled: KorundUpdate[] = [],
    ) => {
        const optimisticData = [mergeUpdate(reportKey(reportID), {...ofReport, pendingFields: {total: PENDING.UPDATE}}), ...others];
        api.write(command, parameters, {
            optimisticData,
            successData: [mergeUpdate(reportKey(reportID), {pendingFields: {total: null}}), ...settled],
            failureData: [...buildFailureUpdates(optimisticData), mergeUpdate(reportKey(reportID), {errors: {[rand64()]: command}})],
        });
    };
    const expense: Transaction | undefined = dice.pick(expenses);
    return {
        report,
        total: report.total ?? 0,
        count: expenses.length,
        expense,
        isOpen: report.statusNum === STATUS_NUM.OPEN,
        amount: 100 * (1 + dice.roll(50)),
        send,
    };
}

const steps = {
    add(scene) {
        const {report, total, count, isOpen, amount, send} = look(scene);
        const parameters = anExpense(report.chatReportID, report.reportID, amount);
        const {transactionID, reportActionID, currency, created, merchant} = parameters;
        const act = () =>
            send(
                WRITE_COMMANDS.REQUEST_MONEY,
                parameters,
                {total: total - amount, transactionCount: count + 1},
                [
                    setUpdate(expenseKey(transactionID), {transactionID, reportID: report.reportID, amount: -amount, currency, created, merchant}),
                    mergeUpdate(actionsKey(report.reportID), {[reportActionID]: {reportActionID, actionName: ACTIONS.TYPE.IOU, pendingAction: PENDING.ADD}}),
                ],
                [mergeUpdate(actionsKey(report.reportID), {[reportActionID]: {pendingAction: null}})],
            );
        return isOpen ? act : undefined;
    },
    edit(scene) {
        const {total, expense, isOpen, amount, send} = look(scene);
        if (!expense || !isOpen) {
            return undefined;
        }
        const {transactionID} = expense;
        return () =>
            send(
                WRITE_COMMANDS.UPDATE_MONEY_REQUEST_AMOUNT_AND_CURRENCY,
                {transactionID, amount, currency: 'USD'},
                {total: total - Number(expense.modifiedAmount || expense.amount) - amount},
                [mergeUpdate(expenseKey(transactionID), {modifiedAmount: -amount})],
            );
    },
    delete(scene) {
        const {total, count, expense, isOpen, send} = look(scene);
        if (!expense || !isOpen) {
            return undefined;
        }
        const {transactionID} = expense;
        return () =>
            send(
                WRITE_COMMANDS.DELETE_MONEY_REQUEST,
                {transactionID, reportActionID: rand64()},
                {total: total - Number(expense.modifiedAmount || expense.amount), transactionCount: count - 1},
                [setUpdate(expenseKey(transactionID), null)],
            );
    },
    rename(scene) {
        const {report, amount, send} = look(scene);
        const reportName = `Trip ${amount}`;
        return () => send(WRITE_COMMANDS.SET_REPORT_NAME, {reportID: report.reportID, reportName}, {reportName});
    },
    submit(scene) {
        const {report, count, isOpen, send} = look(scene);
        const state = {stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED};
        return isOpen && count ? () => send(WRITE_COMMANDS.SUBMIT_REPORT, {reportID: report.reportID, reportActionID: rand64()}, state) : undefined;
    },
    retract(scene) {
        const {report, isOpen, send} = look(scene);
        const state = {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN};
        return isOpen ? undefined : () => send(WRITE_COMMANDS.RETRACT_REPORT, {reportID: report.reportID, reportActionID: rand64()}, state);
    },
} satisfies Record<string, Step<unknown>>;

/** A member works on a report of two expenses, which may have been submitted, while the approver does too. */
export function createExpenseReportPlay(world: TestWorld<unknown>, approver: TestClient): Play<unknown> {
    return {
        async prepare(device, dice) {
            const {api} = device.app;
            const {reportID: chatReportID, policyID = ''} = world.findExpenseChat(device);
            const reportID = rand64();
            api.write(WRITE_COMMANDS.CREATE_APP_REPORT, {
                reportName: 'Trip',
                type: CONST.REPORT.TYPE.EXPENSE,
                policyID,
                reportID,
                reportActionID: rand64(),
                reportPreviewReportActionID: rand64(),
            });
            api.write(WRITE_COMMANDS.REQUEST_MONEY, anExpense(chatReportID, reportID, 1000));
            api.write(WRITE_COMMANDS.REQUEST_MONEY, anExpense(chatReportID, reportID, 2500));
            if (dice.roll(2)) {
                api.write(WRITE_COMMANDS.SUBMIT_REPORT, {reportID, reportActionID: rand64()});
            }
            await device.settle();
            return reportID;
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
