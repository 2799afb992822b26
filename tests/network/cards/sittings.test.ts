/*
 * Plays random sittings with one person's card and checks the server against a list kept by hand.
 * Each sitting opens a Till, issues a card and takes 40 steps drawn from STEPS_OF_CARD. The steps
 * change the server and the Sitting together, so paid, cash, limit and limitType always have to
 * tell what the server should hold. After every step findFaults compares the two, and pay also
 * foretells whether a payment is accepted. A failure prints the seed and the story so far, and the
 * same seed rolls the same dice again.
 */
import {CONST} from '@/CONST';
import {getSmallestStoredAmount} from '@/common/currency';
import type {CardLimitType, Transaction} from '@/types';
import {createID} from '../../../server/records/builders';
import {canConvert, convert} from '../../../server/records/reports/exchangeRates';
import {Dice} from '../chains/runChains';
import {findDifferences} from '../compareRecords';
import {DAY_MS, Till} from './till';

/** `CARDS=200` plays as many sittings, and `CARDS_SEED=41 CARDS=1` one of them again. */
const SITTINGS = Number(process.env.CARDS ?? 3);
/**
 * Seeds run on from here: with the defaults, sittings 1, 2 and 3 are played.
 */
const FIRST_SEED = Number(process.env.CARDS_SEED ?? 1);
const STEPS = 40;

const {FIXED, MONTHLY, SMART} = CONST.LEDGERRA_CARD.LIMIT_TYPES;
const {USD} = CONST.CURRENCY;

/** A payment as the one who made it would write it down. */
type Paid = {chargeID: string; amount: number; currency: string; month: string};

/** Priya's card, and her own list of what she has paid with it. */
type Sitting = {till: Till; dice: Dice; story: string[]; cardIDs: number[]; limit: number; limitType: CardLimitType; paid: Paid[]; cash: string[]};

/**
 * One charge can have several expenses once it has been split, so amounts and approval are judged
 * over all of them.
 */
const partsOf = ({till}: Sitting, {chargeID}: Paid): Transaction[] => till.listExpenses('priya').filter((expense) => expense.chargeID === chargeID);

const toDollars = ({amount, currency}: Pick<Paid, 'amount' | 'currency'>) => convert(amount, currency, USD);

/** What counts against the limit. A refund gives back what was spent before it, and no more. */
function countSpent(sitting: Sitting): number {
    const {limitType, paid, till} = sitting;
    // A fixed limit counts everything, a monthly one what was paid in the till's present month,
    // and a smart one each charge with a part not yet approved. The month is that of the payment
    // itself, not the date the shop gave.
    const isCounted = (one: Paid) =>
        ({[FIXED]: true, [MONTHLY]: one.month === till.toDay().slice(0, 7), [SMART]: !partsOf(sitting, one).every((part) => till.isApproved(part))})[limitType];
    // The floor of zero applies after each entry, so the order of paid matters. Payments of 3000,
    // -5000 and 2000 run 3000, 0, 2000 and leave 2000 spent, where a plain sum would give 0.
    return paid.filter(isCounted).reduce((spent, one) => Math.max(0, spent + toDollars(one)), 0);
}

function findFaults(sitting: Sitting): string[] {
    const {cardIDs, cash, limit, paid, till} = sitting;
    const expenses = till.listExpenses('priya');
    // Expenses store what was spent as a negative amount, hence the subtraction. An edited amount
    // wins over the first one.
    const spent = (list: Transaction[]) => list.reduce((sum, {amount, modifiedAmount}) => sum - Number(modifiedAmount ?? amount), 0);
    // Former numbers count too, because charges stay with the number that paid them after the card
    // is replaced.
    const ofCard = expenses.filter(({cardID = 0}) => cardIDs.includes(cardID));
    // Amounts are compared charge by charge, and the number of distinct charges then shows any the
    // list doesn't know. What is left may be expected below zero: 8000 spent under a limit lowered
    // to 5000 gives -3000.
    return [
        ...paid.flatMap((one) => findDifferences(spent(partsOf(sitting, one)), one.amount, `charge ${one.chargeID}`)),
        ...findDifferences(new Set(ofCard.map(({chargeID}) => chargeID)).size, paid.length, 'number of charges'),
        ...findDifferences(till.findCard(cardIDs.at(-1) ?? 0)?.availableSpend, limit - countSpent(sitting), 'left to spend'),
        ...findDifferences(
            expenses
                .filter(({comment, managedCard}) => comment?.comment === CLAIMED && !managedCard)
                .map(({merchant}) => merchant)
                .sort(),
            cash.toSorted(),
            'cash claims',
        ),
    ];
}

/**
 * Marks the claims made by hand, so that findFaults can pick them out from the other expenses.
 */
const CLAIMED = 'From my own pocket';

function rollPayment({dice, till}: Sitting) {
    const currency = dice.pick([USD, USD, USD, 'EUR', 'JPY', 'KWD']) ?? USD;
    const coin = getSmallestStoredAmount(currency);
    const dollars = 100 * (1 + dice.roll(80));
    // Rounds up to whole coins, so a small sum never becomes 0: with a coin of 100, 1234.5 becomes
    // 1300. A currency without a rate takes the dollar figure as it is.
    const amount = Math.ceil(convert(dollars, USD, canConvert(USD, currency) ? currency : USD) / coin) * coin;
    // Elsewhere it is still yesterday, or tomorrow already.
    return {currency, amount, created: till.toDay(dice.roll(3) - 1), chargeID: createID()};
}

/** @returns whether it was accepted. That follows from her list alone. */
async function pay(
    sitting: Sitting,
    cardID: number,
    {merchant = 'Prop House', ...payment}: ReturnType<typeof rollPayment> & {merchant?: string},
): Promise<boolean> {
    const {limit, paid, story, till} = sitting;
    const {amount, chargeID, currency} = payment;
    // Has to be worked out before the payment goes on the list, or it would count against itself.
    // Refunds always pass, even in a currency without a rate, and a payment of exactly what is
    // left passes too.
    const isCovered = amount < 0 || (canConvert(currency, USD) && toDollars(payment) <= limit - countSpent(sitting));
    const month = till.toDay().slice(0, 7);
    const isPaid = await till.pay(cardID, {...payment, merchant});
    // Written before the check below, so that a wrong answer is the last thing the story tells.
    story.push(`card ${cardID} pays ${amount} ${currency} on ${payment.created} to ${merchant}: ${isPaid ? chargeID : 'declined'}`);
    if (isPaid) {
        paid.push({chargeID, amount, currency, month});
    }
    // Both directions are errors: a payment that slipped through and one that was refused without
    // cause.
    if (isPaid !== isCovered) {
        throw new Error(`This should have been ${isCovered ? 'paid' : 'declined'}.`);
    }
    return isPaid;
}

const STEPS_OF_CARD: Record<string, (sitting: Sitting) => Promise<unknown>> = {
    // The same step stands here twice, which makes a payment twice as likely to be drawn as any
    // other step.
    pay: (sitting) => pay(sitting, sitting.cardIDs.at(-1) ?? 0, rollPayment(sitting)),
    'pay again': (sitting) => pay(sitting, sitting.cardIDs.at(-1) ?? 0, rollPayment(sitting)),
    async refund(sitting) {
        const {cardIDs, dice, paid} = sitting;
        // The same purchase can be refunded more than once, which is one way for refunds to exceed
        // what was spent.
        const purchase = dice.pick(paid.filter(({amount}) => amount > 0));
        const {created} = rollPayment(sitting);
        // Also to a number that pays no more.
        const cardID = dice.pick(cardIDs) ?? 0;
        return purchase && pay(sitting, cardID, {currency: purchase.currency, amount: -purchase.amount, created, chargeID: createID()});
    },
    async 'pay with a receipt'(sitting) {
        const {cash, cardIDs, dice, till} = sitting;
        const {chargeID, ...payment} = rollPayment(sitting);
        // The card would decline such a payment anyway, so no claim is made for it.
        if (!canConvert(payment.currency, USD)) {
            return;
        }
        // Names are told apart by their letters.
        const merchant = `Shop${chargeID.replace(/\d/g, (digit) => String.fromCharCode(97 + Number(digit)))}`;
        const claim = () => till.claim({...payment, merchant, comment: CLAIMED});
        const isFirst = dice.roll(2) === 0;
        // The claim comes before or after the card's payment, and the outcome has to be the same.
        await (isFirst && claim());
        const isPaid = await pay(sitting, cardIDs.at(-1) ?? 0, {...payment, chargeID, merchant});
        await (!isFirst && claim());
        // A paid charge is expected to take up the claim, which then no longer counts as cash. If
        // the card declined, the claim stays on its own.
        cash.push(...(isPaid ? [] : [merchant]));
    },
    async book(sitting) {
        const {dice, paid, story, till} = sitting;
        const charge = dice.pick(paid.filter((one) => partsOf(sitting, one).some(({status}) => status === CONST.TRANSACTION.STATUS.PENDING)));
        if (charge) {
            const coin = getSmallestStoredAmount(charge.currency);
            // Books 90 to 119 percent in whole coins: 2500 with a roll of 13 becomes 2575. The
            // list changes along with the server, and the limit is not asked, since the charge was
            // accepted earlier. Should rounding give 0, the old amount stands.
            charge.amount = Math.round((charge.amount * (90 + dice.roll(30))) / 100 / coin) * coin || charge.amount;
            story.push(`charge ${charge.chargeID} is booked at ${charge.amount}`);
            await till.book(partsOf(sitting, charge)[0]?.transactionID ?? '', charge.amount);
        }
    },
    async split(sitting) {
        const {dice, paid, story, till} = sitting;
        const whole = dice.pick(
            paid.flatMap((one) => {
                const [expense, ...others] = partsOf(sitting, one);
                // Only a booked charge that is still in one piece and not yet approved qualifies.
                const canSplit = expense?.status === CONST.TRANSACTION.STATUS.POSTED && others.length === 0 && !till.isApproved(expense);
                return canSplit && Math.abs(one.amount) >= 20_000 ? [{one, expense}] : [];
            }),
        );
        if (whole) {
            const {transactionID, reportID} = whole.expense;
            // The sign is kept for refunds: 25000 gives 100 and 24900, and -25000 gives -100 and
            // -24900. The sum stays the same, so the list needs no change.
            const amounts = [100 * Math.sign(whole.one.amount), whole.one.amount - 100 * Math.sign(whole.one.amount)];
            const parts = amounts.map((amount, index) => ({transactionID: createID(), reportActionID: createID(), amount, created: till.toDay(40 * index)}));
            // Refused where an approver has acted on the report.
            const {jsonCode} = await till.send('priya', 'SplitTransaction', {transactionID, reportID, splits: JSON.stringify(parts)});
            // The answer is only noted. Split or refused, the parts must still add up to the
            // charge.
            story.push(`charge ${whole.one.chargeID} is split by date: ${jsonCode}`);
        }
    },
    async approve(sitting) {
        const {dice, paid, story, till} = sitting;
        // Approval covers the whole report, so other charges on it may stop counting against a
        // smart limit as well. Nothing is noted in the sitting, because countSpent asks the till
        // afresh.
        const reportID = dice.pick(paid.flatMap((one) => partsOf(sitting, one).filter((part) => !till.isApproved(part))))?.reportID;
        if (reportID) {
            story.push(`report ${reportID} is approved`);
            await till.approve(reportID);
        }
    },
    async unapprove(sitting) {
        const {dice, paid, story, till} = sitting;
        const reportID = dice.pick(paid.flatMap((one) => partsOf(sitting, one).filter((part) => till.isApproved(part))))?.reportID;
        if (reportID) {
            story.push(`report ${reportID} is unapproved`);
            await till.send('maya', 'UnapproveExpenseReport', {reportID, reportActionID: createID()});
        }
    },
    async 'change the limit'(sitting) {
        // Between 5000 and 24000, which can be less than what is already spent; purchases are then
        // declined until enough is free again.
        sitting.limit = 1000 * (5 + sitting.dice.roll(20));
        sitting.story.push(`the limit is ${sitting.limit}`);
        await sitting.till.expectDone('maya', 'UpdateLedgerraCardLimit', {cardID: sitting.cardIDs.at(-1), limit: sitting.limit});
    },
    async 'change the kind of limit'(sitting) {
        // The list stays as it is and is judged by the new kind at once, including payments made
        // under the old one.
        sitting.limitType = sitting.dice.pick([FIXED, MONTHLY, SMART]) ?? FIXED;
        sitting.story.push(`the limit is ${sitting.limitType}`);
        await sitting.till.expectDone('maya', 'UpdateLedgerraCardLimitType', {cardID: sitting.cardIDs.at(-1), limitType: sitting.limitType});
    },
    async replace(sitting) {
        // The old number stays in the array: its charges still count, and refunds may still reach
        // it. Everything else uses the last entry.
        sitting.cardIDs.push(await sitting.till.replace(sitting.cardIDs.at(-1) ?? 0));
        sitting.story.push(`the card is ${sitting.cardIDs.at(-1)} now`);
    },
    async wait({dice, story, till}) {
        // Either up to 39 steps of three hours, nearly five days, or straight to some hour at the
        // month's end, where a monthly limit is about to start over.
        await (dice.roll(2) ? till.pass((DAY_MS / 8) * dice.roll(40)) : till.passToMonthsEnd(dice.roll(24)));
        story.push(`it is ${new Date(till.now).toISOString()}`);
    },
};

async function begin(seed: number): Promise<Sitting> {
    const till = await Till.open();
    const dice = new Dice(seed);
    if (dice.roll(2)) {
        // The number after the last card that is left was hers before.
        const companyCardID = await till.assign('priya', '411111XXXXXX7788', till.toDay(30));
        await till.expectDone('maya', 'UnassignCompanyCard', {cardID: companyCardID});
    }
    const limitType = dice.pick([FIXED, MONTHLY, SMART]) ?? FIXED;
    // The same 10000 has to stand in the sitting below, as findFaults measures what is left
    // against it.
    const cardID = await till.issue(limitType, 10_000);
    return {till, dice, limitType, limit: 10_000, story: [`card ${cardID} has a ${limitType} limit`], cardIDs: [cardID], paid: [], cash: []};
}

test.each(Array.from({length: SITTINGS}, (_, index) => FIRST_SEED + index))(
    'each charge of a card is there once, at its amount, and its limit holds (seed %d)',
    async (seed) => {
        const sitting = await begin(seed);
        const {dice, story, till} = sitting;
        try {
            for (let step = 0; step < STEPS; step++) {
                await dice.pick(Object.values(STEPS_OF_CARD))?.(sitting);
                // Checking after each step, not once at the end, ties a fault to the last line of
                // the story.
                const faults = findFaults(sitting);
                if (faults.length > 0) {
                    throw new Error(faults.join('\n    '));
                }
            }
        } catch (error) {
            throw new Error([`Seed ${seed}:`, ...story, String(error)].join('\n    '));
        } finally {
            await till.close();
        }
    },
    60_000,
);
