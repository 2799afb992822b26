/*
 * Tests refused commands on workspaces: members and their roles, joining, feature switches, the
 * plan and a change of owner. Commands that differ in little more than the action they call are
 * kept as short tuples and mapped to rows, while the others are written out. Most acts go to the
 * studio workspace through actions merged from three modules. Where the error shows depends on the
 * command: on a member, on the workspace or one of its fields, or in a record apart from it.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {WORKSPACE_ID} from '../../../server/demo/studio';
import type {TestDevice} from '../TestDevice';
import {setUpTestWorld} from '../testWorld';
import {testRefusals} from './testRefusals';

const {ADMIN, AUDITOR, USER} = CONST.POLICY.ROLE;
/**
 * These addresses are also the keys of `employeeList`, which is why they appear inside error paths
 * below.
 */
const [TOMAS, PRIYA] = ['tomas@example.com', 'priya@example.com'];

/**
 * The modules are required when the world calls this function, not when the test file is loaded.
 * The casts give back the types that `require` loses.
 */
const loadActions = () => ({
    ...(require('@/libs/actions/Policy/people') as typeof import('@/libs/actions/Policy/people')),
    ...(require('@/libs/actions/Policy/features') as typeof import('@/libs/actions/Policy/features')),
    ...(require('@/libs/actions/Policy/plan') as typeof import('@/libs/actions/Policy/plan')),
});
const world = setUpTestWorld(loadActions);

/**
 * Derived from the loader, so a module added there is known to the rows without another change.
 */
type Device = TestDevice<ReturnType<typeof loadActions>>;

/**
 * Command, name of the action, value to set, and the field under `errorFields` that shows the
 * error. Company cards and rules are switched off, the other seven on. The field is written out
 * because it doesn't follow from the name: taxes use `tax`. `as const` keeps the names literal,
 * which lets the compiler check the call by name.
 */
const switches = [
    [WRITE_COMMANDS.ENABLE_POLICY_COMPANY_CARDS, 'enableCompanyCards', false, 'areCompanyCardsEnabled'],
    [WRITE_COMMANDS.ENABLE_POLICY_LEDGERRA_CARDS, 'enableLedgerraCard', true, 'areLedgerraCardsEnabled'],
    [WRITE_COMMANDS.ENABLE_POLICY_CONNECTIONS, 'enablePolicyConnections', true, 'areConnectionsEnabled'],
    [WRITE_COMMANDS.ENABLE_POLICY_INVOICING, 'enablePolicyInvoicing', true, 'areInvoicesEnabled'],
    [WRITE_COMMANDS.ENABLE_POLICY_REPORT_FIELDS, 'enablePolicyReportFields', true, 'areReportFieldsEnabled'],
    [WRITE_COMMANDS.ENABLE_POLICY_TRAVEL, 'enablePolicyTravel', true, 'isTravelEnabled'],
    [WRITE_COMMANDS.TOGGLE_RECEIPT_PARTNERS, 'enablePolicyReceiptPartners', true, 'receiptPartners'],
    [WRITE_COMMANDS.SET_POLICY_RULES_ENABLED, 'enablePolicyRules', false, 'areRulesEnabled'],
    [WRITE_COMMANDS.ENABLE_POLICY_TAXES, 'enablePolicyTaxes', true, 'tax'],
] as const;

function switchDistanceTax({app: {Korund}, actions}: Device) {
    const units = Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID))?.customUnits ?? {};
    // The unit is found by its name, because its ID is a key that the test doesn't know
    // beforehand.
    const unit = Object.values(units).find(({name}) => name === CONST.CUSTOM_UNITS.NAME_DISTANCE);
    // The attributes are spread first, so the others are sent unchanged and `taxEnabled` alone is
    // set.
    actions.enableDistanceRequestTax(WORKSPACE_ID, unit?.name ?? '', unit?.customUnitID ?? '', {...unit?.attributes, taxEnabled: true});
}

testRefusals(world, [
    {
        command: WRITE_COMMANDS.ADD_MEMBERS_TO_WORKSPACE,
        what: 'of a stranger and a friend',
        prepare: ({actions}) => {
            // Both are invited in one call, and the refusal has to mark each of them under their
            // own key.
            const invitees = {'noor@example.com': 990_001, 'leo@example.com': 104};
            return () => actions.addMembersToWorkspace(invitees, 'Come in', WORKSPACE_ID, ADMIN);
        },
        errors: ['policy_#.employeeList.leo@example.com.errors', 'policy_#.employeeList.noor@example.com.errors'],
        // They stay in the list until the error is closed, and the stranger with the name that was typed.
        stays: ['policy_#.employeeList.leo@example.com', 'policy_#.employeeList.noor@example.com', 'personalDetailsList.#'],
        typed: 'noor@example.com',
    },
    {
        command: WRITE_COMMANDS.DELETE_MEMBERS_FROM_WORKSPACE,
        what: 'of an admin and a member',
        // One call removes two people, and the error is expected on each of them rather than on
        // the workspace.
        prepare:
            ({actions}) =>
            () =>
                actions.removeMembers(WORKSPACE_ID, [TOMAS, PRIYA]),
        errors: [`policy_#.employeeList.${PRIYA}.errors`, `policy_#.employeeList.${TOMAS}.errors`],
    },
    {
        command: WRITE_COMMANDS.UPDATE_WORKSPACE_MEMBERS_ROLE,
        what: 'up',
        // A refused change of role shows on the workspace as a whole, unlike a refused removal.
        prepare:
            ({actions}) =>
            () =>
                actions.updateWorkspaceMembersRole(WORKSPACE_ID, [PRIYA], AUDITOR),
        errors: ['policy_#.errors'],
    },
    {
        command: WRITE_COMMANDS.UPDATE_WORKSPACE_MEMBERS_ROLE,
        what: 'down',
        // The other direction needs somebody with a role to lose, hence Tomas, the admin of the
        // row above.
        prepare:
            ({actions}) =>
            () =>
                actions.updateWorkspaceMembersRole(WORKSPACE_ID, [TOMAS], USER),
        errors: ['policy_#.errors'],
    },
    {
        command: WRITE_COMMANDS.IMPORT_MEMBERS_SPREADSHEET,
        // The import gives Priya another role, but no error path is expected on her or on the
        // workspace.
        prepare:
            ({actions}) =>
            () =>
                actions.importPolicyMembers(WORKSPACE_ID, [{email: PRIYA, role: ADMIN}]),
        showsOnlyWaiting: true,
        // The dialog at the end tells of it.
        stays: ['importedSpreadsheet'],
    },
    ...(
        [
            [WRITE_COMMANDS.ASK_TO_JOIN_POLICY, ({actions}: Device) => actions.askToJoinPolicy(WORKSPACE_ID)],
            [WRITE_COMMANDS.JOIN_ACCESSIBLE_POLICY, ({actions}: Device) => actions.joinAccessiblePolicy(WORKSPACE_ID)],
            [WRITE_COMMANDS.JOIN_POLICY_VIA_INVITE_LINK, ({actions}: Device) => actions.inviteMemberToWorkspace(WORKSPACE_ID, TOMAS)],
        ] as const
    ).map(([command, act]) => ({
        command,
        by: 'leo',
        // Leo acts because he is still outside this workspace: the first row of the table has to
        // invite him.
        prepare: (device: Device) => () => act(device),
        errors: ['policyJoinMember_#.errors'],
        // Says which workspace could not be joined.
        stays: ['policyJoinMember_#'],
    })),
    ...switches.map(([command, name, enabled, mark]) => ({
        command,
        // The action is called by its name from the tuple, and the mark completes the path:
        // `areRulesEnabled` gives `policy_#.errorFields.areRulesEnabled`.
        prepare: (device: Device) => () => device.actions[name](WORKSPACE_ID, enabled),
        errors: [`policy_#.errorFields.${mark}`],
    })),
    {
        command: WRITE_COMMANDS.ENABLE_DISTANCE_REQUEST_TAX,
        // The unit is looked up when the act runs, from the records the device holds by then.
        prepare: (device) => () => switchDistanceTax(device),
        errors: ['policy_#.customUnits.#.errorFields.taxEnabled'],
    },
    {
        command: WRITE_COMMANDS.UPGRADE_TO_CORPORATE,
        prepare: (device) => () => device.actions.upgradeToCorporate(WORKSPACE_ID, 'rules'),
        errors: ['policy_#.errorFields.type'],
        stays: ['policy_#.isPendingUpgrade'],
    },
    {
        command: WRITE_COMMANDS.DOWNGRADE_TO_TEAM,
        // Another workspace than the one above, since an upgrade and a downgrade start from
        // opposite plans.
        prepare: (device) => () => device.actions.downgradeToTeam(FESTIVAL_ID),
        errors: ['policy_#.errorFields.type'],
        stays: ['policy_#.isPendingDowngrade'],
    },
    {
        command: WRITE_COMMANDS.PAY_AND_DOWNGRADE,
        // The action takes no workspace, and its error is expected in the billing record instead
        // of on a policy.
        prepare: (device) => () => device.actions.payAndDowngrade(),
        errors: ['billingReceiptDetails.errors'],
        stays: ['billingReceiptDetails'],
    },
    ...(
        [
            [
                WRITE_COMMANDS.REQUEST_WORKSPACE_OWNER_CHANGE,
                ({actions, accountID}: Device) => actions.requestWorkspaceOwnerChange(WORKSPACE_ID, accountID, TOMAS),
            ],
            [
                WRITE_COMMANDS.VERIFY_SETUP_INTENT_AND_REQUEST_POLICY_OWNER_CHANGE,
                ({actions}: Device) => actions.verifySetupIntentAndRequestPolicyOwnerChange(WORKSPACE_ID),
            ],
        ] as const
    ).map(([command, act]) => ({
        command,
        by: 'tomas',
        // `by` and TOMAS have to mean the same person: the request for ownership takes the account
        // ID from the signed-in device but the address from the constant.
        prepare: (device: Device) => () => act(device),
        // The pages lead to the one that says so.
        stays: ['policy_#.isLoading', 'policy_#.isChangeOwnerFailed', 'policy_#.isChangeOwnerSuccessful'],
    })),
]);
