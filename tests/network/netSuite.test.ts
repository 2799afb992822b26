/*
 * Follows changes to NetSuite's custom segments through lost connections, overlapping requests and
 * refusals. `signIn` gives the workspace the segments A and B, `change` turns short steps such as
 * "A>D" into the app's actions, and `show` and `listOnServer` turn both sides back into short
 * strings. The two are compared separately, since a device may go on showing entries that the
 * server doesn't have.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {NetSuiteConfig, NetSuiteCustomSegment, OfflineFeedback} from '@/types';
import {WORKSPACE_ID as ID} from '../../server/demo/studio';
import type {TestDevice} from './TestDevice';
import {setUpTestWorld} from './testWorld';
import {waitUntil} from './waitUntil';

// Custom segments are one list on the server, which each change sends whole. On the device each entry has marks of its own.

const COMMAND = 'UpdateNetsuiteCustomSegments';

/**
 * Required inside the function and not imported at the top, so that nothing of the app loads
 * before the test world calls it. The `typeof import` parts are only types and load nothing.
 */
const loadActions = () => ({
    ...(require('@/libs/actions/connections/netsuiteCustomFields') as typeof import('@/libs/actions/connections/netsuiteCustomFields')),
    ...(require('@/libs/actions/Policy/openPolicyAccountingPage') as typeof import('@/libs/actions/Policy/openPolicyAccountingPage')),
});
type Device = TestDevice<ReturnType<typeof loadActions>>;

const world = setUpTestWorld(loadActions);

/**
 * The IDs come from the first name, so 'A' gets `idA` and `custcol_A`. A renaming changes
 * `segmentName` alone, and the entry then called D still has the IDs of A.
 */
const segment = (name: string): NetSuiteCustomSegment => ({segmentName: name, internalID: `id${name}`, scriptID: `custcol_${name}`, mapping: 'TAG'});

/**
 * A missing connection gives an empty object, so callers can take the marks out of it without
 * asking first.
 */
const readConfig = ({app}: Device): NetSuiteConfig & OfflineFeedback =>
    app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, ID))?.connections?.netsuite?.options?.config ?? {};
const listNames = (config: NetSuiteConfig | undefined) => config?.syncOptions?.customSegments?.map(({segmentName}) => segmentName) ?? [];
const listOnServer = () => listNames(world.server.services.store.getPolicy(ID)?.connections?.netsuite?.options?.config);

/** "C refused!" is an addition that the server did not take. */
function show(device: Device): string[] {
    const config = readConfig(device);
    const rows = device.actions.listCustomFields(config, 'customSegments');
    const {pendingFields, errorFields} = config;
    // A mark counts as an orphan if it is set but none of the rows has its key. No expected list
    // contains such a line, so a mark that outlives its entry makes the comparison fail.
    const orphans = Object.entries({...pendingFields, ...errorFields}).filter(([key, mark]) => mark && !rows.some((row) => row.key === key));
    return [
        ...rows.map(({key, entry, isRefused}) => {
            const name = 'segmentName' in entry ? entry.segmentName : '';
            // Joins the parts that exist, then adds "!" for an error. An addition made offline
            // becomes "C add", a refused one "C refused!", and an old entry whose change was
            // refused "A!".
            return [name, isRefused && 'refused', pendingFields?.[key]].filter(Boolean).join(' ') + (errorFields?.[key] ? '!' : '');
        }),
        ...orphans.map(([key]) => `a mark without an entry: ${key}`),
    ];
}

/** What people do: "+C" adds, "-A" removes, "A>B" renames. */
function change(device: Device, step: string): void {
    const {addNetSuiteCustomField, listCustomFields, removeNetSuiteCustomField, updateNetSuiteCustomField} = device.actions;
    // "+C" gives C and no second name; "A>D" gives A and D.
    const [from = '', to = ''] = step.replace(/^[+-]/, '').split('>');
    const rows = listCustomFields(readConfig(device), 'customSegments');
    // The place is counted among the rows the device lists, deleted ones included. After "-A"
    // offline, A still stands at 0 and B at 1, so places from the server's list would hit the
    // wrong entry.
    const position = rows.findIndex(({entry}) => 'segmentName' in entry && entry.segmentName === from);
    if (step.startsWith('+')) {
        addNetSuiteCustomField(ID, 'customSegments', segment(from));
    } else if (step.startsWith('-')) {
        removeNetSuiteCustomField(ID, 'customSegments', position);
    } else {
        updateNetSuiteCustomField(ID, 'customSegments', position, {...(rows[position]?.entry ?? segment(from)), segmentName: to});
    }
}

/**
 * The segments have to be in the store before the login, so that the device starts with them.
 */
async function signIn(): Promise<Device> {
    const {store} = world.server.services;
    const key = memberKey(KORUNDKEYS.COLLECTION.POLICY, ID);
    const options = {config: {syncOptions: {customSegments: [segment('A'), segment('B')]}}};
    // What was read is a workspace.
    store.set(key, {...store.getPolicy(ID), connections: {netsuite: {options}}} as never);
    return world.signIn('maya');
}

async function comeBack(device: Device): Promise<void> {
    await device.goOnline();
    await world.settle();
}

// The second list is what the device shows while offline, the third what both sides have later. C
// stays an addition when it is renamed to D, and A remains one update after two renamings. An
// entry added and removed offline is still shown as deleted, but must never reach the server.
test.each([
    [
        ['-A', '+C'],
        ['A delete', 'B', 'C add'],
        ['B', 'C'],
    ],
    [['-A', '-B', '+C', 'C>D'], ['A delete', 'B delete', 'D add'], ['D']],
    [
        ['+C', '-C'],
        ['A', 'B', 'C delete'],
        ['A', 'B'],
    ],
    [
        ['A>D', '-B', '+C', 'D>E'],
        ['E update', 'B delete', 'C add'],
        ['E', 'C'],
    ],
] as const)('%j without a connection', async (steps, meanwhile, afterwards) => {
    const device = await signIn();
    await device.goOffline();
    for (const step of steps) {
        change(device, step);
    }
    expect(show(device)).toEqual(meanwhile);
    // Nothing depends on what the app remembers.
    await device.restart();
    await comeBack(device);
    // Bare names are expected from the device, so this also proves that no mark is left: "C add"
    // has to have become "C".
    expect([listOnServer(), show(device)]).toEqual([afterwards, afterwards]);
});

test.each([
    ['both accepted', [], ['D', 'B', 'C'], ['D', 'B', 'C']],
    ['the first refused', [1], ['A', 'B', 'C'], ['A!', 'B', 'C']],
    ['the second refused', [2], ['D', 'B'], ['D', 'B', 'C refused!']],
    ['both refused', [1, 2], ['A', 'B'], ['A!', 'B', 'C refused!']],
] as const)('an addition while the answer to a change is awaited: %s', async (_name, refused, onServer, shown) => {
    const device = await signIn();
    let count = 0;
    // Adds C while the first write is still on its way, which makes a second one. The numbers in
    // `refused` count these writes from 1. If only the first is refused, the server must end with
    // A, B, C, so the second list may not carry the refused name D.
    world.beforeWrite = async (command) => {
        if (command === COMMAND) {
            count += 1;
            // Without this condition the write caused by "+C" would add yet another C, and so on.
            if (count === 1) {
                change(device, '+C');
            }
            if (refused.some((one) => one === count)) {
                await world.refuse(COMMAND);
            }
        }
    };
    change(device, 'A>D');
    await world.settle();
    expect([listOnServer(), show(device)]).toEqual([onServer, shown]);
});

test.each([
    // Old entries are as they were, and nothing that was typed is lost. Saving it once more tries again.
    [['A>D', '-B', '+C'], ['A!', 'B!', 'C refused!'], 'C>E', ['A!', 'B!', 'E'], ['A', 'B', 'E']],
    [['-A'], ['A!', 'B'], '-A', ['B'], ['B']],
    // What was refused stays behind what the server has, until it is dismissed.
    [['+C'], ['A', 'B', 'C refused!'], '+D', ['A', 'B', 'D', 'C refused!'], ['A', 'B', 'D']],
    [['+C', '+D'], ['A', 'B', 'C refused!', 'D refused!'], '-C', ['A', 'B', 'D refused!'], ['A', 'B']],
] as const)('%j, refused: %j; then "%s"', async (steps, refused, next, afterwards, onServer) => {
    const device = await signIn();
    await device.goOffline();
    for (const step of steps) {
        change(device, step);
    }
    // Has to be set before the device comes back, since the waiting changes are sent then. The
    // change in `next` is accepted again.
    await world.refuse(COMMAND);
    await comeBack(device);
    expect([listOnServer(), show(device)]).toEqual([['A', 'B'], refused]);
    // Whoever looks at the accounting page gets the server's list.
    device.actions.openPolicyAccountingPage(ID);
    const {POLICY_HAS_CONNECTIONS_DATA_BEEN_FETCHED: HAS_FETCHED} = KORUNDKEYS.COLLECTION;
    // Without waiting, the next check would pass before the server's list had arrived and would
    // prove nothing. That list has only A and B, and it mustn't wipe out the refused entries or
    // their marks.
    await waitUntil('the list has come', () => !!device.app.Korund.get(memberKey(HAS_FETCHED, ID)));
    expect(show(device)).toEqual(refused);
    change(device, next);
    await world.settle();
    expect([listOnServer(), show(device)]).toEqual([onServer, afterwards]);
});

test('a refused change between two accepted ones', async () => {
    const device = await signIn();
    change(device, '+C');
    await world.settle();
    await world.refuse(COMMAND);
    change(device, '-B');
    await world.settle();
    expect(show(device)).toEqual(['A', 'B!', 'C']);
    change(device, '-A');
    await world.settle();
    // B is still on the server, because its removal was refused and the later removal of A doesn't
    // repeat it.
    expect([listOnServer(), show(device)]).toEqual([
        ['B', 'C'],
        ['B!', 'C'],
    ]);
});

test('a refused custom list takes nothing away from a segment that was accepted with it', async () => {
    const device = await signIn();
    const {addNetSuiteCustomField, listCustomFields} = device.actions;
    await device.goOffline();
    addNetSuiteCustomField(ID, 'customLists', {listName: 'Grants', internalID: '101', transactionFieldID: 'custcol_grant', mapping: 'TAG'});
    change(device, '-A');
    change(device, '+C');
    await world.refuse('UpdateNetsuiteCustomLists');
    await comeBack(device);
    // Marks of the custom list lie in the same config but belong to no segment, so `show` could
    // add them as orphans. Only the two segments matter here.
    expect([listOnServer(), show(device).slice(0, 2)]).toEqual([
        ['B', 'C'],
        ['B', 'C'],
    ]);
    expect(listCustomFields(readConfig(device), 'customLists')).toMatchObject([{entry: {listName: 'Grants'}, isRefused: true}]);
});
