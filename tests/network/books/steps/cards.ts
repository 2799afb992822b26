/*
 * Gives each device's owner a card and lets shops charge it, while keeping a list of the charges
 * to compare the books with. Cards are issued first; the step then finds an active one in the
 * server's store, orders a charge from outside and notes what came of it. The list belongs to the
 * server's store, so each world has its own.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isCardActive, isLedgerraCard, listCards} from '@/libs/model/CardUtils/facts/cards';
import type {Card, ValueOf} from '@/types';
import {WORKSPACE_ID} from '../../../../server/demo/studio';
import {issueCard} from '../../../../server/records/cards/ledgerraCards';
import type {RecordStore} from '../../../../server/records/RecordStore';
import {anAmount, type Device, type Step, type World} from '../scene';

const {LIMIT_TYPES, STATE} = CONST.LEDGERRA_CARD;

/**
 * A picture of the moment of the charge: later changes to the expense don't touch the amount, and
 * unapprovedAfter is the card's unapproved sum right after it.
 */
export type Charge = {card: Card; transactionID: string; amount: number; created: string; unapprovedAfter: number};

/** What shops have charged, whatever has become of the expenses since. */
const charges = new WeakMap<RecordStore, Charge[]>();

export function listCharges({server: {services}}: World): Charge[] {
    // The caller gets the stored list itself and not a copy, so that a push into it is kept.
    const known = charges.get(services.store) ?? [];
    charges.set(services.store, known);
    return known;
}

/** The studio gives each of them a card with another kind of limit. */
export async function issueCards({server: {services}}: World, devices: Device[]): Promise<void> {
    const {later, secrets, store} = services;
    // Dealt out by position, so this serves up to three devices.
    const limits: Array<ValueOf<typeof LIMIT_TYPES>> = [LIMIT_TYPES.SMART, LIMIT_TYPES.MONTHLY, LIMIT_TYPES.FIXED];
    await new Promise<void>((resolve) => {
        // The promise resolves only when this work is run. So cards have to be issued before a
        // Bookkeeping holds back what is put off.
        later(0, (recordsOf, now) => {
            for (const [index, {accountID: holderID}] of devices.entries()) {
                const nameValuePairs = {cardTitle: 'Studio', limitType: limits[index], unapprovedExpenseLimit: 20_000, isVirtual: true};
                const fundID = store.getPolicy(WORKSPACE_ID)?.workspaceAccountID ?? 0;
                issueCard(recordsOf(holderID), secrets, {policyID: WORKSPACE_ID, fundID, holderID, state: STATE.OPEN, nameValuePairs}, now);
            }
            resolve();
        });
    });
}

/**
 * An expense that was split is left out and its parts are counted, or the same money would appear
 * twice.
 */
export const listPaidWith = (store: RecordStore, {accountID = 0, cardID}: Card) =>
    store
        .listTransactionsOfOwner(accountID)
        .flatMap((transactionID) => store.getTransaction(transactionID) ?? [])
        .filter((expense) => expense.cardID === cardID && expense.reportID !== CONST.REPORT.SPLIT_REPORT_ID);

export const cardSteps: Record<string, Step> = {
    'pay with a card': ({world, device, dice}) => {
        const {store} = world.server.services;
        // Read from the server, because the device may be offline and not know its card's present
        // state.
        const held = listCards(store.getOwn(device.accountID, KORUNDKEYS.CARD_LIST));
        const card = held.find((one) => isLedgerraCard(one) && isCardActive(one) && one.nameValuePairs?.cardTitle === 'Studio');
        const amount = anAmount(dice);
        const isBooked = dice.roll(2) === 0;
        const happen = (event: string, sent: Record<string, unknown>) => world.order({do: 'happenOutside', system: 'cardIssuer', event, sent});
        return (
            card &&
            (async () => {
                // The order doesn't say which expense it made, so the new one is found by
                // comparing with those before.
                const before = new Set(listPaidWith(store, card).map(({transactionID}) => transactionID));
                // A declined charge is a normal outcome here and becomes false instead of ending
                // the run.
                const isPaid = await happen('charge', {cardID: card.cardID, amount, merchant: 'Paper Mill'}).then(
                    () => true,
                    () => false,
                );
                const paid = listPaidWith(store, card).find(({transactionID}) => !before.has(transactionID));
                if (isPaid && paid) {
                    // Read again after the charge but before the booking, since the card found
                    // above still has the old sum.
                    const {unapprovedSpend = 0} = store.getOwn(device.accountID, KORUNDKEYS.CARD_LIST)?.[card.cardID] ?? {};
                    const {transactionID, created} = paid;
                    listCharges(world).push({card, transactionID, amount, created, unapprovedAfter: unapprovedSpend});
                    await (isBooked && happen('book', {transactionID}));
                }
            })
        );
    },
};
