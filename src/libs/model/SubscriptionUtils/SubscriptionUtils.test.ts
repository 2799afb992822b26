/*
 * Checks the dates, prices and billing statuses of a subscription against a frozen clock and an
 * in-memory store. The store is set up once and shared, so a test that writes a key must overwrite
 * or clear it for the tests that follow. Tables of cases drive the expiry and status rules, while
 * a loop over a year of start days works out each first bill by its own arithmetic and compares it
 * with the promised one.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {createMemoryStorage} from '@/korund/storage/memory';
import type {BillingStatus, CardAuthentication} from '@/types';
import {
    formatSubscriptionEndDate,
    getNewSubscriptionRenewalDate,
    getNextBillingDate,
    getSubscriptionPrice,
    getSubscriptionStatus,
    hasCardExpiringSoon,
} from '.';

const {DECLINE_REASON, PAYMENT_STATUS: STATUS, TYPE} = CONST.SUBSCRIPTION;
const {CORPORATE, TEAM} = CONST.POLICY.TYPE;

beforeAll(() => Korund.init({keys: KORUNDKEYS, storage: createMemoryStorage()}));
afterEach(() => jest.useRealTimers());
/**
 * Noon is in local time, so the device's calendar day is the given one in whatever zone the tests
 * run. The three functions left real let awaited work go on while the clock stands still.
 */
const setToday = (day: string) => jest.useFakeTimers({now: new Date(`${day}T12:00:00`), doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate']});
const cardUntil = (cardYear: number, cardMonth: number) => ({1: {accountData: {cardYear, cardMonth, additionalData: {isBillingCard: true}}}});

// Counts calendar months and ignores days: in October a card until 12/2026 has two months left, in
// November one. Across the year's end, 12/2026 to 1/2027 is 12 + 1 - 12 = 1, and a card already
// past gives -1.
test.each([
    ['2026-10-31', 2026, 12, false],
    ['2026-11-01', 2026, 12, true],
    ['2026-12-31', 2026, 12, true],
    ['2026-12-15', 2027, 1, true],
    ['2027-01-01', 2026, 12, false],
])('on %s a card until %i-%i expires soon: %s', (day, year, month, isSoon) => {
    setToday(day);
    expect(hasCardExpiringSoon(cardUntil(year, month), {})).toBe(isSoon);
    // A billing record that isn't empty silences the warning, whatever its reason.
    expect(hasCardExpiringSoon(cardUntil(year, month), {declineReason: 'other'})).toBe(false);
});

type Found = {
    authentication?: CardAuthentication;
    isRetrySuccessful?: boolean;
    dispute?: number;
    hasRetryFailed?: boolean;
    billing?: BillingStatus;
    owed?: number;
    /** In days from now. */
    graceEnd?: number;
};

// Several rows also meet a condition further down the list of rules, so they check the order and
// not just the match.
test.each<[status: string | undefined, found: Found]>([
    [undefined, {}],
    // What is owed comes before everything else.
    [STATUS.POLICY_OWNER_WITH_AMOUNT_OWED, {owed: 500, graceEnd: 3, dispute: 1, billing: {declineReason: DECLINE_REASON.EXPIRED_CARD}}],
    [STATUS.POLICY_OWNER_WITH_AMOUNT_OWED_OVERDUE, {owed: 500, graceEnd: -3}],
    [STATUS.OWNER_OF_POLICY_UNDER_INVOICING, {graceEnd: 3}],
    [STATUS.OWNER_OF_POLICY_UNDER_INVOICING_OVERDUE, {graceEnd: -3}],
    [STATUS.BILLING_DISPUTE_PENDING, {dispute: 1, authentication: {status: 'open'}}],
    [STATUS.CARD_AUTHENTICATION_REQUIRED, {authentication: {status: 'open'}, isRetrySuccessful: true}],
    [STATUS.INSUFFICIENT_FUNDS, {billing: {declineReason: DECLINE_REASON.INSUFFICIENT_FUNDS}, hasRetryFailed: true}],
    [STATUS.CARD_EXPIRED, {billing: {declineReason: DECLINE_REASON.EXPIRED_CARD}}],
    [STATUS.RETRY_BILLING_SUCCESS, {isRetrySuccessful: true, hasRetryFailed: true}],
    [STATUS.RETRY_BILLING_ERROR, {hasRetryFailed: true}],
])('the billing status is %s', async (status, {authentication, isRetrySuccessful, dispute, hasRetryFailed, billing, owed, graceEnd}) => {
    // Both keys are written for every row, with null where the row has no value, or the debt of an
    // earlier row would decide this one. The end is in seconds: 3 days become now + 259,200. A
    // negative `graceEnd` is still a time above zero, so it counts as overdue and not as absent.
    await Korund.multiSet({
        [KORUNDKEYS.NVP_PRIVATE_AMOUNT_OWED]: owed ?? null,
        [KORUNDKEYS.NVP_PRIVATE_OWNER_BILLING_GRACE_PERIOD_END]: graceEnd ? Math.round(Date.now() / 1000) + graceEnd * 86_400 : null,
    });
    expect(getSubscriptionStatus(authentication, isRetrySuccessful, dispute, hasRetryFailed, undefined, billing)?.status).toBe(status);
});

test('on whichever day somebody begins, 30 days cost nothing, and the next whole month is the first that is billed', async () => {
    const DAY_MS = 86_400_000;
    const firstDay = Date.parse('2027-01-01');
    const wrong: string[] = [];
    for (let time = firstDay; time < firstDay + 365 * DAY_MS; time += DAY_MS) {
        const began = new Date(time).toISOString().slice(0, 10);
        setToday(began);
        await Korund.set(KORUNDKEYS.NVP_PRIVATE_FIRST_POLICY_CREATED_DATE, `${began} 01:00:00`);
        const afterTrial = new Date(time + 30 * DAY_MS);
        // A trial that ends on the first leaves that month whole, and its bill comes a month
        // later: begun on January 30, 2027, it ends on March 1 and the bill comes on April 1.
        // Otherwise the rest of the month is free too: begun on January 1, it ends on January 31,
        // February is billed, and the bill comes on March 1.
        const isWholeMonth = afterTrial.getUTCDate() === 1;
        // A month index above 11 rolls over into the next year.
        const firstBill = new Date(Date.UTC(afterTrial.getUTCFullYear(), afterTrial.getUTCMonth() + (isWholeMonth ? 1 : 2), 1));
        const promised = getNextBillingDate();
        if (Date.parse(`${promised} UTC`) !== firstBill.getTime()) {
            wrong.push(`${began}: ${promised}`);
        }
    }
    expect(wrong).toEqual([]);
    // The next test expects dates without a trial. A start day left over from the end of 2027
    // would push its first bill into 2028.
    await Korund.set(KORUNDKEYS.NVP_PRIVATE_FIRST_POLICY_CREATED_DATE, null);
});

test('bills come on the first of a month, and the end of a term is the same day everywhere', () => {
    setToday('2027-01-31');
    expect(getNextBillingDate()).toBe('February 1, 2027');
    setToday('2026-12-31');
    expect(getNextBillingDate()).toBe('January 1, 2027');
    // Twelve months after a leap day is February 28, which is then taken back to the first.
    setToday('2024-02-29');
    expect(getNewSubscriptionRenewalDate()).toBe('Feb 1, 2025');
    expect([formatSubscriptionEndDate('2025-01-31'), formatSubscriptionEndDate(undefined)]).toEqual(['Jan 31, 2025', '']);
});

test('a commitment for a year is cheaper, and the lower plan has one price for those who pay for every member', () => {
    // Nested by term, then plan, then whether the owner pays for every member.
    const prices = [ANNUALLY, MONTHLY].map((type) =>
        [CORPORATE, TEAM].map((plan) => [true, false].map((isPerMember) => getSubscriptionPrice(plan, 'USD', type, isPerMember))),
    );
    expect(prices).toEqual([
        [
            [900, 900],
            [500, 500],
        ],
        [
            [1350, 1350],
            [500, 750],
        ],
    ]);
});
/**
 * Can stand below its use, because the test's callback runs only after the whole module has been
 * evaluated.
 */
const [ANNUALLY, MONTHLY] = [TYPE.ANNUAL, TYPE.PAY_PER_USE];
