/*
 * Offers the changes that an admin can make to a connected accounting system, as named steps for
 * random play. listAccountingSteps finds out what the workspace is connected to and joins the
 * steps of that system with those that suit all. A step gets a Scene, draws its values from the
 * dice there and calls one of the loaded actions. Because the policy in the Scene is what the
 * device knows, steps that need a list or a dimension look for it there first, and do nothing
 * without it.
 */
import {CONST} from '@/CONST';
import type {ConnectionName, Policy} from '@/types';
import type {Dice} from '../chains/runChains';

/**
 * The modules are loaded when this is called, not when the steps are imported. After a reset of
 * Jest's module registry, another call therefore gets fresh modules with their own state. The
 * casts give back the types that a plain require loses. Where two modules export the same name,
 * the later one wins.
 */
export const loadAccountingActions = () => ({
    ...(require('@/libs/actions/connections/connection') as typeof import('@/libs/actions/connections/connection')),
    ...(require('@/libs/actions/connections/netsuite') as typeof import('@/libs/actions/connections/netsuite')),
    ...(require('@/libs/actions/connections/netsuiteCustomFields') as typeof import('@/libs/actions/connections/netsuiteCustomFields')),
    ...(require('@/libs/actions/connections/quickbooksDesktop') as typeof import('@/libs/actions/connections/quickbooksDesktop')),
    ...(require('@/libs/actions/connections/quickbooksOnline') as typeof import('@/libs/actions/connections/quickbooksOnline')),
    ...(require('@/libs/actions/connections/sageIntacct') as typeof import('@/libs/actions/connections/sageIntacct')),
    ...(require('@/libs/actions/connections/sageIntacctDimensions') as typeof import('@/libs/actions/connections/sageIntacctDimensions')),
    ...(require('@/libs/actions/connections/xero') as typeof import('@/libs/actions/connections/xero')),
    ...(require('@/libs/actions/Policy/people') as typeof import('@/libs/actions/Policy/people')),
});

export type Actions = ReturnType<typeof loadAccountingActions>;

/** What an admin has before them, on their own device. */
export type Scene = {id: string; actions: Actions; dice: Dice; policy: Policy};

/**
 * The name of a step ends up in the story of a failing seed. Its result is a promise to wait for,
 * or something falsy where there was nothing to do.
 */
type Steps = Record<string, (scene: Scene) => unknown>;

const {QBO, QBD, XERO, NETSUITE, SAGE_INTACCT} = CONST.POLICY.CONNECTIONS.NAME;
const {NONE, REPORT_FIELD, TAG} = CONST.INTEGRATION_ENTITY_MAP_TYPES;

const flip = ({dice}: Scene) => dice.roll(2) === 0;
/**
 * The list has three entries, so the fallback only satisfies the type of pick, which allows for an
 * empty list.
 */
const mapping = ({dice}: Scene) => dice.pick([NONE, TAG, REPORT_FIELD]) ?? TAG;
const officer = (s: Scene) => (flip(s) ? 'maya@example.com' : 'tomas@example.com');
/**
 * Undefined when the connection has brought no bank accounts. The steps pass that on as it is.
 */
const account = (s: Scene) => s.dice.pick(s.policy.connections?.quickbooksOnline?.data?.bankAccounts ?? []);

/** Whatever is connected. */
const OF_ALL: Steps = {
    // The name is looked up when the step is played. getName is a constant declared further down,
    // which works because no step runs before the module has been evaluated.
    disconnect(s) {
        const name = getName(s.policy);
        return name && s.actions.removePolicyConnection(s.policy, name);
    },
    sync: (s) => s.actions.syncConnection(s.policy, getName(s.policy)),
    'leave the exporter without their role': (s) => s.actions.updateWorkspaceMembersRole(s.id, ['tomas@example.com'], flip(s) ? 'admin' : 'auditor'),
};

/**
 * The Record type demands an entry for each connection name, so a new system without steps fails
 * the type check.
 */
const OF_SYSTEM: Record<ConnectionName, Steps> = {
    [QBO]: {
        classes: (s) => s.actions.updateQuickbooksOnlineSyncClasses(s.id, mapping(s)),
        customers: (s) => s.actions.updateQuickbooksOnlineSyncCustomers(s.id, mapping(s)),
        taxes: (s) => s.actions.updateQuickbooksOnlineSyncTax(s.id, flip(s)),
        // Here the exporter goes in an object; the other systems take the bare login.
        exporter: (s) => s.actions.updateQuickbooksOnlinePreferredExporter(s.id, {exporter: officer(s)}),
        'account for repaid expenses': (s) => s.actions.updateQuickbooksOnlineReimbursableExpensesAccount(s.id, account(s)),
        'destination of repaid expenses': (s) =>
            s.actions.updateManyPolicyConnectionConfigs(s.id, QBO, {
                reimbursableExpensesExportDestination: s.dice.pick(Object.values(CONST.QUICKBOOKS_REIMBURSABLE_ACCOUNT_TYPE)),
                reimbursableExpensesAccount: account(s),
            }),
        'auto-sync': (s) => s.actions.updateQuickbooksOnlineAutoSync(s.id, flip(s)),
        'paid reports': (s) => s.actions.updateQuickbooksOnlineSyncReimbursedReports(s.id, flip(s) ? '1000' : ''),
        people: (s) => s.actions.updateQuickbooksOnlineSyncPeople(s.id, flip(s)),
    },
    [QBD]: {
        classes: (s) => s.actions.updateQuickbooksDesktopSyncClasses(s.id, mapping(s)),
        items: (s) => s.actions.updateQuickbooksDesktopSyncItems(s.id, flip(s)),
        exporter: (s) => s.actions.updateQuickbooksDesktopPreferredExporter(s.id, officer(s)),
        'destination of repaid expenses': (s) =>
            s.actions.updateQuickbooksDesktopExpensesExportDestination(s.id, {
                reimbursable: s.dice.pick(Object.values(CONST.QUICKBOOKS_DESKTOP_REIMBURSABLE_ACCOUNT_TYPE)),
                reimbursableAccount: String(s.dice.roll(9)),
            }),
        'auto-sync': (s) => s.actions.updateQuickbooksDesktopAutoSync(s.id, flip(s)),
    },
    [XERO]: {
        // The state of bills is sent as one object. What the policy already has is spread first
        // and only the purchase state is drawn anew, so the other states stay as they were.
        customers: (s) => s.actions.updateXeroImportCustomers(s.id, flip(s)),
        'tracking categories': (s) => s.actions.updateXeroImportTrackingCategories(s.id, flip(s)),
        taxes: (s) => s.actions.updateXeroImportTaxRates(s.id, flip(s)),
        exporter: (s) => s.actions.updateXeroExportExporter(s.id, officer(s)),
        'state of bills': (s) =>
            s.actions.updateXeroExportBillStatus(s.id, {
                ...s.policy.connections?.xero?.config?.export?.billStatus,
                purchase: s.dice.pick(Object.values(CONST.XERO_BILL_STATUS)),
            }),
        'auto-sync': (s) => s.actions.updateXeroAutoSync(s.id, {enabled: flip(s)}),
    },
    [NETSUITE]: {
        departments: (s) => s.actions.updateNetSuiteImportMapping(s.id, 'departments', mapping(s)),
        'customers and projects': (s) => s.actions.updateNetSuiteCustomersJobsMapping(s.id, {customersMapping: mapping(s), jobsMapping: mapping(s)}),
        taxes: (s) => s.actions.updateNetSuiteSyncTaxConfiguration(s.id, flip(s)),
        exporter: (s) => s.actions.updateNetSuiteExporter(s.id, officer(s)),
        'auto-sync': (s) => s.actions.updateNetSuiteAutoSync(s.id, flip(s)),
        'add a list'(s) {
            // So few numbers make it likely that two admins who are offline choose the same one.
            // The check below only covers the lists that this device knows of.
            const id = String(s.dice.roll(9));
            const hasIt = s.policy.connections?.netsuite?.options?.config?.syncOptions?.customLists?.some(({internalID}) => internalID === id);
            return (
                !hasIt && s.actions.addNetSuiteCustomField(s.id, 'customLists', {listName: `List ${id}`, internalID: id, transactionFieldID: id, mapping: TAG})
            );
        },
        'change a list'(s) {
            // Lists are addressed by their position, here 0. Spreading the list keeps its name and
            // IDs, so that only the mapping changes. With no list the step does nothing.
            const [list] = s.policy.connections?.netsuite?.options?.config?.syncOptions?.customLists ?? [];
            return list && s.actions.updateNetSuiteCustomField(s.id, 'customLists', 0, {...list, mapping: flip(s) ? TAG : REPORT_FIELD});
        },
        'remove a list'(s) {
            // Takes the last list: of three, the one at index 2. Without the check on the length,
            // an empty collection would ask for index -1.
            const {customLists = []} = s.policy.connections?.netsuite?.options?.config?.syncOptions ?? {};
            return customLists.length > 0 && s.actions.removeNetSuiteCustomField(s.id, 'customLists', customLists.length - 1);
        },
    },
    [SAGE_INTACCT]: {
        // Departments draw from the mapping values of this system rather than from the three kinds
        // that mapping offers.
        departments: (s) => s.actions.updateSageIntacctMappingValue(s.id, 'departments', s.dice.pick(Object.values(CONST.SAGE_INTACCT_MAPPING_VALUE)) ?? TAG),
        taxes: (s) => s.actions.updateSageIntacctSyncTaxConfiguration(s.id, flip(s)),
        exporter: (s) => s.actions.updateSageIntacctExporter(s.id, officer(s)),
        'auto-sync': (s) => s.actions.updateSageIntacctAutoSync(s.id, flip(s)),
        'add a dimension': (s) => s.actions.addSageIntacctUserDimensions(s.id, `Dimension ${s.dice.roll(99)}`, TAG),
        'remove a dimension'(s) {
            // A dimension is removed by its name, not by its position as the lists of NetSuite
            // are.
            const [first] = s.policy.connections?.intacct?.config?.mappings?.dimensions ?? [];
            return first && s.actions.removeSageIntacctUserDimensions(s.id, first.dimension);
        },
    },
};

/**
 * The first connection that is set, in the order of the constant. If a workspace had two, the
 * second would go unnoticed, which is why the test clears the connections before it starts.
 */
const getName = ({connections}: Policy) => Object.values(CONST.POLICY.CONNECTIONS.NAME).find((name) => connections?.[name]);

/** What an admin can change on the accounting pages of this workspace. */
export function listAccountingSteps(policy: Policy): Steps {
    const name = getName(policy);
    // Without a connection there is no step at all, not even those for all systems, since these
    // need a name too.
    return name ? {...OF_ALL, ...OF_SYSTEM[name]} : {};
}
