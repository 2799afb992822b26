import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type MergeInput, memberKey} from '@/korund';
import {mergeValues} from '@/korund/merge';
import type {EnteredExpense} from '@/libs/actions/IOU';
import type {Policy, Report, ReportAction, Transaction} from '@/types';
import type {TestDevice} from '../TestDevice';
import type {TestWorld} from '../testWorld';

// What a person does with expenses, for tests on real devices.

const {POLICY, REPORT, REPORT_ACTIONS, TRANSACTION} = KORUNDKEYS.COLLECTION;

export const loadMoneyActions = () => require('@/libs/actions/IOU') as typeof import('@/libs/actions/IOU');

export type MoneyDevice = TestDevice<ReturnType<typeof loadMoneyActions>>;

export const LUNCH: EnteredExpense = {amount: 1250, currency: 'USD', created: '2026-01-15', merchant: 'Noodle Bar', category: 'Meals and Entertainment'};

export type MadeExpense = {transactionID: string; transaction: Transaction; reportID: string; action: ReportAction; threadID: string};

/** The expense that an action makes. */
export function findNewExpense(device: TestDevice, act: () => unknown): MadeExpense {
    const {Korund} = device.app;
    const before = new Set(Object.keys(Korund.getAll(TRANSACTION)));
    act();
    const transaction = Object.entries(Korund.getAll(TRANSACTION)).find(([key]) => !before.has(key))?.[1];
    const action = Object.values(Korund.getAll(REPORT))
        .flatMap((report) => Object.values((report && Korund.get(memberKey(REPORT_ACTIONS, report.reportID))) ?? {}))
        .find(
            ({originalMessage}) =>
                typeof originalMessage === 'object' && 'IOUTransactionID' in originalMessage && originalMessage.IOUTransactionID === transaction?.transactionID,
        );
    if (!transaction || !action) {
        throw new Error('No expense was made.');
    }
    return {transactionID: transaction.transactionID, transaction, reportID: transaction.reportID ?? '', action, threadID: action.childReportID ?? ''};
}

/** Hands an expense in: in a workspace chat, in the chat with a person, or on a report. */
export function spend(device: MoneyDevice, place: Pick<Report, 'reportID'>, fields: Partial<EnteredExpense> = {}): MadeExpense {
    const report = device.app.Korund.get(memberKey(REPORT, place.reportID));
    const [participant = {}] = device.actions.getMoneyRequestParticipantsFromReport(report, device.accountID);
    return findNewExpense(device, () =>
        device.actions.requestMoney({report, participantParams: {participant}, transactionParams: {...LUNCH, ...fields}, shouldHandleNavigation: false}),
    );
}

/** Keeps an expense in the chat with oneself. */
export function track(device: MoneyDevice, fields: Partial<EnteredExpense> = {}): MadeExpense {
    return findNewExpense(device, () =>
        device.actions.trackExpense({participantParams: {participant: {}}, transactionParams: {...LUNCH, ...fields}, shouldHandleNavigation: false}),
    );
}

/** Changes settings of the device's workspace for which there is no action yet, on the server and on these devices. */
export async function changeWorkspace<Actions>(
    world: TestWorld<Actions>,
    devices: TestDevice<Actions>[],
    change: MergeInput<Policy>,
    workspaceID?: string,
): Promise<string> {
    const [first] = devices;
    const policyID = (first && world.findExpenseChat(first, workspaceID).policyID) ?? '';
    const {store} = world.server.services;
    const key = memberKey(POLICY, policyID);
    // Merging a change of a workspace gives a workspace.
    store.set(key, mergeValues(store.get(key), change) as Policy);
    await Promise.all(devices.map(({app}) => app.Korund.merge(key, change)));
    return policyID;
}
