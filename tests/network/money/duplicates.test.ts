/*
 * Checks which expenses are marked as duplicates of each other, and what an edit, a dismissal and
 * a move do to those marks. The shared sign-in gives a reader that settles the world first and
 * then turns the stored IDs into positions among the expenses it was handed, so that the expected
 * lists need no generated IDs.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {listDuplicateIDs} from '@/libs/model/ViolationsUtils/facts/marks';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {setUpTestWorld} from '../testWorld';
import {chatWith} from './createWays';
import {editAmount, loadEditActions, readExpense, readReport} from './editWays';
import {LUNCH, type MadeExpense, spend, track} from './expenseActions';

const world = setUpTestWorld(loadEditActions);

async function signIn() {
    const maya = await world.signIn('maya');
    const claim = (fields = {}) => spend(maya, world.findExpenseChat(maya), fields);
    const readDuplicates = async (...expenses: MadeExpense[]) => {
        await world.settle();
        const read = (id: string) => listDuplicateIDs(maya.app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, id)) ?? []);
        // A position is the index in the given list, and a duplicate from outside it would show as
        // -1. The first of three alike reads [1, 2].
        return expenses.map(({transactionID}) =>
            read(transactionID)
                .map((id) => expenses.findIndex((one) => one.transactionID === id))
                .sort(),
        );
    };
    return {maya, claim, readDuplicates};
}

test('expenses are duplicates when person, workspace, sum, currency and day are the same and the merchants alike', async () => {
    const {maya, claim, readDuplicates} = await signIn();
    const priya = await world.signIn('priya');
    // Not handed to the reader, so it would show as -1 if it counted.
    spend(priya, world.findExpenseChat(priya));
    const alike = [claim(), claim({merchant: `${LUNCH.merchant?.toUpperCase()} Ltd.`}), claim({category: 'Materials'})];
    // Each departs from the lunch in one respect, and none may be marked, not even with another of
    // these.
    const others = [
        claim({amount: LUNCH.amount + 1}),
        claim({amount: -LUNCH.amount}),
        claim({currency: 'EUR'}),
        claim({created: '2020-02-02'}),
        claim({merchant: 'Ferry'}),
        spend(maya, world.findExpenseChat(maya, FESTIVAL_ID)),
        spend(maya, chatWith(world, maya, 'tomas')),
        track(maya),
    ];
    expect(await readDuplicates(...alike, ...others)).toEqual([[1, 2], [0, 2], [0, 1], ...others.map(() => [])]);
});

test('an edit or a move can make a duplicate. Those that were all kept keep their marks, and are asked about again with a new one', async () => {
    const {maya, claim, readDuplicates} = await signIn();
    // The keys are the logins of those who dismissed the duplicates.
    const listKept = (...expenses: MadeExpense[]) =>
        expenses.map((expense) => Object.keys(readExpense(maya, expense).comment?.dismissedViolations?.duplicatedTransaction ?? {}));
    const [first, edited, tracked] = [claim(), claim({amount: 1}), track(maya)];
    editAmount(maya, edited, LUNCH.amount);
    expect(await readDuplicates(first, edited, tracked)).toEqual([[1], [0], []]);

    maya.actions.dismissDuplicateTransactionViolation([first.transactionID, edited.transactionID]);
    // The category has no part in the likeness, so marks and dismissal must both outlast this
    // edit.
    maya.actions.updateMoneyRequestCategory({transactionID: first.transactionID, category: 'Materials'});
    expect(await readDuplicates(first, edited, tracked)).toEqual([[1], [0], []]);
    expect(listKept(first, edited)).toEqual([['maya@example.com'], ['maya@example.com']]);

    // The third lunch renews the question, so the dismissals of the first two are gone.
    maya.actions.changeTransactionsReport([tracked.transactionID], readReport(maya, first.reportID));
    expect(await readDuplicates(first, edited, tracked)).toEqual([
        [1, 2],
        [0, 2],
        [0, 1],
    ]);
    expect(listKept(first, edited)).toEqual([[], []]);
});
