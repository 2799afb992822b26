/*
 * Puts records of older forms into the store, runs all migrations through `migrateKorund` and
 * compares what is stored afterwards. Log lines are collected in `logged`, which shows whether a
 * second run still finds work. Store and log are shared by the tests and emptied before each.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {registerLogReceivers} from '@/libs/base/Log';
import {readOnce} from '@/libs/records/readOnce';
import {migrateKorund} from '.';

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS, REPORT, TRANSACTION} = KORUNDKEYS.COLLECTION;
const logged: string[] = [];

beforeAll(() => {
    registerLogReceivers({show: (message) => logged.push(message)});
    Korund.init({keys: KORUNDKEYS});
});

beforeEach(async () => {
    await Korund.clear();
    logged.length = 0;
});

/** Puts a record of an older version into the store, whose form the types don't know any more. */
const put = (key: string, value: unknown) => Korund.multiSet({[key]: value});

// Each row has a key, the old value and the one expected. For the tags, the inner lists come first
// and give null for `Clinic` and `North`; then the outer list gives null for `Region`, which has
// no name itself. `Client` and `Tea` have names and stay.
test.each<[string, string, unknown, unknown]>([
    [
        'the name of a receipt moves into the receipt',
        `${TRANSACTION}1`,
        {transactionID: '1', filename: 'a.jpg', receipt: {source: 'x'}},
        {transactionID: '1', receipt: {source: 'x', filename: 'a.jpg'}},
    ],
    ['a transaction without an ID of its own', `${TRANSACTION}1`, {filename: 'a.jpg'}, {receipt: {filename: 'a.jpg'}}],
    ['an empty name stays', `${TRANSACTION}1`, {filename: ''}, {filename: ''}],
    ['a skin tone that is a text', KORUNDKEYS.PREFERRED_EMOJI_SKIN_TONE, '3', -1],
    ['a skin tone that is a number', KORUNDKEYS.PREFERRED_EMOJI_SKIN_TONE, 3, 3],
    ['the skin tone 0', KORUNDKEYS.PREFERRED_EMOJI_SKIN_TONE, 0, 0],
    [
        'a category without a name',
        `${POLICY_CATEGORIES}1`,
        {Fees: {name: 'Fees', enabled: false}, Rent: {enabled: true}},
        {Fees: {name: 'Fees', enabled: false}},
    ],
    [
        'tags without a name',
        `${POLICY_TAGS}1`,
        {Client: {name: 'Client', tags: {Tea: {name: 'Tea'}, Clinic: {pendingFields: {}}}}, Region: {tags: {North: {enabled: true}}}},
        {Client: {name: 'Client', tags: {Tea: {name: 'Tea'}}}},
    ],
    [
        'what is left of rates and members',
        `${POLICY}1`,
        {
            customUnits: {1: {rates: {a: {customUnitRateID: 'a'}, b: {enabled: false}}}},
            employeeList: {'ada@example.com': {role: 'user'}, 'ben@example.com': {}},
        },
        {customUnits: {1: {rates: {a: {customUnitRateID: 'a'}}}}, employeeList: {'ada@example.com': {role: 'user'}}},
    ],
    [
        'what is left of the member of a group',
        `${REPORT}1`,
        {participants: {1: {notificationPreference: 'always'}, 2: {pendingFields: {}}}},
        {participants: {1: {notificationPreference: 'always'}}},
    ],
    ['IDs that are numbers', `${POLICY}1`, {chatReportIDAdmins: 12, chatReportIDAnnounce: '7'}, {chatReportIDAdmins: '12', chatReportIDAnnounce: '7'}],
])('%s', async (_name, key, before, after) => {
    await put(key, before);
    await migrateKorund();
    // The cast only satisfies the types, as the rows use keys of several kinds.
    expect(await readOnce(key as typeof KORUNDKEYS.PREFERRED_EMOJI_SKIN_TONE)).toEqual(after);

    // Drops the lines of the first run, which did have work to report.
    logged.length = 0;
    await migrateKorund();
    // A second run must change nothing: each migration may only say that it was skipped, so the
    // start and finish lines are all that remains. A migration that converted its own result again
    // would leave another line here.
    expect(logged.filter((line) => !line.includes('Skipped'))).toEqual(['[Migrate Korund] start', expect.stringMatching(/finished in \d+ms$/)]);
});

// Policy 1 is converted by a merge of the collection that doesn't name policy 2. Were the
// collection replaced instead, policy 2 would be lost.
test('other members of a collection stay as they are', async () => {
    await put(`${POLICY}1`, {chatReportIDAdmins: 12});
    await put(`${POLICY}2`, {name: 'Office'});
    await migrateKorund();
    expect(await readOnce(memberKey(POLICY, '2'))).toEqual({name: 'Office'});
});
