/*
 * Checks that a change made without a connection doesn't undo what another admin has meanwhile
 * changed beside it. A row holds two actions, a reader and the values the reader must find. The
 * test gives both admins the same workspace, takes the first offline, lets the second's change
 * reach the server, and then lets the first's older command arrive last. The server and both
 * devices must end with the same merged result. The actions take their parameters from their own
 * device, so the offline one speaks from outdated values.
 */
import {WRITE_COMMANDS, type WriteCommand} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {CustomUnit, Policy, PolicyCategories, PolicyReportField} from '@/types';
import {FESTIVAL_ID as ID} from '../../server/demo/festival';
import {loadOfficeActions} from './office/steps';
import type {TestDevice} from './TestDevice';
import {setUpTestWorld} from './testWorld';

type Device = TestDevice<ReturnType<typeof loadOfficeActions>>;

/** What an admin has before them, on their own device. */
type Scene = {actions: Device['actions']; policy: Policy; categories: PolicyCategories};

const {POLICY, POLICY_CATEGORIES} = KORUNDKEYS.COLLECTION;
const world = setUpTestWorld(loadOfficeActions);

/**
 * The unit is looked up by name among the policy's units. Throwing names the missing unit, where
 * the helpers below would otherwise fail later on undefined.
 */
const findUnit = ({customUnits}: Policy, name: string): CustomUnit => {
    const unit = Object.values(customUnits ?? {}).find((one) => one.name === name);
    if (!unit) {
        throw new Error(`The workspace has no unit "${name}".`);
    }
    return unit;
};
const distances = (policy: Policy) => findUnit(policy, CONST.CUSTOM_UNITS.NAME_DISTANCE);
const perDiems = (policy: Policy) => findUnit(policy, CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL);
const firstRate = (unit: CustomUnit) => Object.values(unit.rates)[0] as CustomUnit['rates'][string];

/**
 * Finds the field the test itself adds before either admin acts. Once the deletion row has run
 * there is none, which is why that row reads field names instead.
 */
const listField = ({fieldList}: Policy) => Object.values(fieldList ?? {}).find(({name}) => name === 'Field') as PolicyReportField;
/**
 * Values and disabled flags are parallel lists: A is enabled, B disabled. Removing index 0 offline
 * while C is added elsewhere must give B and C with true and false; a flag that stayed at its
 * index would leave B with A's false.
 */
const addField = (actions: Device['actions'], policy: Policy, name: string) =>
    actions.createReportField({policy, name, type: CONST.REPORT_FIELD_TYPES.LIST, initialValue: '', listValues: ['A', 'B'], disabledListValues: [false, true]});

type Row = [command: WriteCommand, own: (scene: Scene) => unknown, others: (scene: Scene) => unknown, read: (scene: Scene) => unknown, expected: unknown];

/** One admin changes something without a connection, another what stands beside it in the same command. */
const ROWS: Row[] = [
    [
        WRITE_COMMANDS.UPDATE_WORKSPACE_GENERAL_SETTINGS,
        ({actions, policy}) => actions.updateGeneralSettings(ID, 'Fair', policy.outputCurrency),
        ({actions, policy}) => actions.updateGeneralSettings(ID, policy.name, 'EUR'),
        ({policy}) => [policy.name, policy.outputCurrency, firstRate(distances(policy)).currency],
        ['Fair', 'EUR', 'EUR'],
    ],
    [
        WRITE_COMMANDS.ENABLE_DISTANCE_REQUEST_TAX,
        ({actions, policy}) => {
            // All attributes go along with the flag, including the unit as this offline device
            // still knows it, which must not replace the km set elsewhere.
            const {name, customUnitID, attributes} = distances(policy);
            actions.enableDistanceRequestTax(ID, name, customUnitID, {...attributes, taxEnabled: true} as CustomUnit['attributes']);
        },
        ({actions, policy}) => actions.setPolicyDistanceRatesUnit(ID, {...distances(policy), attributes: {unit: 'km'}}),
        ({policy}) => distances(policy).attributes,
        {unit: 'km', taxEnabled: true},
    ],
    [
        WRITE_COMMANDS.SET_POLICY_PROHIBITED_EXPENSES,
        ({actions}) => actions.setPolicyProhibitedExpense(ID, 'gambling'),
        ({actions}) => actions.setPolicyProhibitedExpense(ID, 'tobacco'),
        ({policy}) => [policy.prohibitedExpenses?.gambling, policy.prohibitedExpenses?.tobacco],
        [true, true],
    ],
    [
        WRITE_COMMANDS.UPDATE_WORKSPACE_CUSTOM_UNIT,
        ({actions, policy}) => actions.editPerDiemRateDestination(ID, firstRate(perDiems(policy)).customUnitRateID, perDiems(policy), 'Bergen'),
        ({actions, policy}) => {
            // A copy of the first rate under an ID of its own, so that Oslo is added beside the
            // renamed rate rather than addressing the same one.
            const rate = {...firstRate(perDiems(policy)), customUnitRateID: 'OSLO', name: 'Oslo'};
            actions.importPerDiemRates(ID, perDiems(policy).customUnitID, [rate], 1);
        },
        ({policy}) =>
            Object.values(perDiems(policy).rates)
                .map(({name}) => name)
                .filter((name) => name === 'Bergen' || name === 'Oslo')
                .sort(),
        ['Bergen', 'Oslo'],
    ],
    [
        WRITE_COMMANDS.REMOVE_WORKSPACE_REPORT_FIELD_LIST_VALUE,
        ({actions, policy}) => actions.removeReportFieldListValue({policy, reportFieldID: listField(policy).fieldID, valueIndexes: [0]}),
        ({actions, policy}) => actions.addReportFieldListValue({policy, reportFieldID: listField(policy).fieldID, valueName: 'C'}),
        ({policy}) => [listField(policy).values, listField(policy).disabledOptions],
        [
            ['B', 'C'],
            [true, false],
        ],
    ],
    [
        WRITE_COMMANDS.DELETE_POLICY_REPORT_FIELD,
        ({actions, policy}) => actions.deleteReportFields({policy, reportFieldsToUpdate: [listField(policy).fieldID]}),
        ({actions, policy}) => addField(actions, policy, 'Another'),
        ({policy}) =>
            Object.values(policy.fieldList ?? {})
                .map(({name}) => name)
                .filter((name) => ['Another', 'Field'].includes(name)),
        ['Another'],
    ],
];

/**
 * Reads the device's storage at the moment of the call, so it has to be called again after
 * anything has changed.
 */
function look({actions, app}: Device): Scene {
    const [policy, categories] = [app.Korund.get(memberKey(POLICY, ID)), app.Korund.get(memberKey(POLICY_CATEGORIES, ID))];
    if (!policy) {
        throw new Error('The device has lost its workspace.');
    }
    return {actions, policy, categories: categories ?? {}};
}

test.each(ROWS)('%s leaves what others have changed beside it', async (command, own, others, read, expected) => {
    const {store} = world.server.services;
    const festival = store.getPolicy(ID);
    // What an accounting system brings can't be changed here, nor the currency of a bank account.
    store.set(memberKey(POLICY, ID), festival && {...festival, connections: undefined, achAccount: undefined});
    const [maya, tomas] = [await world.signIn('maya'), await world.signIn('tomas')];
    // Added and settled while both are online; otherwise the second device wouldn't know the
    // field, and the rows that need its ID would throw.
    addField(maya.actions, look(maya).policy, 'Field');
    await world.settle();
    await maya.goOffline();
    own(look(maya));
    others(look(tomas));
    await tomas.settle();
    await maya.goOnline();
    await world.settle();
    // The server's state takes the shape of a scene so that the same reader works on it. The
    // actions are there for the type, as no reader uses them.
    const server = {actions: maya.actions, policy: store.getPolicy(ID) as Policy, categories: store.get(memberKey(POLICY_CATEGORIES, ID)) ?? {}};
    expect([server, look(maya), look(tomas)].map(read)).toEqual([expected, expected, expected]);
    expect(command).toBeTruthy();
});
