/*
 * Checks the two drafts behind splitting: the shares of a bill among people, and the rows into
 * which one expense is divided. Each test puts records into the store, calls the actions as a page
 * would, and compares what the store holds afterwards. The drafts are read through small functions
 * rather than kept in variables, because every action writes a new state that the next one must be
 * given.
 */
import '../../../../../tests/network/serverAddress';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {IntlStore} from '@/languages';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import type {Transaction} from '@/types';
import {setUpTestApp} from '../../../../../tests/network/testApp';
import {watchNavigation} from '../../../../../tests/network/watchNavigation';
import {draftKey} from '../drafts';
import {followSplitOriginal} from './followExpenses';
import {resetSplitShares, setSplitShares} from './shares';
import {
    addSplitExpenseField,
    evenlyDistributeSplitExpenseAmounts,
    initDraftSplitExpenseDataForEdit,
    initSplitExpense,
    removeSplitExpenseField,
    resetSplitExpensesByDateRange,
    setDraftSplitTransaction,
    splitDraftKey,
    updateSplitExpenseAmountField,
    updateSplitExpenseField,
} from './splitDraft';

/**
 * The ID under which a single row is edited, apart from the draft that holds all the rows.
 */
const ROW_DRAFT = CONST.IOU.OPTIMISTIC_TRANSACTION_ID;

/**
 * The merchant and date set here come back in the expected rows further down, so changing them
 * breaks those tests.
 */
const anExpense = (fields: Partial<Transaction>): Transaction => ({
    transactionID: '7',
    amount: 0,
    currency: 'USD',
    created: '2026-03-02',
    merchant: 'Inn',
    ...fields,
});

beforeAll(() => IntlStore.load('en'));
setUpTestApp();

describe('the shares of a bill', () => {
    const draft = () => Korund.get(draftKey('7'));
    // Puts the user first whatever order the action was given. An account without a share reads as
    // undefined.
    const readShares = (...others: number[]) => [getCurrentUserAccountID(), ...others].map((accountID) => draft()?.splitShares?.[accountID]?.amount);

    // The others get the rounded share and the user takes what is left. 200 over three is 66.67,
    // so the others pay 67 each and the user 66. Yen has no smaller unit, so amounts move in steps
    // of 100: 33,333 becomes 33,300 and the user pays 33,400.
    test.each([
        [100, 'USD', [34, 33, 33]],
        [200, 'USD', [66, 67, 67]],
        [100_000, 'JPY', [33_400, 33_300, 33_300]],
        // Rounded up, the others would pay more than there is.
        [2, 'USD', [2, 0, 0, 0]],
    ])('%d %s are %j, the user first', async (amount, currency, expected) => {
        const others = [901, 902, 903].slice(0, expected.length - 1);
        // Account 999 has a share from before and is not among the sharers below. The undefined at
        // the end of the expectation proves that it has been dropped.
        await Korund.set(draftKey('7'), anExpense({amount, currency, splitShares: {999: {amount: 5}}}));
        setSplitShares(draft(), amount, currency, [...others, getCurrentUserAccountID()]);
        expect(readShares(...others, 999)).toEqual([...expected, undefined]);
    });

    test('a new amount makes all shares even, typed ones too', async () => {
        await Korund.set(draftKey('7'), anExpense({amount: 100}));
        setSplitShares(draft(), 100, 'USD', [903, 902, 901]);
        // A typed share, marked as such, which the new amount has to override.
        Korund.merge(draftKey('7'), {splitShares: {[getCurrentUserAccountID()]: {amount: 39, isModified: true}}});
        resetSplitShares(draft(), 202);
        // 202 over four is 50.5, rounded up to 51 for each of the three others; 202 less 153
        // leaves 49 for the user.
        expect(readShares(901, 902, 903)).toEqual([49, 51, 51, 51]);
    });
});

describe('the rows of an expense', () => {
    const draft = () => Korund.get(splitDraftKey('7'));
    const rows = () => draft()?.comment?.splitExpenses ?? [];
    const readAmounts = () => rows().map(({amount}) => amount);

    // Stores the expense on an expense report and opens the page that divides it. What was spent
    // is stored with its sign turned, so a spending of 100 is kept as -100 and a refund of 100 as
    // 100, while the rows show the spent sign.
    async function open(spent: number): Promise<Transaction> {
        const expense = anExpense({amount: -spent, reportID: '5'});
        await Korund.set(memberKey(KORUNDKEYS.COLLECTION.REPORT, '5'), {reportID: '5', type: CONST.REPORT.TYPE.EXPENSE});
        await Korund.set(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, '7'), expense);
        // The watching has to begin before the action, or its navigation would be missed.
        const {steps} = watchNavigation('/r/5');
        initSplitExpense(expense);
        expect(JSON.stringify(steps)).toContain('create/split-expense/overview/5/7');
        return expense;
    }

    // Here the last row takes the remainder, and a refund keeps its minus sign throughout.
    test.each([
        [100, [33, 33, 34]],
        [-100, [-33, -33, -34]],
    ])('%d spread over three rows are %j', async (spent, expected) => {
        const expense = await open(spent);
        addSplitExpenseField(expense, draft());
        // The page opens with two halves, and an added row starts at zero without touching them.
        expect(readAmounts()).toEqual([spent / 2, spent / 2, 0]);
        evenlyDistributeSplitExpenseAmounts(draft());
        expect(readAmounts()).toEqual(expected);
    });

    test('a refund that has been split is still a refund when it is spread over days', async () => {
        const expense = await open(-100);
        // Both ends of the range count, and February 2026 has 28 days, so this makes three rows.
        resetSplitExpensesByDateRange({...expense, reportID: CONST.REPORT.SPLIT_REPORT_ID}, '2026-02-28', '2026-03-02');
        expect(rows().map(({created, amount}) => `${created} ${amount}`)).toEqual(['2026-02-28 -33', '2026-03-01 -33', '2026-03-02 -34']);
    });

    test('what nobody has touched follows the expense and its parts', async () => {
        const {TRANSACTION} = KORUNDKEYS.COLLECTION;
        // Hands over the stored original and the current draft, and does nothing if either is
        // missing.
        const follow = () => {
            const [original, split] = [Korund.get(memberKey(TRANSACTION, '7')), draft()];
            if (original && split) {
                followSplitOriginal(original, split);
            }
        };
        // The original's ID and the source in the comment are what mark an expense as a part of
        // the divided one.
        const aPart = (transactionID: string, amount: number, fields: Partial<Transaction> = {}) =>
            anExpense({transactionID, amount, reportID: '5', comment: {originalTransactionID: '7', source: CONST.IOU.TYPE.SPLIT}, ...fields});
        // A row without a category shows two spaces between amount and merchant.
        const describeRows = () => rows().map(({amount, category = '', merchant}) => [amount, category, merchant].join(' '));

        await open(100);
        // The modified amount outweighs the 100 that was opened, so the untouched halves go from
        // 50 to 60.
        await Korund.merge(memberKey(TRANSACTION, '7'), {modifiedAmount: -120, category: 'Travel'});
        follow();
        expect(describeRows()).toEqual(['60 Travel Inn', '60 Travel Inn']);

        // Somebody else divides it first.
        const original = {...anExpense({amount: -100, reportID: CONST.REPORT.SPLIT_REPORT_ID})};
        // The rows are still plain halves when the two parts appear, so they give way to 20 and 80
        // instead of standing beside them.
        await Korund.multiSet({
            [memberKey(TRANSACTION, '7')]: original,
            [memberKey(TRANSACTION, 'a')]: aPart('a', -20),
            [memberKey(TRANSACTION, 'b')]: aPart('b', -80),
        });
        follow();
        expect(describeRows()).toEqual(['20  Inn', '80  Inn']);

        // A typed amount stays; the rest of the row follows, and so do parts that come and go.
        updateSplitExpenseAmountField(draft(), 'a', 30);
        await Korund.multiSet({
            [memberKey(TRANSACTION, 'a')]: aPart('a', -45, {category: 'Materials'}),
            [memberKey(TRANSACTION, 'b')]: null,
            [memberKey(TRANSACTION, 'c')]: aPart('c', -55),
        });
        follow();
        // Part a keeps the typed 30 although its record now says 45, yet takes the new category.
        // Part b is gone and c has come with its 55.
        expect(describeRows()).toEqual(['30 Materials Inn', '55  Inn']);
    });

    test('a range of days ends with another date or one row less, and not with another category', async () => {
        const expense = await open(100);
        const spread = () => resetSplitExpensesByDateRange(expense, '2026-03-01', '2026-03-02');
        // Follows the path of the page for one row: copy it into the row draft, change it there,
        // write it back. The result pairs the first row with the start of the range, which is
        // undefined once the range has ended.
        const editFirstRow = (changes: object) => {
            const rowID = rows()[0]?.transactionID;
            initDraftSplitExpenseDataForEdit(draft(), rowID, '5');
            setDraftSplitTransaction(ROW_DRAFT, Korund.get(splitDraftKey(ROW_DRAFT)), changes);
            updateSplitExpenseField(Korund.get(splitDraftKey(ROW_DRAFT)), draft(), rowID);
            return [rows()[0], draft()?.comment?.splitsStartDate];
        };
        spread();
        // Two days share 100, hence 50. The empty tags must match exactly, so a tag left on the
        // row would fail this.
        expect(editFirstRow({category: 'Travel'})).toMatchObject([{category: 'Travel', amount: 50, tags: []}, '2026-03-01']);
        expect(editFirstRow({created: '2026-02-01'})).toMatchObject([{category: 'Travel', created: '2026-02-01'}, undefined]);
        // The changed date has ended the range, so it is set up again before a removal can be seen
        // to end it.
        spread();
        removeSplitExpenseField(draft(), rows()[0]?.transactionID);
        expect([rows().length, draft()?.comment?.splitsEndDate]).toEqual([1, undefined]);
    });
});
