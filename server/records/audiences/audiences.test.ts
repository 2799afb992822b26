import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {FESTIVAL_ID} from '../../demo/festival';
import {FESTIVAL_FUND_ID} from '../../demo/year';
import {findValue, type RunningServer, startServer, TestClient} from '../../testing';

const {COLLECTION} = KORUNDKEYS;
const PRIYA = 'priya@example.com';

let server: RunningServer;
let maya: TestClient;
let priya: TestClient;

beforeEach(async () => {
    server = await startServer();
    [maya, priya] = [new TestClient(server.url), new TestClient(server.url)];
    await maya.signIn('maya@example.com');
    await priya.signIn(PRIYA);
});
afterEach(() => server.close());

const FOR_ADMINS = [`cards_${FESTIVAL_FUND_ID}_`, `sharedNVP_private_domainMember_${FESTIVAL_FUND_ID}`];
const FOR_MEMBERS = [`policy_${FESTIVAL_ID}`, `policyCategories_${FESTIVAL_ID}`, `policyTags_${FESTIVAL_ID}`];

/** What a device has of these records after the changes, and what a new one gets. */
async function readBoth(since: unknown): Promise<[told: string[], begun: string[]]> {
    const read = (updates: Array<{key: string; value: unknown}> = []) => {
        const held = new Set<string>();
        for (const {key, value} of updates) {
            if (value === null) {
                held.delete(key);
            } else {
                held.add(key);
            }
        }
        return [...FOR_MEMBERS, ...FOR_ADMINS].filter((beginning) => [...held].some((key) => key.startsWith(beginning)));
    };
    const told = await priya.send('GetMissingKorundMessages', {updateIDFrom: Number(since)});
    return [read(told.korundData), read((await priya.send('OpenApp')).korundData)];
}

test('a role brings what goes with it and takes it along, on an old device as on a new one', async () => {
    const {lastUpdateID} = await priya.send('OpenApp');
    const setRole = (role: string) => maya.send('UpdateWorkspaceMembersRole', {policyID: FESTIVAL_ID, employees: JSON.stringify([{email: PRIYA, role}])});
    await setRole('admin');
    const [told, begun] = await readBoth(lastUpdateID);
    expect(told).toEqual(expect.arrayContaining(FOR_ADMINS));
    expect(begun).toEqual([...FOR_MEMBERS, ...FOR_ADMINS]);
    await setRole('user');
    expect((await readBoth(lastUpdateID))[0]).not.toEqual(expect.arrayContaining([FOR_ADMINS[0]]));
    expect((await readBoth(lastUpdateID))[1]).toEqual(FOR_MEMBERS);

    await maya.send('DeleteMembersFromWorkspace', {policyID: FESTIVAL_ID, emailList: PRIYA});
    expect(await readBoth(lastUpdateID)).toEqual([[], []]);
    await maya.send('AddMembersToWorkspace', {policyID: FESTIVAL_ID, employees: JSON.stringify([{email: PRIYA, role: 'admin'}])});
    expect(await readBoth(lastUpdateID)).toEqual([
        [...FOR_MEMBERS, ...FOR_ADMINS],
        [...FOR_MEMBERS, ...FOR_ADMINS],
    ]);
});

test("a domain and its settings are its admins'", async () => {
    const domain = {accountID: 9100, email: '+@tidewater.example', [`${COLLECTION.LEDGERRA_ADMIN_ACCESS_PREFIX}1`]: priya.accountID};
    const {services} = server;
    services.store.set(memberKey(COLLECTION.DOMAIN, 9100), domain);
    services.store.set(memberKey(COLLECTION.SAML_METADATA, 9100), {metaIdentity: 'secret'});
    expect(findValue(await priya.send('OpenApp'), 'samlMetadata_9100')).toEqual({metaIdentity: 'secret'});
    expect(JSON.stringify(await maya.send('OpenApp'))).not.toMatch(/(?<!\d)9100(?!\d)/);
});
