/*
 * Plays two cases in which a device makes an expense's thread by itself while offline, and the
 * server has moved on before it returns. A bare client creates the expenses, one device goes
 * offline and acts, somebody else changes the server, and then the device comes back and both
 * sides are compared. The report has to be opened before going offline, because the offline steps
 * read the expense's action from the device's own records.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {createID} from '../../../server/records/builders';
import {TestClient} from '../../../server/testing';
import {findErrors} from '../compareRecords';
import {setUpTestWorld} from '../testWorld';
import {waitUntil} from '../waitUntil';
import {loadMoneyActions} from './expenseActions';

const world = setUpTestWorld(() => ({...loadMoneyActions(), ...(require('@/libs/actions/Report') as typeof import('@/libs/actions/Report'))}));
const {REPORT, REPORT_ACTIONS} = KORUNDKEYS.COLLECTION;

test('what is said after a hold goes to the thread that a colleague has opened meanwhile', async () => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    const {store} = world.server.services;
    const client = new TestClient(world.server.url);
    await client.signIn('priya@example.com');
    const transactionID = createID();
    // Nobody has opened this one yet, as one that came from a mail.
    const lunch = {amount: 1250, currency: 'USD', created: '2026-01-15', merchant: 'Noodle Bar'};
    // The request names no thread, and no device's actions are involved, so neither Maya nor Priya
    // has made one at this point.
    await client.send('RequestMoney', {...lunch, transactionID, reportActionID: createID(), chatReportID: world.findExpenseChat(priya).reportID});
    await world.settle();
    const findAction = () => store.findActionOfExpense(transactionID);
    const {reportID = '', action} = findAction() ?? {};
    const readAction = ({app}: typeof maya) => app.Korund.get(memberKey(REPORT_ACTIONS, reportID))?.[action?.reportActionID ?? ''];
    await Promise.all([maya, priya].map((device) => device.openReport(reportID)));

    await maya.goOffline();
    maya.actions.putOnHold(transactionID, 'Whose is it?');
    // This is the ID that Maya's device chose while putting the expense on hold. It has to be read
    // now, since the server's ID replaces it once she is back.
    const threadID = readAction(maya)?.childReportID ?? '';
    maya.actions.addComment(threadID, threadID, [], 'I will ask');
    // Priya is still online, so her thread reaches the server first. Settling before Maya returns
    // keeps the two from racing.
    priya.actions.ensureExpenseThreadID(readAction(priya));
    await world.settle();
    await maya.goOnline();
    await world.settle();

    const realID = findAction()?.action.childReportID ?? '';
    // Without a real conflict between the two IDs the checks below would prove nothing.
    expect(realID).not.toBe(threadID);
    const said = store.actions.readPage(realID, 9).actions.map(({message}) => JSON.stringify(message));
    expect(said).toEqual(expect.arrayContaining([expect.stringContaining('Whose is it?'), expect.stringContaining('I will ask')]));
    await waitUntil('the thread that was made here has gone', () => !maya.app.Korund.get(memberKey(REPORT, threadID)));
    expect(await maya.findDifferencesFromServer(reportID, realID)).toEqual([]);
    expect(findErrors(await maya.readRecords())).toEqual([]);
});

test('an expense that was looked at offline and had gone by then leaves no empty chat behind, unless something was written there', async () => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    const client = new TestClient(world.server.url);
    await client.signIn('priya@example.com');
    const [reportID, chatReportID] = [createID(), world.findExpenseChat(priya).reportID];
    const lunch = {amount: 1250, currency: 'USD', created: '2026-01-15', chatReportID, iouReportID: reportID};
    const ids = ['Looked at', 'Written to', 'Kept'].map((merchant) => ({merchant, transactionID: createID(), reportActionID: createID()}));
    for (const expense of ids) {
        await client.send('RequestMoney', {...lunch, ...expense});
    }
    await Promise.all([maya, priya].map((device) => device.openReport(reportID)));
    await world.settle();

    await maya.goOffline();
    // Only the first two expenses get a thread, and only those two are deleted below. The third
    // one keeps the report from running empty.
    const [lookedAt, writtenTo] = ids.map(({reportActionID}) => {
        const action = maya.app.Korund.get(memberKey(REPORT_ACTIONS, reportID))?.[reportActionID];
        return maya.actions.createTransactionThreadReport(maya.app.Korund.get(memberKey(REPORT, reportID)), action)?.reportID ?? '';
    });
    maya.actions.addComment(writtenTo ?? '', writtenTo ?? '', [], 'Whose is it?');
    for (const {transactionID} of ids.slice(0, 2)) {
        await client.send('DeleteMoneyRequest', {transactionID, reportActionID: createID()});
    }
    await maya.goOnline();
    await world.settle();
    const readChat = (id = '') => maya.app.Korund.get(memberKey(REPORT, id));
    // The untouched thread is gone altogether, while the one with a comment stays and carries an
    // error, so that the text isn't lost silently.
    expect([readChat(lookedAt), readChat(writtenTo)]).toEqual([undefined, expect.objectContaining({errorFields: expect.anything()})]);
});
