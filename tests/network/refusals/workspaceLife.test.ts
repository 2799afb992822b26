/*
 * Has the server refuse changes to whole workspaces, from a new name to leaving, deleting and
 * copying one, and checks what is left on the device. Each row's `prepare` runs online and returns
 * the act, which `testRefusals` calls once the device is offline and its records are noted. Errors
 * that remain must be named in the row's `errors`, and other lasting differences in `stays`.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {WORKSPACE_ID} from '../../../server/demo/studio';
import {setUpTestWorld} from '../testWorld';
import {testRefusals} from './testRefusals';

const world = setUpTestWorld(() => require('@/libs/actions/Policy') as typeof import('@/libs/actions/Policy'));

const ADDRESS = {addressStreet: '1 Main St', city: 'Portland', state: 'OR', zipCode: '97201', country: 'US'};
/**
 * A new currency reaches the rates of custom units too, so its refusal shows in two places. The
 * keys of unit and rate are both written `#`, as `withoutIDs` leaves them.
 */
const RATE = 'policy_#.customUnits.#.rates.#.errorFields.currency';

testRefusals(world, [
    {
        command: WRITE_COMMANDS.UPDATE_WORKSPACE_GENERAL_SETTINGS,
        what: 'a name',
        prepare: (device) => () => device.actions.updateGeneralSettings(WORKSPACE_ID, 'Larkspur & Sons'),
        errors: ['policy_#.errorFields.name'],
    },
    {
        command: WRITE_COMMANDS.UPDATE_WORKSPACE_GENERAL_SETTINGS,
        what: 'a currency',
        // The name passed along has to count as unchanged, since only errors of the currency are
        // expected.
        prepare: (device) => () => device.actions.updateGeneralSettings(WORKSPACE_ID, 'Larkspur Studio', 'EUR'),
        errors: ['policy_#.errorFields.outputCurrency', RATE],
    },
    {
        command: WRITE_COMMANDS.UPDATE_WORKSPACE_AVATAR,
        prepare: (device) => () => device.actions.updateWorkspaceAvatar(WORKSPACE_ID, new File(['x'], 'logo.png', {type: 'image/png'})),
        errors: ['policy_#.errorFields.avatarURL'],
    },
    {
        command: WRITE_COMMANDS.DELETE_WORKSPACE_AVATAR,
        // The upload belongs to the preparation: the picture is then among the records noted
        // before the act, and refusing the deletion has to bring it back.
        prepare: async (device) => {
            device.actions.updateWorkspaceAvatar(WORKSPACE_ID, new File(['x'], 'logo.png', {type: 'image/png'}));
            await world.settle();
            return () => device.actions.deleteWorkspaceAvatar(WORKSPACE_ID);
        },
        errors: ['policy_#.errorFields.avatarURL'],
    },
    {
        command: WRITE_COMMANDS.UPDATE_WORKSPACE_DESCRIPTION,
        prepare: (device) => () => device.actions.updateWorkspaceDescription(WORKSPACE_ID, 'Where we *draw*', ''),
        errors: ['policy_#.errorFields.description'],
    },
    {
        command: WRITE_COMMANDS.UPDATE_POLICY_ADDRESS,
        prepare: (device) => () => device.actions.updateAddress(WORKSPACE_ID, ADDRESS),
        errors: ['policy_#.errorFields.address'],
    },
    {
        command: WRITE_COMMANDS.GET_ACCESSIBLE_POLICIES,
        prepare: (device) => () => device.actions.getAccessiblePolicies(),
        stays: ['validateUserAndGetAccessiblePolicies'],
    },
    {
        command: WRITE_COMMANDS.VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES,
        // Given a code, the same action sends another command. Its refusal leaves an error in the
        // record, which that of the lookup without a code does not.
        prepare: (device) => () => device.actions.getAccessiblePolicies('000000'),
        stays: ['validateUserAndGetAccessiblePolicies'],
        errors: ['validateUserAndGetAccessiblePolicies.errors'],
    },
    {command: WRITE_COMMANDS.SET_NAME_VALUE_PAIR, what: 'the default workspace', prepare: (device) => () => device.actions.setDefaultWorkspace(FESTIVAL_ID)},
    {
        command: WRITE_COMMANDS.LEAVE_POLICY,
        by: 'priya',
        prepare: (device) => () => device.actions.leaveWorkspace(WORKSPACE_ID),
        errors: ['policy_#.employeeList.priya@example.com.errors', 'policy_#.errors'],
    },
    {
        command: WRITE_COMMANDS.DELETE_WORKSPACE,
        prepare: (device) => () => device.actions.deleteWorkspace(WORKSPACE_ID),
        errors: ['policy_#.errors'],
    },
    {
        command: WRITE_COMMANDS.DUPLICATE_WORKSPACE,
        // The ID has 16 characters, all digits or capitals from A to F, so `withoutIDs` turns
        // `policy_ABCDEF0123456789.errors` into `policy_#.errors`. Of a short one such as
        // `ABCDEF01` it would replace only the digits, giving `policy_ABCDEF#.errors`.
        prepare: (device) => () =>
            device.actions.duplicateWorkspace(FESTIVAL_ID, {policyID: 'ABCDEF0123456789', policyName: 'Garden', parts: ['members', 'tags', 'categories']}),
        errors: ['policy_#.errors'],
        // The row that tells of it.
        typed: 'Garden',
    },
]);
