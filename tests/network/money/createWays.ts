/*
 * Makes the expenses that the plain helpers for spending and tracking don't cover: tracked ones
 * that move on, per diems, invoices, payments and trips. The finders turn a short name or a
 * workspace into the participant, chat or policy that an action takes. The two functions that
 * prepare do their set-up at once and return a closure for the one action, so that a caller can
 * look at the records in between. Moving, paying and driving act as soon as they are called.
 */
import {type Command, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {EnteredExpense} from '@/libs/actions/IOU';
import type {Report, TransactionParticipant, ValueOf} from '@/types';
import type {TestWorld} from '../testWorld';
import {changeWorkspace, LUNCH, type loadMoneyActions, type MadeExpense, type MoneyDevice} from './expenseActions';

// The other ways to a new expense, as the tables of confirmations and of refusals both go them.

export type MoneyWorld = TestWorld<ReturnType<typeof loadMoneyActions>>;

export const STRANGER = {login: 'nadia@example.com'};

/**
 * Each call makes a new File and asks for a new object URL. The source is set on the File itself,
 * as Object.assign returns its first argument.
 */
export function aReceipt(name = 'receipt.pdf') {
    const file = new File(['%PDF-1.4'], name, {type: 'application/pdf'});
    return Object.assign(file, {source: URL.createObjectURL(file)});
}

export function personOf(world: MoneyWorld, name: string): {accountID: number} {
    return {accountID: world.server.services.accounts.ensure(`${name}@example.com`).accountID};
}

/**
 * Participants are keyed by account ID. A chat that has a chatType or a parent report is passed
 * over even if the person takes part in it.
 */
export function chatWith(world: MoneyWorld, device: MoneyDevice, name: string): Report {
    const {accountID} = personOf(world, name);
    return world.findReport(
        device,
        ({type, chatType, parentReportID, participants}) => type === 'chat' && !chatType && !parentReportID && !!participants?.[accountID],
    );
}

/**
 * The chat is named by its report ID, and accountID 0 stands for no person.
 */
export function workspaceOf(world: MoneyWorld, device: MoneyDevice, workspaceID?: string): TransactionParticipant {
    return {accountID: 0, isPolicyExpenseChat: true, reportID: world.findExpenseChat(device, workspaceID).reportID};
}

export function readPolicy({app}: MoneyDevice, policyID: string | undefined) {
    return app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID ?? ''));
}

/** Submits, categorises or shares what was tracked. */
export function moveTracked(
    device: MoneyDevice,
    {action: linkedTrackedExpenseReportAction}: MadeExpense,
    action: ValueOf<typeof CONST.IOU.ACTION>,
    participant: TransactionParticipant,
    fields: Partial<EnteredExpense> = {},
): void {
    // The fields win over LUNCH, and the link to the tracked action comes last, so that no field
    // can replace it.
    const options = {action, participantParams: {participant}, transactionParams: {...LUNCH, ...fields, linkedTrackedExpenseReportAction}};
    if (action === CONST.IOU.ACTION.SUBMIT) {
        device.actions.requestMoney({...options, shouldHandleNavigation: false});
    } else {
        device.actions.trackExpense({...options, accountantParams: {accountant: STRANGER}, shouldHandleNavigation: false});
    }
}

/** Two full days at 85.00 and three meals at 12.50. */
/** Two full days and three half ones at the only destination of the demo's workspace. */
export function preparePerDiem(world: MoneyWorld, device: MoneyDevice) {
    const participant = workspaceOf(world, device);
    const policy = readPolicy(device, world.findExpenseChat(device).policyID);
    const unit = Object.values(policy?.customUnits ?? {}).find(({name}) => name === CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL);
    const [destination] = Object.values(unit?.rates ?? {});
    // The first two sub-rates get the quantities 2 and 3 (index + 2). A third would be left out.
    const customUnit = {
        customUnitID: unit?.customUnitID,
        customUnitRateID: destination?.customUnitRateID,
        subRates: destination?.subRates?.slice(0, 2).map((line, index) => ({...line, quantity: index + 2})),
        attributes: {dates: {start: '2026-01-05 08:00:00', end: '2026-01-07 18:00:00'}},
    };
    return () =>
        device.actions.submitPerDiemExpense({
            participantParams: {participant},
            policyParams: {policy},
            transactionParams: {currency: 'USD', created: '2026-01-07', category: 'Travel', customUnit},
        });
}

export async function prepareInvoice(world: MoneyWorld, device: MoneyDevice, receiver: TransactionParticipant) {
    // Has to come first, since the ID that it returns names the sender below.
    const policyID = await changeWorkspace(world, [device], {areInvoicesEnabled: true});
    const draft = {transactionID: CONST.IOU.OPTIMISTIC_TRANSACTION_ID, amount: 90_000, currency: 'USD', created: '2026-01-15', merchant: 'Logo'};
    const transaction = {...draft, comment: {comment: ' *Two* drafts '}, participants: [receiver, {policyID, isSender: true}]};
    return () => device.actions.sendInvoice({transaction, companyName: 'Larkspur'});
}

export function pay(device: MoneyDevice, command: Command, recipient: TransactionParticipant): void {
    // Everything but SEND_MONEY_ELSEWHERE goes by the wallet, whatever the command is. The
    // function is called without its object, so neither may rely on this.
    const send = command === WRITE_COMMANDS.SEND_MONEY_ELSEWHERE ? device.actions.sendMoneyElsewhere : device.actions.sendMoneyWithWallet;
    send(undefined, undefined, 2000, 'EUR', 'For the cake', device.accountID, recipient, '2026-01-15', 'Bakery');
}

/**
 * The zero and the pending merchant replace those of LUNCH, and the fields can replace them in
 * turn.
 */
export function drive(device: MoneyDevice, participant: TransactionParticipant, fields: Partial<EnteredExpense>): void {
    device.actions.createDistanceRequest({participants: [participant], transactionParams: {...LUNCH, amount: 0, merchant: 'Pending...', ...fields}});
}
