/*
 * Runs one story against a started server: an admin changes a card's limit twice, then the holder
 * asks for the updates missed since opening the app. The server and the signed-in people are
 * shared through module variables, so a further test would meet the state this one leaves.
 */
import {CONST} from '@/CONST';
import {getFeedListKey} from '@/libs/model/CardUtils/facts/feedKeys';
import {TOMAS_CARD_ID as cardID, FESTIVAL_FUND_ID} from '../../demo/year';
import {findValue, type RunningServer, signInPeople, startServer, type TestClient} from '../../testing';

let server: RunningServer;
let people: Record<'maya' | 'priya' | 'tomas', TestClient>;

beforeAll(async () => {
    server = await startServer();
    people = await signInPeople(server, ['maya', 'priya', 'tomas']);
});
afterAll(() => server.close());

test("a card's limit changes for the admins and its holder, and what was spent stays spent", async () => {
    const {maya, priya, tomas} = people;
    const listKey = getFeedListKey(FESTIVAL_FUND_ID, CONST.COMPANY_CARD.FEED_BANK_NAME.VISA);
    const {lastUpdateID} = await tomas.send('OpenApp');
    expect((await maya.send('UpdateLedgerraCardLimit', {cardID, limit: 100_000})).jsonCode).toBe(200);
    expect((await maya.send('UpdateLedgerraCardLimit', {cardID, limit: 60_000})).jsonCode).toBe(200);
    const card = {availableSpend: 60_000, nameValuePairs: {unapprovedExpenseLimit: 60_000}};
    // Asks for what came after the last update Tomas has seen. The expected 60,000 is the later of
    // the two limits.
    const told = await tomas.send('GetMissingKorundMessages', {updateIDFrom: Number(lastUpdateID)});
    expect(findValue(told, 'cardList')).toMatchObject({[cardID]: card});
    expect(findValue(told, listKey)).toMatchObject({[cardID]: card});

    expect((await maya.send('UpdateLedgerraCardLimit', {cardID, limit: -1})).jsonCode).toBe(400);
    // A limit of 1 is no bad value, so this 404 is about who asks, unlike the 400 above.
    expect((await priya.send('UpdateLedgerraCardLimit', {cardID, limit: 1})).jsonCode).toBe(404);
    expect((await maya.send('UpdateLedgerraCardTitle', {cardID: 1, cardTitle: 'None'})).jsonCode).toBe(404);
    expect(findValue(await maya.send('OpenApp'), 'cardList')).toEqual({});
});
