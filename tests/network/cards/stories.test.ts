/*
 * Tells fixed stories about cards, each on a Till of its own that is opened before the test and
 * closed after it. The first group follows a company card from person to person and checks who
 * gets which expense. The next tests follow the money to the company's bank account and the
 * expenses to their reports. The last group tries payments against a limit of 10000, which is
 * $100, and checks which are accepted and what is left. Time moves only where a test calls pass or
 * passToMonthsEnd, so days and months can be counted from the code.
 */
import {CONST} from '@/CONST';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils/facts/queryJSON';
import {searchAll} from '../../../server/search/testing/searchAll';
import {getSettlementKey} from '../../../server/search/withdrawals';
import {DAY_MS, type Payment, type Person, Till} from './till';

const {FIXED, MONTHLY, SMART} = CONST.LEDGERRA_CARD.LIMIT_TYPES;
const NEW_CARD = '411111XXXXXX7788';
const HOUR_MS = 60 * 60 * 1000;

let till: Till;

beforeEach(async () => {
    till = await Till.open();
});
afterEach(() => till.close());

describe('whoever had a company card when something was paid has the expense, and nobody else', () => {
    let known: Set<string>;
    beforeEach(() => {
        // Runs after the outer beforeEach, so the till is open. Expenses that exist by now are
        // remembered, and listNew shows only what a test adds.
        known = new Set(PEOPLE.flatMap((name) => till.listExpenses(name)).map(({transactionID}) => transactionID));
    });

    const PEOPLE = ['priya', 'tomas'] as const;
    // What the bank already knows of this card when it is assigned from 30 days ago. The names are
    // in sorted order, as listNew returns them.
    const HISTORY = ['Harbour Taxi 2350', 'Juniper Hotel 18400', 'Ledger & Quill 3290'];

    // Amounts are turned positive, so a stored -700 at the ferry reads 'Ferry 700'.
    const listNew = (name: Person) =>
        till
            .listExpenses(name)
            .filter(({transactionID}) => !known.has(transactionID))
            .map(({amount, merchant}) => `${merchant} ${-amount}`)
            .sort();
    const assign = (name: Person, daysAgo: number) => till.assign(name, NEW_CARD, till.toDay(daysAgo));
    const unassign = (cardID: number) => till.expectDone('maya', 'UnassignCompanyCard', {cardID});
    // Takes a number of days before the till's present day; more can override any of the defaults,
    // such as the charge's ID.
    const pay = (cardID: number, merchant: string, daysAgo: number, more: Partial<Payment> = {}) =>
        till.pay(cardID, {merchant, amount: 700, created: till.toDay(daysAgo), ...more});

    test('given back to the same person, and then to somebody else', async () => {
        await unassign(await assign('priya', 30));
        // Assigning the card again brings the same history from the bank, and it must not appear a
        // second time, nor go to the next holder.
        await unassign(await assign('priya', 30));
        await assign('tomas', 30);
        expect([listNew('priya'), listNew('tomas')]).toEqual([HISTORY, []]);
    });

    test('what the bank tells late, and twice', async () => {
        // Count days from this assignment: Priya gives the card back on day 3, and the bank's late
        // news comes on day 7.
        const former = await assign('priya', 30);
        await till.pass(3 * DAY_MS);
        await unassign(former);
        await till.pass(4 * DAY_MS);
        // Nobody has it on these days.
        await pay(former, 'Ferry', 1);
        await pay(former, 'Bakery', 3);
        // Starts on day 5. Ferry, paid on day 6, therefore goes to Tomas although it was told
        // before he had the card, while Bakery, from day 4, belongs to nobody and is in neither
        // list.
        const current = await assign('tomas', 2);
        // Day 1 was Priya's. The same charge arrives under both card numbers, and the shared
        // chargeID must keep it to one expense.
        await pay(former, 'Museum', 6, {chargeID: '1'});
        await pay(current, 'Museum', 6, {chargeID: '1'});
        // Told under the number Tomas has, but paid on day 2, so it is Priya's. The day of the
        // payment decides, not the number it came in under.
        await pay(current, 'Cinema', 5);
        await pay(current, 'Market', 0);
        expect([listNew('priya'), listNew('tomas')]).toEqual([
            ['Cinema 700', ...HISTORY, 'Museum 700'].sort(),
            ['Ferry 700', 'Harbour Taxi 2350', 'Market 700'],
        ]);
    });

    test('by people who have left', async () => {
        const cardID = await assign('priya', 30);
        // Leaving the workspace does not take the card away, so the payment below still has to
        // become her expense.
        await till.expectDone('priya', 'LeavePolicy', {policyID: till.policyID, email: 'priya@example.com'});
        await pay(cardID, 'Last supper', 0);
        expect(listNew('priya')).toEqual([...HISTORY, 'Last supper 700'].sort());
    });
});

test.each([
    ['daily', 2],
    ['monthly', 1],
])('what own cards have paid leaves the account of the company, %s', async (settlementFrequency, times) => {
    const listSettlements = async () => {
        const {entries} = await searchAll(till.people.maya, readSearchQuery('group-by:withdrawal-id withdrawal-type:ledgerra-card'));
        return entries('group_').map(([id, group]) => ({id, ...Object(group)}));
    };
    // Withdrawals that were there before the test are set aside, so the counts below concern this
    // card alone.
    const before = new Set((await listSettlements()).map(({id}) => id));
    await till.expectDone('maya', 'UpdateCardSettlementFrequency', {workspaceAccountID: till.fundID, settlementFrequency});
    const cardID = await till.issue(FIXED, 50_000);
    // 6000 - 1000 + 2000 makes the 7000 expected below. Daily settlement still gives two
    // withdrawals for these three, so the refund lowers a withdrawal instead of making a third.
    for (const amount of [6000, -1000, 2000]) {
        await till.pay(cardID, {amount});
        await till.pass(3 * DAY_MS);
    }
    // No month is longer than 31 days, so this passes a month's end from any day, as monthly
    // settlement needs.
    await till.pass(31 * DAY_MS);
    const settlements = (await listSettlements()).filter(({id}) => !before.has(id));
    expect(settlements.reduce((sum, {total}) => sum + total, 0)).toBe(7000);
    expect(settlements).toHaveLength(times);
    expect(settlements[0]).toMatchObject({accountNumber: expect.stringContaining('4821'), bankName: 'Harbour Bank'});
});

test('what own cards have paid leaves that account too when their workspace goes, also what the bank has not booked yet', async () => {
    const cardID = await till.issue(FIXED, 50_000);
    const listPaid = () => till.listExpenses('priya').filter((expense) => expense.cardID === cardID);
    await till.pay(cardID, {amount: 6000});
    // Only the first payment is booked. The second is still pending when the workspace is deleted,
    // which is the case under test.
    await till.book(listPaid()[0]?.transactionID ?? '');
    await till.pay(cardID, {amount: 2000});
    await till.expectDone('maya', 'DeleteWorkspace', {policyID: till.policyID});
    // Both charges must have a settlement with the bank's name, the pending one too.
    expect(listPaid().map(({chargeID = ''}) => till.store.get(getSettlementKey(chargeID))?.bankName)).toEqual(['Harbour Bank', 'Harbour Bank']);
});

test('where reports are submitted at once, what a card pays gathers on one until somebody has approved it', async () => {
    await till.expectDone('maya', 'SetWorkspaceAutoHarvesting', {policyID: till.policyID, enabled: true});
    await till.expectDone('maya', 'SetWorkspaceAutoReportingFrequency', {policyID: till.policyID, frequency: 'instant'});
    const cardID = await till.issue(FIXED, 50_000);
    const payTwice = async () => {
        await till.pay(cardID, {amount: 450});
        await till.pay(cardID, {amount: 480});
        // Lists one report ID per expense that is not approved, so the second call leaves out the
        // two approved in between.
        return till.listExpenses('priya').flatMap((expense) => (expense.cardID === cardID && !till.isApproved(expense) ? (expense.reportID ?? '') : []));
    };
    const [reportID = '', ...others] = await payTwice();
    // Exactly one other ID, equal to the first, means that both payments are on one report.
    expect(others).toEqual([reportID]);
    await till.approve(reportID);
    const [nextID, ...more] = await payTwice();
    // The third payment has to open a new report, and the fourth has to join it there.
    expect([nextID === reportID, more]).toEqual([false, [nextID]]);
});

describe('an own card with $100', () => {
    /** What is tried, and whether the card pays it. */
    async function expectPaid(cardID: number, payments: ReadonlyArray<[number | Payment, boolean]>): Promise<void> {
        const accepted: boolean[] = [];
        // One after another, since each accepted payment changes what is left for the next.
        for (const [payment] of payments) {
            accepted.push(await till.pay(cardID, typeof payment === 'number' ? {amount: payment} : payment));
        }
        // Compares the whole row of answers, so a failure shows which payment went the other way.
        expect(accepted).toEqual(payments.map(([, isPaid]) => isPaid));
    }

    const findPaid = (cardID: number) => till.listExpenses('priya').filter((expense) => expense.cardID === cardID);
    const approveAll = async (cardID: number) => {
        // Expenses often share a report; the set makes sure that each is approved just once.
        for (const reportID of new Set(findPaid(cardID).map((expense) => expense.reportID ?? ''))) {
            await till.approve(reportID);
        }
    };

    test('has no past of a card that was there before it', async () => {
        const companyCardID = await till.assign('priya', NEW_CARD, till.toDay(30));
        await till.expectDone('maya', 'UnassignCompanyCard', {cardID: companyCardID});
        const cardID = await till.issue(FIXED, 10_000);
        // A number of its own, above the company card's, keeps that card's charges from counting
        // here. The full 10000 is then accepted, and 1 more is not.
        expect(cardID).toBeGreaterThan(companyCardID);
        await expectPaid(cardID, [
            [10_000, true],
            [1, false],
        ]);
    });

    test('pays that once in a month, wherever the shop is', async () => {
        await till.passToMonthsEnd(22);
        // Today is the last day of the month, and toDay(-1) is tomorrow, the first of the next.
        const [lastDay, firstDay] = [till.toDay(), till.toDay(-1)];
        const cardID = await till.issue(MONTHLY, 10_000);
        const [inAuckland, inNewYork] = [firstDay, lastDay].map((created) => ({amount: 10_000, created}));
        // The first payment bears next month's date but uses up this month, so the second is
        // declined: the moment of paying counts, not the shop's date.
        await expectPaid(cardID, [
            [inAuckland as Payment, true],
            [inNewYork as Payment, false],
            [1, false],
        ]);
        // From 22 o'clock, three hours lead into the new month.
        await till.pass(3 * HOUR_MS);
        // Nobody has opened the card's page.
        expect(till.findCard(cardID)?.availableSpend).toBe(10_000);
        // Now a payment dated last month uses up the new one, the same rule from the other side.
        await expectPaid(cardID, [
            [inNewYork as Payment, true],
            [inNewYork as Payment, false],
            [1, false],
        ]);
    });

    test('pays no more for what comes back of something that was approved', async () => {
        const cardID = await till.issue(SMART, 10_000);
        await expectPaid(cardID, [[10_000, true]]);
        // Approved spending no longer counts, so the whole 10000 is free again.
        await approveAll(cardID);
        // The refund finds nothing spent and must not raise what is left to 20000. One payment of
        // 10000 passes, and the second is declined.
        await expectPaid(cardID, [
            [-10_000, true],
            [10_000, true],
            [10_000, false],
        ]);
        // The two figures differ in method: unapproved spending sums -10000 and 10000 to 0, while
        // the limit ignored the refund and has 10000 used up.
        expect(till.findCard(cardID)).toMatchObject({availableSpend: 0, unapprovedSpend: 0});
    });

    test('counts dollars, whatever a receipt was read as', async () => {
        const cardID = await till.issue(FIXED, 10_000);
        const transactionID = await till.claim({amount: 1300, currency: 'JPY'});
        // The receipt is corrected to the amount the card pays next, so the payment can be joined
        // to this claim.
        await till.expectDone('priya', 'UpdateMoneyRequestAmountAndCurrency', {transactionID, amount: 9000, currency: 'USD'});
        // After 9000, exactly 1000 is left: another 9000 fails, and 1000 still passes. That holds
        // only if the payment counts as 9000 and not by the yen first read.
        await expectPaid(cardID, [
            [9000, true],
            [9000, false],
            // Nobody knows what that is worth.
            [{amount: 100, currency: 'XTS'}, false],
            [1000, true],
        ]);
        // The card's payment has taken over the claimed expense instead of adding another beside
        // it.
        expect(findPaid(cardID).map((expense) => expense.transactionID)).toContain(transactionID);
    });

    test('tells what is left to whoever has the next number, whatever becomes of the old one', async () => {
        const formerID = await till.issue(SMART, 10_000);
        await expectPaid(formerID, [[6000, true]]);
        const cardID = await till.replace(formerID);
        // What the former number spent goes along: 10000 - 6000 = 4000.
        expect(till.findCard(cardID)?.availableSpend).toBe(4000);
        // Booked on the old number at 1000 more than was paid, which the new number has to feel:
        // 10000 - 7000 = 3000.
        await till.book(findPaid(formerID)[0]?.transactionID ?? '', 7000);
        expect(till.findCard(cardID)?.availableSpend).toBe(3000);
        // Once the old number's report is approved, a smart limit counts none of it, and the new
        // number has the full 10000.
        await approveAll(formerID);
        expect(till.findCard(cardID)?.availableSpend).toBe(10_000);
    });
});
