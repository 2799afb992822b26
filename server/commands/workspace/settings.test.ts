import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {FESTIVAL_ID} from '../../demo/festival';
import {findValue, type RunningServer, startServer, TestClient} from '../../testing';

const {COLLECTION} = KORUNDKEYS;

let server: RunningServer;
let maya: TestClient;
let priya: TestClient;

beforeAll(async () => {
    server = await startServer();
    [maya, priya] = [new TestClient(server.url), new TestClient(server.url)];
    await maya.signIn('maya@example.com');
    await priya.signIn('priya@example.com');
});
afterAll(() => server.close());

const categoryName = 'Travel: Flights';

test.each([
    ['SetPolicyExpenseMaxAge', {maxExpenseAge: 90}, {maxExpenseAge: 90}],
    ['SetPolicyAttendeeTrackingEnabled', {enabled: false}, {isAttendeeTrackingEnabled: false}],
    ['UpdateCustomRules', {description: '<strong>Keep receipts.</strong><script>x</script>'}, {customRules: '<strong>Keep receipts.</strong>'}],
] as const)('%s changes the workspace for its members', async (command, sent, stored) => {
    const key = memberKey(COLLECTION.POLICY, FESTIVAL_ID);
    const {lastUpdateID} = await priya.send('OpenApp');
    expect((await priya.send(command, {policyID: FESTIVAL_ID, ...sent})).jsonCode).toBe(403);
    expect((await maya.send(command, {policyID: FESTIVAL_ID, ...sent})).jsonCode).toBe(200);
    expect(findValue(await priya.send('GetMissingKorundMessages', {updateIDFrom: Number(lastUpdateID)}), key)).toMatchObject(stored);
    expect(server.services.store.get(key)).toMatchObject(stored);
});

test.each([
    ['UpdatePolicyCategoryGLCode', {glCode: '6100'}, {'GL Code': '6100'}],
    ['SetPolicyCategoryMaxAmount', {maxExpenseAmount: 50_000, expenseLimitType: 'expense'}, {maxExpenseAmount: 50_000, expenseLimitType: 'expense'}],
    ['SetPolicyCategoryMaxAmount', {maxExpenseAmount: null, expenseLimitType: 'daily'}, {expenseLimitType: 'daily'}],
    ['SetPolicyCategoryDescriptionRequired', {areCommentsRequired: true}, {areCommentsRequired: true}],
] as const)('%s with %j changes one category', async (command, sent, stored) => {
    const read = () => server.services.store.get(memberKey(COLLECTION.POLICY_CATEGORIES, FESTIVAL_ID)) ?? {};
    const {[categoryName]: _before, ...others} = read();
    expect((await maya.send(command, {policyID: FESTIVAL_ID, categoryName, ...sent})).jsonCode).toBe(200);
    const {[categoryName]: category, ...othersNow} = read();
    expect(category).toMatchObject(stored);
    expect(category?.maxExpenseAmount).toBe('maxExpenseAmount' in stored ? stored.maxExpenseAmount : undefined);
    expect(othersNow).toEqual(others);
    for (const unknown of ['No such category', 'constructor']) {
        expect((await maya.send(command, {policyID: FESTIVAL_ID, categoryName: unknown, ...sent})).jsonCode).toBe(404);
    }
});

test('tags are switched on their own level', async () => {
    const read = () => server.services.store.get(memberKey(COLLECTION.POLICY_TAGS, FESTIVAL_ID)) ?? {};
    const {City: _city, ...others} = read();
    const place = {policyID: FESTIVAL_ID, tagListIndex: 1};
    expect((await maya.send('SetPolicyTagsEnabled', {...place, tags: '[{"name": "Boston", "enabled": false}]'})).jsonCode).toBe(200);
    expect((await maya.send('SetPolicyTagsRequired', {...place, requireTagList: true})).jsonCode).toBe(200);
    const {City, ...othersNow} = read();
    expect(City).toMatchObject({required: true, tags: {Boston: {name: 'Boston', enabled: false}, Lisbon: {enabled: true}}});
    expect(othersNow).toEqual(others);
    expect((await maya.send('SetPolicyTagsEnabled', {...place, tags: '[{"name": "Dock Hall", "enabled": false}]'})).jsonCode).toBe(404);
    expect((await maya.send('SetPolicyTagsRequired', {...place, tagListIndex: 3, requireTagList: true})).jsonCode).toBe(404);
});

test('a rule counts for the expenses that are there already', async () => {
    const {store} = server.services;
    const countOverLimit = () =>
        store
            .listReportsOfPolicy(FESTIVAL_ID)
            .flatMap(({reportID}) => store.listTransactionsOfReport(reportID))
            .filter((transactionID) => store.get(memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transactionID))?.some(({name}) => name === 'overLimit')).length;
    expect(countOverLimit()).toBe(0);
    await maya.send('SetPolicyRulesEnabled', {policyID: FESTIVAL_ID, enabled: true});
    await maya.send('SetPolicyExpenseMaxAmount', {policyID: FESTIVAL_ID, maxExpenseAmount: 500});
    expect(countOverLimit()).toBeGreaterThan(0);
});
