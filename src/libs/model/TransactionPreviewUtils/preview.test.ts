/*
 * Checks what the preview card of an expense shows: its flags, its header and amount, the problem
 * line and the errors of its actions. Most cases go through prepare, which stores a report with
 * one expense and returns the argument that the preview functions take. Two tests also compare the
 * sum text, so that a missing or pending amount isn't shown as zero there either.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {createMemoryStorage} from '@/korund/storage/memory';
import {IntlStore} from '@/languages/IntlStore';
import {getTransactionDetails} from '@/libs/model/ReportUtils/relations/transactionDetails';
import {getSumText} from '@/libs/model/ReportUtils/texts/pendingAmounts';
import type {Report, Transaction, TransactionViolations} from '@/types';
import {anExpense, anExpenseAction, anExpenseReport, aWorkspace, STATE, signInWith} from '../../../../tests/builders';
import {createTransactionPreviewConditionals} from './verdicts/conditionals';
import {getTransactionPreviewTextAndTranslationPaths, getUniqueActionErrorsForTransaction, getViolationTranslatePath} from './verdicts/lines';

const REVIEW = {translationPath: 'violations.reviewRequired'};
/**
 * The comment gives the expense a description, and the hold is what the problem cases look for.
 */
const HELD = {comment: {comment: 'Lunch', hold: '1'}};

// Storage is kept in memory and the English texts are loaded first, because expectations such as
// "Missing amount" are compared word for word.
beforeAll(async () => {
    Korund.init({keys: KORUNDKEYS, storage: createMemoryStorage()});
    await IntlStore.load('en');
});

/**
 * The expense is built from the report so that the two belong together, and both are stored before
 * the details are read. Violations start out empty, so a problem in these cases comes from the
 * expense or its report.
 */
async function prepare(reportFields: Partial<Report>, fields: Partial<Transaction>) {
    const iouReport = anExpenseReport(reportFields);
    const transaction = anExpense(iouReport, fields);
    await signInWith({workspaces: [aWorkspace()], reports: [iouReport], expenses: [transaction]});
    const transactionDetails = getTransactionDetails(transaction);
    return {iouReport, transaction, action: anExpenseAction(transaction), violations: [], transactionDetails, isBillSplit: false};
}

// The last column names the flags that are on. The hold rows differ in the report alone: submitted
// shows the problem, paid hides it, and paid with a pending partial payment shows it again.
test.each<[string, Partial<Report>, Partial<Transaction>, string[]]>([
    ['a merchant hides the description', STATE.open, {}, ['shouldShowMerchant']],
    ['a missing merchant lets it show', STATE.open, {merchant: CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT}, ['shouldShowDescription']],
    ['a hold is a problem', STATE.submitted, HELD, ['shouldShowRBR', 'shouldShowMerchant']],
    ['but not once the report is paid', STATE.paid, HELD, ['shouldShowMerchant']],
    ['unless only a part of it is', {...STATE.paid, pendingFields: {partial: 'update'}}, HELD, ['shouldShowRBR', 'shouldShowMerchant']],
])('%s', async (_title, report, expense, shown) => {
    // The names keep the order of the returned object's keys, so the expected lists depend on that
    // order too.
    const flags = Object.entries(createTransactionPreviewConditionals(await prepare(report, expense)));
    expect(flags.flatMap(([name, isOn]) => (isOn ? [name] : []))).toEqual(shown);
});

test('the lines of a card', async () => {
    // The separator is a part of the header in its own right. Fixed text comes as text and
    // translatable words as a path, so the expectation mixes both.
    const dot = {text: ' • '};
    expect(getTransactionPreviewTextAndTranslationPaths(await prepare(STATE.approved, {}))).toEqual({
        previewHeaderText: [{text: 'Mar 1, 2024'}, dot, {translationPath: 'iou.cash'}, dot, {translationPath: 'iou.approved'}],
        displayAmountText: {text: '$25.00'},
        RBRMessage: {text: ''},
    });
    expect(getTransactionPreviewTextAndTranslationPaths(await prepare(STATE.submitted, HELD)).RBRMessage).toEqual({translationPath: 'violations.hold'});
});

test('an amount that nobody has read from the receipt is missing, not zero', async () => {
    const {SCAN_READY, SCAN_FAILED} = CONST.IOU.RECEIPT_STATE;
    const errors = {1: {error: CONST.IOU.RECEIPT_ERROR, source: 'a.png', filename: 'a.png'}};
    // The receipt can fail in two ways: an upload error on a receipt that was ready to scan, or a
    // scan that failed. Both leave the amount at 0 and must read as missing.
    for (const refused of [{receipt: {source: 'a.png', state: SCAN_READY}, errors}, {receipt: {source: 'a.png', state: SCAN_FAILED}}]) {
        const subject = await prepare(STATE.open, {amount: 0, ...refused});
        expect(getTransactionPreviewTextAndTranslationPaths(subject).displayAmountText).toEqual({translationPath: 'common.error.missingAmount'});
        expect(getSumText(0, 'USD', [subject.transaction])).toBe('Missing amount');
    }
});

test('a sum without an exchange rate is pending, not zero', async () => {
    const {transaction} = await prepare(STATE.open, {pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD});
    // The sum is 0 both times and the expense is in dollars. In yen it would need a rate, so the
    // text says pending; in dollars no conversion is needed and zero is shown as an amount.
    expect(['JPY', 'USD'].map((currency) => getSumText(0, currency, [transaction]))).toEqual(['Pending...', '$0.00']);
});

const missingCategory = {name: CONST.VIOLATIONS.MISSING_CATEGORY, type: CONST.VIOLATION_TYPES.VIOLATION};

// A problem is spelled out if it is the single one and short. The notice doesn't count as a second
// problem. The long text has 44 characters, and a hold or two tag levels in one violation also
// lead to the general review line.
test.each<[string, TransactionViolations, string, boolean, object]>([
    ['one short problem', [missingCategory], 'Short', false, {text: 'Short'}],
    ['a notice beside it', [missingCategory, {...missingCategory, type: CONST.VIOLATION_TYPES.NOTICE}], 'Short', false, {text: 'Short'}],
    ['two problems', [missingCategory, missingCategory], 'Short', false, REVIEW],
    ['a long text', [missingCategory], 'Long'.repeat(11), false, REVIEW],
    ['a hold beside it', [missingCategory], 'Short', true, REVIEW],
    ['two levels of tags', [{...missingCategory, name: CONST.VIOLATIONS.SOME_TAG_LEVELS_REQUIRED, data: {errorIndexes: [0, 1]}}], 'Short', false, REVIEW],
])('the problem line with %s', (_title, violations, message, isHeld, expected) => {
    expect(getViolationTranslatePath(violations, false, message, isHeld, true)).toEqual(expected);
});

test("a card shows the newest error of each action once, and not another expense's", () => {
    // The second expense gets an ID of its own, since the errors are told apart by the expense
    // that their action belongs to.
    const [own, other] = [anExpense(), anExpense(undefined, {transactionID: '501'})];
    const actions = [
        anExpenseAction(own, {errors: {2: 'Newer', 1: 'Older'}}),
        anExpenseAction(own, {errors: {3: 'Newer'}}),
        anExpenseAction(other, {errors: {4: 'Foreign'}}),
    ];
    // The first action gives "Newer" because key 2 is later than key 1. The second action gives
    // the same text, which is listed once, and "Foreign" falls away with the other expense.
    expect(getUniqueActionErrorsForTransaction(actions, own)).toEqual(['Newer']);
});
