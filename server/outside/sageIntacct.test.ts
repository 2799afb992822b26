/*
 * Runs the made-up accounting system through a running test server. One signed-in producer sends
 * commands, the clock is moved on so that the sync behind them takes place, and the outcome is
 * read straight from the server's store. Both tests share the server, the client and one
 * workspace, so what the first leaves behind is still there for the second.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {beginOn} from '../../tests/setup/beginOn';
import {PRODUCER, TOURING_ID} from '../demo/areas/theatre';
import {control, type RunningServer, startServer, TestClient} from '../testing';

let server: RunningServer;
let leena: TestClient;

// Far from midnight, when workspaces are synced by themselves.
beginOn('2027-03-01T12:00:00Z');

beforeAll(async () => {
    server = await startServer({isDev: true});
    leena = new TestClient(server.url);
    await leena.signIn(PRODUCER);
});
afterAll(() => server.close());

/**
 * Moves the server's clock on by a minute, because a command only orders a sync and its result is
 * not looked for before this.
 */
const pass = () => control(server.url, {do: 'moveClock', milliseconds: 60_000});
const readConnection = () => server.services.store.getPolicy(TOURING_ID)?.connections?.intacct;
const readTags = (list: string) => {
    const lists = server.services.store.get(memberKey(KORUNDKEYS.COLLECTION.POLICY_TAGS, TOURING_ID)) ?? {};
    // A list counts only if it is a property of its own, so an inherited name such as
    // 'constructor' is no list. A list that is missing reads as no tags.
    return Object.hasOwn(lists, list) ? Object.keys(lists[list]?.tags ?? {}) : [];
};
const connect = async (password: string) => {
    // The code is 200 even for a wrong password. Whether the password was right shows in lastSync
    // after the pass.
    expect((await leena.send('ConnectPolicyToSageIntacct', {policyID: TOURING_ID, companyID: 'lantern', userID: 'leena', password})).jsonCode).toBe(200);
    await pass();
};

test('it is connected with the right password, which nobody can read afterwards; another entity has other places', async () => {
    await connect('wrong');
    expect(readConnection()).toMatchObject({lastSync: {isAuthenticationError: true}});
    // Set while the connection is still refused, so that the next sign-in has a setting to keep.
    await leena.send('UpdateSageIntacctLocationsMapping', {policyID: TOURING_ID, mapping: 'TAG'});
    await connect('so-secret');
    // Whoever signs in again keeps the settings.
    expect(readConnection()).toMatchObject({lastSync: {isSuccessful: true, isAuthenticationError: false}, config: {mappings: {locations: 'TAG'}}});
    expect(JSON.stringify(server.services.store.getPolicy(TOURING_ID))).not.toContain('so-secret');
    // No entity is chosen yet, so the two places of each of the two entities arrive together.
    expect(readTags('Locations')).toHaveLength(4);

    // Every plain object inherits this name, so a careless lookup would take it for an entity.
    expect((await leena.send('UpdateSageIntacctEntity', {policyID: TOURING_ID, entity: 'constructor'})).jsonCode).toBe(404);
    await leena.send('UpdateSageIntacctEntity', {policyID: TOURING_ID, entity: '200'});
    await pass();
    expect(readConnection()?.config.entity).toBe('200');
});

test('a dimension becomes tags, whatever it is called, and takes them along', async () => {
    await connect('so-secret');
    const save = async (...names: string[]) => {
        const dimensions = JSON.stringify(names.map((dimension) => ({dimension, mapping: 'TAG'})));
        return (await leena.send('UpdateSageIntacctUserDimension', {policyID: TOURING_ID, dimensions})).jsonCode;
    };
    expect(await save('constructor', 'a/b')).toBe(200);
    expect([readTags('constructor'), readTags('a/b')].map(({length}) => length)).toEqual([3, 3]);
    // Each save replaces the whole set of dimensions, so the one left out loses its three tags.
    expect(await save('a/b')).toBe(200);
    expect([readTags('constructor'), readTags('a/b')].map(({length}) => length)).toEqual([0, 3]);
    expect(await save('a/b', 'a/b')).not.toBe(200);
});
