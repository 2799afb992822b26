import {isRecord} from '@/common/isRecord';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {FESTIVAL_ID as ID} from '../../server/demo/festival';
import {fieldsOf, findPending} from './compareRecords';
import {type Actions, loadOfficeActions} from './office/steps';
import type {TestDevice} from './TestDevice';
import {setUpTestWorld} from './testWorld';

// What somebody changes without a connection may be gone when their change arrives.

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS} = KORUNDKEYS.COLLECTION;

type Device = TestDevice<Actions>;
type Step = (device: Device) => unknown;

const world = setUpTestWorld(loadOfficeActions);

/** What an accounting system brings can't be changed here. */
beforeEach(() => {
    const policy = getPolicy();
    world.server.services.store.set(memberKey(POLICY, ID), policy && {...policy, connections: undefined});
});

const getPolicy = () => world.server.services.store.getPolicy(ID);
const getFirst = (records: object | undefined) => Object.keys(records ?? {})[0] ?? '';
const getCategory = () => getFirst(world.server.services.store.get(memberKey(POLICY_CATEGORIES, ID)));
const getLevel = () => Object.values(world.server.services.store.get(memberKey(POLICY_TAGS, ID)) ?? {})[0];
const getUnit = () => Object.values(getPolicy()?.customUnits ?? {}).find(({rates}) => Object.keys(rates).length > 1);

/** The entries that a device has and the server doesn't, also those without content. */
function findEntriesOfItsOwn({app: {Korund}}: Device): string[] {
    const {store} = world.server.services;
    const find = (own: unknown, told: unknown, path: string): string[] =>
        Object.entries(fieldsOf(own)).flatMap(([name, entry]) => {
            const place = `${path}.${name}`;
            if (!isRecord(entry) || name === 'pendingFields' || name === 'errorFields') {
                return [];
            }
            return isRecord(fieldsOf(told)[name]) ? find(entry, fieldsOf(told)[name], place) : [place];
        });
    const keys = [memberKey(POLICY_CATEGORIES, ID), memberKey(POLICY_TAGS, ID)] as const;
    const {customUnits, employeeList, taxRates} = Korund.get(memberKey(POLICY, ID)) ?? {};
    return [
        ...keys.flatMap((key) => find(Korund.get<unknown>(key), store.get<unknown>(key), key)),
        ...find({customUnits, employeeList, taxRates}, getPolicy(), 'policy'),
        ...findPending({...keys.map((key) => Korund.get<unknown>(key)), customUnits, employeeList, taxRates}),
    ];
}

test.each<[string, Step[], Step | undefined]>([
    [
        'a category that the same person has deleted before',
        [
            ({actions}) => actions.deleteWorkspaceCategories(ID, [getCategory()]),
            ({actions}) => actions.enablePolicyCategories(ID, false, false),
            ({actions}) => actions.enablePolicyCategories(ID, true, false),
        ],
        undefined,
    ],
    [
        'a category that goes off with the others',
        [({actions}) => actions.enablePolicyCategories(ID, false, false)],
        ({actions}) => actions.deleteWorkspaceCategories(ID, [getCategory()]),
    ],
    [
        'a tag that goes off with the others',
        [({actions}) => actions.enablePolicyTags(ID, false)],
        ({actions}) => actions.deletePolicyTags(ID, [getFirst(getLevel()?.tags)]),
    ],
    [
        'a tag whose level gets another name',
        [
            ({actions}) => actions.setWorkspaceTagEnabled(ID, {[getFirst(getLevel()?.tags)]: {name: getFirst(getLevel()?.tags), enabled: false}}, 0),
            ({actions}) => actions.renamePolicyTagList(ID, {oldName: getLevel()?.name ?? '', newName: 'Stage'}, 0),
        ],
        undefined,
    ],
    [
        'a distance rate that goes off with the others',
        [({actions}) => actions.enablePolicyDistanceRates(ID, false, getUnit())],
        ({actions}) => {
            const unit = getUnit();
            return unit && actions.deletePolicyDistanceRates(ID, unit, [getFirst(unit.rates)]);
        },
    ],
])('%s leaves nothing behind', async (_what, steps, meanwhile) => {
    const [maya, tomas] = [await world.signIn('maya'), await world.signIn('tomas')];
    await maya.goOffline();
    for (const step of steps) {
        await step(maya);
    }
    await meanwhile?.(tomas);
    await world.settle();
    await maya.goOnline();
    await world.settle();
    expect([findEntriesOfItsOwn(maya), findEntriesOfItsOwn(tomas)]).toEqual([[], []]);
});
