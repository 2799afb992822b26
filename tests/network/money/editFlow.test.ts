/*
 * Tests what happens around a change to an expense when one confirmed command doesn't tell the
 * whole story: pages that open, merges without a connection, refusals that are tried again, and
 * two people at work on one report. A test acts through the actions of a signed-in device and
 * settles the world before it checks what the server had a part in. Several compare the device
 * with a later sign-in of the same person, which shows whether the device and the server came to
 * the same records. A refusal has to be set up before the action that it is meant for.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {WORKSPACE_ID} from '../../../server/demo/studio';
import {TestClient} from '../../../server/testing';
import {findDifferences} from '../compareRecords';
import {setUpTestWorld} from '../testWorld';
import {waitUntil} from '../waitUntil';
import {watchNavigation} from '../watchNavigation';
import {aReceipt, chatWith} from './createWays';
import {editAmount, loadEditActions, readExpense, readReport} from './editWays';
import {spend, track} from './expenseActions';
import {readMoney} from './testConfirmations';
import {readWorkspace} from './workflowActions';

const world = setUpTestWorld(loadEditActions);

const compare = (first: string, second: string) => first.localeCompare(second);

test('the hold switch asks for a reason or ends the hold, and a debt is never rejected', async () => {
    const maya = await world.signIn('maya');
    const [lunch, debt] = [spend(maya, world.findExpenseChat(maya)), spend(maya, chatWith(world, maya, 'tomas'))];
    const {steps} = watchNavigation('/r/1', maya.app.Navigation);
    // Neither expense is held yet, so the switch asks for a reason both times. With the two
    // rejections that makes four calls but only three steps, because rejecting the debt opens
    // nothing.
    for (const {action} of [lunch, debt]) {
        maya.actions.changeMoneyRequestHoldStatus(action);
        maya.actions.rejectMoneyRequestReason(action);
    }
    // From here on the lunch is held, so the same switch now ends the hold and adds no fourth
    // step.
    maya.actions.putOnHold(lunch.transactionID, 'Not yet', lunch.threadID);
    maya.actions.changeMoneyRequestHoldStatus(lunch.action);
    expect(steps).toEqual([
        expect.stringContaining(`hold/team/${lunch.transactionID}/${lunch.threadID}?backTo=%2Fr%2F1`),
        expect.stringContaining(`reject/${lunch.transactionID}/${lunch.reportID}?backTo=%2Fr%2F1`),
        expect.stringContaining(`hold/personal/${debt.transactionID}/${debt.threadID}`),
    ]);
    expect(readExpense(maya, lunch).comment?.hold).toBeUndefined();
    await world.settle();
});

test('a merge opens the first page that has something to ask, and finds the same candidates offline as the server does', async () => {
    const maya = await world.signIn('maya');
    const claim = (fields = {}) => readExpense(maya, spend(maya, world.findExpenseChat(maya), fields));
    // The twin differs from the lunch only by having no receipt, the dinner also by its amount,
    // and the last one has a receipt of its own.
    const [lunch, twin, dinner, photographed] = [claim({receipt: aReceipt()}), claim(), claim({amount: 900}), claim({receipt: aReceipt('other.pdf')})];
    track(maya);
    spend(maya, chatWith(world, maya, 'tomas'));
    const {transactionID} = lunch;
    const readState = () => maya.app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.MERGE_TRANSACTION, transactionID));
    const {steps} = watchNavigation('/r/1', maya.app.Navigation);
    // Six selections lead to four steps, as two of the first three open nothing. Two receipts lead
    // to the receipt page, different amounts to the details, and the twin straight to the
    // confirmation. The twin has to come last, because the state that is read below is that of the
    // last selection.
    for (const selected of [[], [lunch, twin, dinner], [lunch], [lunch, photographed], [lunch, dinner], [lunch, twin]]) {
        maya.actions.setupMergeTransactionDataAndNavigate(transactionID, selected, compare);
    }
    // Takes the word after the number in the path. The page without such a word gives an empty
    // one.
    expect(steps.map((step) => /merge\/\d+\/?(\w*)/.exec(step)?.[1])).toEqual(['', 'receipt', 'details', 'confirmation']);
    // The twin has no receipt, so the lunch's is taken without asking.
    expect(readState()).toMatchObject({sourceTransactionID: twin.transactionID, amount: 1250, receipt: {source: lunch.receipt?.source}});

    await world.settle();
    const find = async (isOffline: boolean) => {
        // The wait below ends at the first eligibleTransactions that it sees. Those of an earlier
        // lookup would end it too soon, so the state is set up anew each time.
        maya.actions.setupMergeTransactionData(transactionID, {targetTransactionID: transactionID});
        maya.actions.getTransactionsForMerging({isOffline, targetTransaction: readExpense(maya, lunch), policy: undefined, report: undefined});
        await waitUntil('there are candidates', () => !!readState()?.eligibleTransactions);
        return readState()
            ?.eligibleTransactions?.filter(({merchant}) => merchant === lunch.merchant)
            .map((one) => one.transactionID)
            .sort();
    };
    expect(await find(true)).toHaveLength(4);
    expect(await find(false)).toEqual(await find(true));
    // When the server refuses the lookup, the device has to come up with the same four by itself.
    await world.refuse(READ_COMMANDS.GET_TRANSACTIONS_FOR_MERGING);
    expect(await find(false)).toHaveLength(4);
});

test('without a connection a merged expense comes to what the chosen amount did in the currency of its report', async () => {
    const maya = await world.signIn('maya');
    const [lunch, hotel] = [spend(maya, world.findExpenseChat(maya)), spend(maya, world.findExpenseChat(maya), {amount: 9000, currency: 'GBP'})];
    await world.settle();
    const [targetTransaction, sourceTransaction] = [readExpense(maya, lunch), readExpense(maya, hotel)];
    // Read after the world has settled and before the connection goes, so it is the amount that
    // the hotel really came to in the report's currency.
    const {convertedAmount} = sourceTransaction;
    await maya.goOffline();
    // The lunch stays as the target but takes the hotel's 90.00 pounds.
    const mergeTransaction = {targetTransactionID: lunch.transactionID, reportID: lunch.reportID, amount: 9000, currency: 'GBP'};
    maya.actions.mergeTransactionRequest({mergeTransaction, targetTransaction, sourceTransaction});
    // The hotel is merged away and the lunch is alone on the report, so the total equals its
    // converted amount.
    expect([readExpense(maya, lunch).convertedAmount, readReport(maya, lunch.reportID)?.total]).toEqual([convertedAmount, convertedAmount]);
    await maya.goOnline();
    await world.settle();
    // The server's answer must not move the amount that the device worked out alone.
    expect(readExpense(maya, lunch).convertedAmount).toBe(convertedAmount);
});

test('what was refused says why until it is tried again', async () => {
    const maya = await world.signIn('maya');
    const [lunch, dinner] = [spend(maya, world.findExpenseChat(maya)), spend(maya, world.findExpenseChat(maya), {amount: 3000})];
    await world.settle();
    const readErrors = () => Object.values(readExpense(maya, lunch).errors ?? {}).filter(Boolean);
    const attempts: Array<[command: Parameters<typeof world.refuse>[0], attempt: () => void]> = [
        [WRITE_COMMANDS.CHANGE_TRANSACTIONS_REPORT, () => maya.actions.changeTransactionsReport([lunch.transactionID], undefined)],
        [
            WRITE_COMMANDS.MERGE_TRANSACTION,
            () => {
                // Read at each attempt, since the attempts before have changed the records. By now
                // the lunch is off its report, because the last attempt of the row above went
                // through, and so the merge names the dinner's report.
                const [targetTransaction, sourceTransaction] = [readExpense(maya, lunch), readExpense(maya, dinner)];
                const mergeTransaction = {targetTransactionID: lunch.transactionID, reportID: dinner.reportID, amount: 1250, currency: 'USD'};
                maya.actions.mergeTransactionRequest({mergeTransaction, targetTransaction, sourceTransaction});
            },
        ],
    ];
    for (const [command, attempt] of attempts) {
        // The second refusal meets the error of the first. There must still be one error and not
        // two.
        for (const _time of ['first', 'second']) {
            await world.refuse(command);
            attempt();
            await world.settle();
            expect(readErrors()).toHaveLength(1);
        }
        // No refusal is set up for this attempt. The old error has to go at once, before any
        // answer, and stay away after it.
        attempt();
        expect(readErrors()).toEqual([]);
        await world.settle();
        expect(readErrors()).toEqual([]);
    }
});

test('an expense that was never made is moved nowhere', async () => {
    const maya = await world.signIn('maya');
    await world.refuse(WRITE_COMMANDS.REQUEST_MONEY);
    // The refusal leaves the expense on the device only, with no counterpart on the server.
    const {transactionID} = spend(maya, world.findExpenseChat(maya));
    await world.settle();
    // Taken after the refusal has come in, so that its errors are in both readings and any
    // difference comes from the move.
    const before = await maya.readRecords();
    maya.actions.changeTransactionsReport([transactionID], undefined);
    expect(findDifferences(await maya.readRecords(), before)).toEqual([]);
});

test('an approver sees what a merge and a change of workspace leave of two reports', async () => {
    const [priya, maya] = [await world.signIn('priya'), await world.signIn('maya')];
    const create = () => priya.actions.createNewReport({accountID: priya.accountID}, readWorkspace(priya, FESTIVAL_ID));
    const [lisbon, porto] = [create(), create()];
    // With the tram below, Lisbon has 3000 + 200 = 3200 and Porto 700. The ferry has no category,
    // which gives the violation that the merge later clears.
    const [taxi, ferry] = [spend(priya, lisbon, {amount: 3000}), spend(priya, porto, {amount: 700, category: ''})];
    spend(priya, lisbon, {amount: 200, merchant: 'Tram'});
    await world.settle();
    // Sets what Maya's device learned step by step against a new sign-in, then returns both
    // reports, the taxi and the ferry in that order.
    const look = async () => {
        await world.settle();
        const {reports, expenses} = readMoney(maya);
        expect(findDifferences({reports, expenses}, readMoney(await world.signIn('maya')))).toEqual([]);
        return [reports[lisbon.reportID], reports[porto.reportID], expenses[taxi.transactionID], expenses[ferry.transactionID]];
    };
    expect(await look()).toMatchObject([{total: -3200}, {total: -700}, {}, {violations: ['missingCategory']}]);

    // The ferry is kept and the taxi goes. The ferry takes the taxi's 30.00, so Porto comes to
    // 3000 and Lisbon keeps the 200 of the tram. The taxi then reads as undefined.
    const [targetTransaction, sourceTransaction] = [readExpense(priya, ferry), readExpense(priya, taxi)];
    const chosen = {amount: 3000, currency: 'USD', category: 'Production: Sound', reportID: porto.reportID};
    priya.actions.mergeTransactionRequest({mergeTransaction: {targetTransactionID: ferry.transactionID, ...chosen}, targetTransaction, sourceTransaction});
    expect(await look()).toMatchObject([{total: -200, transactionCount: 1}, {total: -3000, transactionCount: 1}, undefined, {violations: []}]);

    // The category that was chosen in the merge belongs to the first workspace, so moving the
    // report to the other one puts it out of policy. The totals stay.
    priya.actions.changeReportPolicy(readReport(priya, porto.reportID), readWorkspace(priya, WORKSPACE_ID));
    expect(await look()).toMatchObject([{total: -200}, {policyID: WORKSPACE_ID, total: -3000}, undefined, {violations: ['categoryOutOfPolicy']}]);
});

test('a report that the device let go with its last expense comes back when the other has added one meanwhile', async () => {
    const [maya, tomas] = [await world.signIn('maya'), await world.signIn('tomas')];
    const chat = world.findChat(maya, tomas);
    const tickets = spend(maya, chat, {amount: 3000});
    await world.settle();
    await maya.goOffline();
    // The tickets are the only expense there, so the device lets the whole report go before the
    // server has heard of it.
    maya.actions.deleteMoneyRequest(tickets);
    expect(readReport(maya, tickets.reportID)).toBeUndefined();
    // Tomas knows nothing of the deletion, so his lunch still lands on the same report.
    spend(tomas, chat);
    await world.settle();
    await maya.goOnline();
    await world.settle();
    // The 30.00 are gone and the 12.50 of Tomas are left, so he is now the owner.
    expect(readReport(maya, tickets.reportID)).toMatchObject({total: 1250, ownerAccountID: tomas.accountID, transactionCount: 1});
    expect(findDifferences(readMoney(maya), readMoney(await world.signIn('maya')))).toEqual([]);
});

test.each([
    ['beside another', true],
    ['with the report that it began', false],
])('a refused expense is deleted on the device alone, and changes no total: %s', async (_title, hasOther) => {
    const maya = await world.signIn('maya');
    const chat = world.findExpenseChat(maya);
    // With another expense the report is there beforehand. Without one the refused expense begins
    // it, and the report has to go along with it.
    if (hasOther) {
        spend(maya, chat, {amount: 3000});
    }
    await world.settle();
    const before = readMoney(maya);
    await world.refuse(WRITE_COMMANDS.REQUEST_MONEY);
    const refused = spend(maya, chat);
    await world.settle();
    // Without a connection no answer can help, so the device must clear up by itself.
    await maya.goOffline();
    maya.actions.deleteMoneyRequest(refused);
    expect(readMoney(maya)).toEqual(before);
    expect(await maya.findLeftovers()).toEqual([]);
});

test('the server keeps its own rules about who holds, rejects and changes', async () => {
    const [priya, maya] = [await world.signIn('priya'), await world.signIn('maya')];
    const lunch = spend(priya, world.findExpenseChat(priya));
    const {transactionID, reportID} = lunch;
    // Speaks to the server directly, past the checks that a device makes before it sends.
    const client = new TestClient(world.server.url);
    await client.signIn('priya@example.com');
    const rejection = {transactionID, reportID, comment: 'No', rejectedActionReportActionID: rand64(), rejectedCommentReportActionID: rand64()};
    priya.actions.submitReport(readReport(priya, reportID));
    await world.settle();
    maya.actions.putOnHold(transactionID, 'Which client?', lunch.threadID);
    await world.settle();
    // The requests are sent one after the other as Priya. The hold is Maya's and the report waits
    // for her, so each one is turned down.
    const answers = [
        await client.send('UnholdMoneyRequest', {transactionID, reportActionID: rand64()}),
        await client.send('HoldMoneyRequest', {transactionID, comment: 'Mine', reportActionID: rand64(), commentReportActionID: rand64()}),
        await client.send('RejectMoneyRequest', rejection),
    ];
    expect(answers.map(({jsonCode}) => jsonCode)).toEqual([403, 403, 403]);

    // What is approved may still be described by its approver, but its amount stands.
    maya.actions.approveMoneyRequest(readReport(maya, reportID));
    maya.actions.updateMoneyRequestCategory({transactionID, category: 'Travel'});
    // Sent after the approval, so the amount has to stay at 12.50, while the category before it
    // goes through.
    editAmount(maya, lunch, 1);
    await world.settle();
    expect(readMoney(priya).expenses[transactionID]).toMatchObject({category: 'Travel', amount: -1250});
});
