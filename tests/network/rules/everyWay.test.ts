/*
 * Brings the same purchases into the festival workspace by typing, copying, splitting, a card and
 * other ways, and compares what the device says offline, what device and server say once
 * connected, and what judge works out from plain dollars. enter turns a purchase into an entry in
 * its own currency. A way does its online part first and gives back a function that finishes the
 * job offline and returns the expense's ID. A separate test covers a limit that counts a whole
 * day.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {PolicyCategory, TransactionViolations, ViolationName} from '@/types';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {TOMAS_CARD_ID} from '../../../server/demo/year';
import {aReceipt, moveTracked, readPolicy, workspaceOf} from '../money/createWays';
import {editAmount, loadEditActions, readExpense, readReport} from '../money/editWays';
import {changeWorkspace, findNewExpense, spend, track} from '../money/expenseActions';
import {listParts, saveRows, withAmounts} from '../money/splitWays';
import {readWorkspace} from '../money/workflowActions';
import type {TestDevice} from '../TestDevice';
import {setUpTestWorld} from '../testWorld';

// The limits of a workspace in dollars, for every way on which an expense comes there: what its owner's device says without a connection, what the server
// says, and the plain sum.

const {MAX_AGE, OVER_CATEGORY_LIMIT, OVER_LIMIT, PER_DAY_LIMIT, RECEIPT_REQUIRED} = CONST.VIOLATIONS;
const {POLICY_CATEGORIES, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;
const DAY_MS = 24 * 60 * 60 * 1000;
const PER_DOLLAR: Record<string, number> = {USD: 1, EUR: 0.86, JPY: 150};
const TRAINS = 'Travel: Trains';

type Purchase = {dollars: number; currency: string; category: string; daysAgo: number; receipt?: ReturnType<typeof aReceipt>};

/**
 * Five purchases in each of three currencies. Without a receipt, 60 breaks nothing, 90 lacks one,
 * 120 is over the general limit as well, 60 for trains is over that category's limit, and 20 is
 * too old at 40 days.
 */
const PURCHASES = Object.keys(PER_DOLLAR).flatMap((currency): Purchase[] => [
    {currency, dollars: 60, category: 'Production', daysAgo: 2},
    {currency, dollars: 90, category: 'Production', daysAgo: 2},
    {currency, dollars: 120, category: 'Production', daysAgo: 2},
    {currency, dollars: 60, category: TRAINS, daysAgo: 2},
    {currency, dollars: 20, category: 'Production', daysAgo: 40},
]);

/**
 * Amounts are in hundredths: 10_000 is 100 dollars and 7500 is 75. judge has the same figures
 * written out, so a change here has to be made there too.
 */
const RULES = {areRulesEnabled: true, maxExpenseAge: 30, maxExpenseAmount: 10_000, maxExpenseAmountNoReceipt: 7500};
const TRAIN_RULES: Partial<PolicyCategory> = {maxExpenseAmount: 5000, expenseLimitType: 'expense'};

/** What these rules say. */
function judge({dollars, category, daysAgo, receipt}: Purchase): ViolationName[] {
    // The category's limit takes the place of the general one, so trains are measured against 50
    // and not 100. The limit for receipts holds for both.
    const isTrain = category === TRAINS;
    return [
        ...(daysAgo > 30 ? [MAX_AGE] : []),
        ...(isTrain && dollars > 50 ? [OVER_CATEGORY_LIMIT] : []),
        ...(!isTrain && dollars > 100 ? [OVER_LIMIT] : []),
        ...(dollars > 75 && !receipt ? [RECEIPT_REQUIRED] : []),
    ];
}

type Device = TestDevice<ReturnType<typeof loadEditActions>>;
const world = setUpTestWorld(loadEditActions);

/**
 * Goes on counting across the tests, so merchant names stay unique and the card way can find its
 * charge by the name.
 */
let made = 0;

/** As somebody types it in. No two look like the same one. */
function enter({dollars, currency, daysAgo, ...entered}: Purchase, times = 1) {
    // Rounded to whole units before it is put in hundredths: 60 dollars are 51.6 euros, so 52, so
    // 5200. times comes last, so that half of a doubled amount is exactly the single one.
    const amount = Math.round(dollars * (PER_DOLLAR[currency] ?? 0)) * 100 * times;
    const created = new Date(Date.now() - daysAgo * DAY_MS).toISOString().slice(0, 10);
    return {...entered, amount, currency, created, merchant: `Shop ${1000 + made++}`};
}

const claim = (device: Device, entered: Partial<ReturnType<typeof enter>>) => spend(device, world.findExpenseChat(device, FESTIVAL_ID), entered);

/** What takes a connection comes first. The rest is given back, and says in the end which expense there is. */
type Way = (device: Device, purchase: Purchase) => Promise<() => string> | (() => string);

const WAYS: Record<string, Way> = {
    // Done wholly offline. The way with a receipt is the same, since the test puts the receipt
    // into the purchase.
    typed: (device, purchase) => () => claim(device, enter(purchase)).transactionID,
    'typed, with a receipt': (device, purchase) => () => claim(device, enter(purchase)).transactionID,
    scanned: (device, purchase) => {
        const {amount, currency, ...entered} = enter(purchase);
        // Sent without amount and merchant, as for a receipt yet to be read. The amount is typed
        // in offline afterwards.
        const scanned = claim(device, {...entered, currency, amount: 0, merchant: ''});
        return () => {
            editAmount(device, scanned, amount, currency);
            return scanned.transactionID;
        };
    },
    tracked: (device, purchase) => {
        const tracked = track(device, enter(purchase));
        return () => {
            moveTracked(device, tracked, CONST.IOU.ACTION.SUBMIT, workspaceOf(world, device, FESTIVAL_ID), enter(purchase));
            return tracked.transactionID;
        };
    },
    copied: (device, purchase) => {
        const first = claim(device, enter(purchase));
        const report = world.findExpenseChat(device, FESTIVAL_ID);
        const copy = () =>
            device.actions.duplicateExpenseTransaction(
                readExpense(device, first),
                '',
                '',
                false,
                undefined,
                readPolicy(device, FESTIVAL_ID),
                undefined,
                report,
            );
        return () => findNewExpense(device, copy).transactionID;
    },
    split: (device, purchase) => {
        // Twice the amount, so that two equal rows are each worth the purchase: 60 dollars are
        // claimed as 12000 and split into 6000 and 6000. The first part is the one judged.
        const {transactionID} = claim(device, enter(purchase, 2));
        return () => {
            const {amount} = enter(purchase);
            saveRows(device, transactionID, withAmounts(amount, amount));
            return listParts(device, transactionID)[0]?.transactionID ?? '';
        };
    },
    merged: (device, purchase) => {
        // The target costs 5 dollars, below each limit, so a violation of an amount found on it
        // afterwards must come from what it took over from the source.
        const [target, source] = [claim(device, enter({...purchase, dollars: 5})), claim(device, enter(purchase))];
        return () => {
            const [targetTransaction, sourceTransaction] = [readExpense(device, target), readExpense(device, source)];
            const {amount, currency, merchant} = sourceTransaction;
            // The sign is turned round, because the stored transaction holds the amount with the
            // opposite one.
            const mergeTransaction = {targetTransactionID: target.transactionID, reportID: target.reportID, amount: -amount, currency, merchant};
            device.actions.mergeTransactionRequest({mergeTransaction, targetTransaction, sourceTransaction});
            return target.transactionID;
        };
    },
    'moved from another workspace': (device, purchase) => {
        // The expense of 1 dollar is there to give the festival workspace a report into which the
        // other one can move.
        const [there, {reportID}] = [spend(device, world.findExpenseChat(device), enter(purchase)), claim(device, enter({...purchase, dollars: 1}))];
        return () => {
            device.actions.changeTransactionsReport([there.transactionID], readReport(device, reportID));
            return there.transactionID;
        };
    },
    'paid by card': async (device, purchase) => {
        // The charge is sent without a category, so the limit for trains can't count until the
        // offline step sets it.
        const {amount, created, currency, merchant} = enter(purchase);
        const sent = {cardID: TOMAS_CARD_ID, amount, created, currency, merchant};
        await world.order({do: 'happenOutside', system: 'cardIssuer', event: 'charge', sent});
        const {store} = world.server.services;
        const transactionID = store.listTransactionsOfOwnerNaming(device.accountID, merchant)[0] ?? '';
        return () => {
            device.actions.updateMoneyRequestCategory({transactionID, category: purchase.category});
            return transactionID;
        };
    },
};

/**
 * Other kinds of violation are left out and the names sorted, so lists compare whatever order they
 * were found in.
 */
function listLimits(violations: TransactionViolations = []): string[] {
    const limits: readonly string[] = [MAX_AGE, OVER_CATEGORY_LIMIT, OVER_LIMIT, PER_DAY_LIMIT, RECEIPT_REQUIRED];
    return violations.flatMap(({name}) => (limits.includes(name) ? name : [])).sort();
}
const readLimits = ({app}: Device, transactionID: string) => listLimits(app.Korund.get(memberKey(TRANSACTION_VIOLATIONS, transactionID)));

async function signIn(trainRules = TRAIN_RULES): Promise<Device> {
    const tomas = await world.signIn('tomas');
    await changeWorkspace(world, [tomas], RULES, FESTIVAL_ID);
    const {store} = world.server.services;
    const key = memberKey(POLICY_CATEGORIES, FESTIVAL_ID);
    // Set on the server and merged on the device, so both judge by the same limit.
    store.set(key, {...store.get(key), [TRAINS]: {name: TRAINS, enabled: true, ...trainRules}});
    await tomas.app.Korund.merge(key, {[TRAINS]: trainRules});
    return tomas;
}

test.each(Object.entries(WAYS))('%s', async (name, go) => {
    const tomas = await signIn();
    const hasReceipt = name === 'typed, with a receipt' || name === 'scanned';
    const purchases = PURCHASES.map((purchase) => (hasReceipt ? {...purchase, receipt: aReceipt()} : purchase));
    const arrivals: Array<() => string> = [];
    for (const purchase of purchases) {
        arrivals.push(await go(tomas, purchase));
    }
    await world.settle();
    // Receipts have been read by then.
    await world.order({do: 'moveClock', milliseconds: 5000});
    await world.settle();

    await tomas.goOffline();
    // The expenses are finished offline before the first is read, and the reading follows with no
    // wait, so the device must have judged them by then.
    const ids = arrivals.map((arrive) => arrive());
    const offline = ids.map((id) => readLimits(tomas, id));
    await tomas.goOnline();
    await world.settle();
    const {store} = world.server.services;
    const rows = purchases.map((purchase, index) => {
        const id = ids[index] ?? '';
        const server = listLimits(store.get(memberKey(TRANSACTION_VIOLATIONS, id)));
        return {...purchase, offline: offline[index], device: readLimits(tomas, id), server};
    });
    expect(rows).toEqual(
        purchases.map((purchase) => {
            // A copy is dated today.
            const sum = judge(name === 'copied' ? {...purchase, daysAgo: 0} : purchase).sort();
            // Without a connection nobody knows what euros are worth.
            return {...purchase, offline: purchase.currency === 'USD' ? sum : expect.anything(), device: sum, server: sum};
        }),
    );
});

test('a limit for the day counts all that somebody has spent on the category, on whichever report', async () => {
    const tomas = await signIn({maxExpenseAmount: 5000, expenseLimitType: 'daily'});
    // Each ride is about 30 dollars and under the limit of 50, while the two together are about 60
    // and over it.
    const ride = {dollars: 30, category: TRAINS, daysAgo: 2};
    const first = claim(tomas, enter({...ride, currency: 'EUR'}));
    await world.settle();
    expect(readLimits(tomas, first.transactionID)).toEqual([]);

    const another = tomas.actions.createNewReport({accountID: tomas.accountID}, readWorkspace(tomas, FESTIVAL_ID));
    const second = spend(tomas, another, enter({...ride, currency: 'JPY'}));
    await world.settle();
    const readBoth = () => [first, second].map(({transactionID}) => readLimits(tomas, transactionID));
    expect(readBoth()).toEqual([[PER_DAY_LIMIT], [PER_DAY_LIMIT]]);

    // Moved to the day before, the second ride leaves about 30 on each day, so the mark must go
    // from both rides and not just from the changed one.
    tomas.actions.updateMoneyRequestDate({transactionID: second.transactionID, value: enter({...ride, currency: 'JPY', daysAgo: 3}).created});
    await world.settle();
    expect(readBoth()).toEqual([[], []]);
});
