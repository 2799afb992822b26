/*
 * Builds the pages for NetSuite's advanced settings: a list of rows and switches, and the pages
 * its rows lead to, where an account, a form ID or the syncing is set. Current values come from
 * the connection through `page`, and a change goes to an action with the policy ID, so nothing
 * here holds state of its own. An entry that does not apply is `false` in the list. Whether it
 * syncs by itself is read from `connection.config` and not from `config`, so its marks are read
 * apart from those of the other settings.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {
    updateNetSuiteAccountingMethod,
    updateNetSuiteApprovalAccount,
    updateNetSuiteAutoCreateEntities,
    updateNetSuiteAutoSync,
    updateNetSuiteCollectionAccount,
    updateNetSuiteCustomFormIDOptions,
    updateNetSuiteCustomFormIDOptionsEnabled,
    updateNetSuiteReimbursementAccountID,
    updateNetSuiteSyncPeople,
    updateNetSuiteSyncReimbursedReports,
} from '@/libs/actions/connections/netsuite';
import {inNetSuiteConnection} from '@/libs/actions/settings/accountingPlaces';
import {
    getFilteredApprovalAccountOptions,
    getFilteredCollectionAccountOptions,
    getFilteredReimbursableAccountOptions,
    getNetSuiteApprovalAccountOptions,
} from '@/libs/model/PolicyUtils';
import {type ReadFieldMarks, readMarks} from '@/pages/frames/readMarks';
import {ValuePage} from '@/pages/frames/ValuePage';
import {ROUTES} from '@/ROUTES';
import type {NetsuiteCustomFormIDForm} from '@/types/form';
import {chooseMethod, connectionPage, type Entry, listAutoSyncEntries, nameEntry, selectionPage, settingsPage} from '../kinds';
import {listApprovalEntries} from './approvalPages';
import {type OfExpenseType, readExpenseType} from './expensePages';
import {chooseFirstAccount, getAccountingRoute, getAdvancedRoute, NETSUITE, type Page} from './parts';
import {exportExpensesDestinationSettingName, shouldHideCustomFormIDOptions, shouldHideReimbursedReportsSection} from './rules';

const SETTING = CONST.NETSUITE_CONFIG;
const {SYNC_OPTIONS} = SETTING;
const {REIMBURSABLE, NON_REIMBURSABLE} = SETTING.CUSTOM_FORM_ID_TYPE;
/**
 * Stands for the default approval account. It goes in front of the accounts from `payableList`
 * where one is chosen, and is passed on as the present account while the config has none.
 */
const DEFAULT_APPROVAL_ACCOUNT = CONST.NETSUITE_APPROVAL_ACCOUNT_DEFAULT;

/** Whether it syncs by itself is noted in the connection. */
const readConnectionMarks = ({connection, policyID}: Page) => readMarks(connection.config, inNetSuiteConnection(policyID));

/** Each kind of expense has a form for the destination that it has now. */
function listFormEntries(page: Page): Entry[] {
    const {config, policyID, translate} = page;
    // REIMBURSABLE asks for the name of its setting with `true`, NON_REIMBURSABLE with `false`.
    // The config gives the destination under that name, and the key mapped to the destination
    // finds the form ID. When the destination changes, the lookup moves to the new destination's
    // key.
    return [REIMBURSABLE, NON_REIMBURSABLE].map((expenseType) => {
        // Without a destination there is no key to look up. The `|| undefined` below also turns an
        // empty form ID into no title at all.
        const destination = config[exportExpensesDestinationSettingName(expenseType === REIMBURSABLE)];
        return {
            settings: [expenseType],
            description: translate(`workspace.netsuite.export.${expenseType}`),
            title: (destination && config.customFormIDOptions?.[expenseType]?.[CONST.NETSUITE_MAP_EXPORT_DESTINATION[destination]]) || undefined,
            route: ROUTES.POLICY_ACCOUNTING_NETSUITE_CUSTOM_FORM_ID.getRoute(policyID, expenseType),
        };
    });
}

export const NetSuiteAdvancedPage = settingsPage(NETSUITE, 'NetSuiteAdvancedPage', (page) => {
    // The options are made with the stored approval account, and the approval row further down
    // shows the text of the one marked as selected, or no title if none is.
    const {config, connection, connectionName, data, marks, policyID, translate} = page;
    const approvalAccounts = getNetSuiteApprovalAccountOptions(page.policy, config.approvalAccount, translate);
    // The auto-sync row stands for two settings kept in different places: the accounting method in
    // `config`, the switch in `connection.config`. A change to either has to show on it.
    const autoSyncMarks: ReadFieldMarks = (...settings) => {
        // Only the pending action is borrowed from the connection; the other marks stay the row's
        // own. Its own pending action wins: if just the switch is waiting, `own.pendingAction` is
        // undefined and the connection's is shown instead.
        const own = marks(...settings);
        return {...own, pendingAction: own.pendingAction ?? readConnectionMarks(page)(...settings).pendingAction};
    };
    return {
        title: translate('workspace.connection.advanced'),
        backTo: getAccountingRoute(page),
        entries: [
            {
                settings: [SETTING.AUTO_SYNC, SETTING.ACCOUNTING_METHOD],
                ownMarks: autoSyncMarks,
                description: translate('workspace.accounting.autoSync'),
                title: translate(connection.config?.autoSync?.enabled ? 'workspace.connection.on' : 'workspace.connection.off'),
                route: ROUTES.POLICY_ACCOUNTING_NETSUITE_AUTO_SYNC.getRoute(policyID),
            },
            !shouldHideReimbursedReportsSection(config) && {
                settings: [SYNC_OPTIONS.SYNC_REIMBURSED_REPORTS],
                title: translate('workspace.connection.syncReimbursedReports'),
                subtitle: translate('workspace.connection.syncReimbursedReportsDescription', {connectionName}),
                isActive: !!config.syncOptions?.syncReimbursedReports,
                // Both accounts sit inside this switch, so hiding the section for reimbursed
                // reports takes them away with it.
                onToggle: (isOn) => updateNetSuiteSyncReimbursedReports(policyID, isOn),
                inside: [
                    {
                        settings: [SETTING.REIMBURSEMENT_ACCOUNT_ID],
                        description: translate('workspace.netsuite.advancedConfig.reimbursementAccount'),
                        title: nameEntry(page, data?.payableList, config.reimbursementAccountID),
                        route: ROUTES.POLICY_ACCOUNTING_NETSUITE_REIMBURSEMENT_ACCOUNT_SELECT.getRoute(policyID),
                    },
                    {
                        settings: [SETTING.COLLECTION_ACCOUNT],
                        description: translate('workspace.netsuite.advancedConfig.collectionAccount'),
                        title: nameEntry(page, data?.payableList, config.collectionAccount),
                        route: ROUTES.POLICY_ACCOUNTING_NETSUITE_COLLECTION_ACCOUNT_SELECT.getRoute(policyID),
                    },
                ],
            },
            {
                settings: [SYNC_OPTIONS.SYNC_PEOPLE],
                title: translate('workspace.connection.inviteEmployees'),
                subtitle: translate('workspace.connection.inviteEmployeesDescription', {connectionName}),
                isActive: !!config.syncOptions?.syncPeople,
                onToggle: (isOn) => updateNetSuiteSyncPeople(policyID, isOn),
            },
            {
                settings: [SETTING.AUTO_CREATE_ENTITIES],
                title: translate('workspace.connection.createEntities'),
                subtitle: translate('workspace.connection.createEntitiesDescription', {connectionName}),
                isActive: !!config.autoCreateEntities,
                onToggle: (isOn) => updateNetSuiteAutoCreateEntities(policyID, isOn),
            },
            ...listApprovalEntries(page),
            {
                settings: [SETTING.APPROVAL_ACCOUNT],
                description: translate('workspace.netsuite.advancedConfig.approvalAccount'),
                title: approvalAccounts.find(({isSelected}) => isSelected)?.text,
                route: ROUTES.POLICY_ACCOUNTING_NETSUITE_APPROVAL_ACCOUNT_SELECT.getRoute(policyID),
            },
            {
                settings: [SETTING.CUSTOM_FORM_ID_ENABLED],
                title: translate('workspace.netsuite.advancedConfig.customFormID'),
                subtitle: translate('workspace.netsuite.advancedConfig.customFormIDDescription'),
                isActive: !shouldHideCustomFormIDOptions(config),
                // The switch is on exactly when `shouldHideCustomFormIDOptions` does not hide the
                // forms. A change to that rule therefore changes what the switch shows.
                onToggle: (isOn) => updateNetSuiteCustomFormIDOptionsEnabled(policyID, isOn),
                inside: listFormEntries(page),
            },
        ],
    };
});

/**
 * The spread comes first, so that the fields written after it win over any of the same name; the
 * other account pages keep this order too. The choices are filtered, while the row in the advanced
 * list looks the name up in the whole `payableList`, so an account that the filter drops can still
 * be named there.
 */
export const NetSuiteReimbursementAccountSelectPage = selectionPage(NETSUITE, 'NetSuiteReimbursementAccountSelectPage', (page) => ({
    ...chooseFirstAccount(page, getFilteredReimbursableAccountOptions(page.data?.payableList), page.config.reimbursementAccountID),
    title: page.translate('workspace.netsuite.advancedConfig.reimbursementAccount'),
    text: page.translate('workspace.netsuite.advancedConfig.reimbursementAccountDescription'),
    settings: [SETTING.REIMBURSEMENT_ACCOUNT_ID],
    backTo: getAdvancedRoute(page),
    onChoose: (id) => updateNetSuiteReimbursementAccountID(page.policyID, id),
}));

/**
 * Draws on the same `payableList` as the reimbursement account, but through a filter of its own,
 * so the two pages need not offer the same accounts.
 */
export const NetSuiteCollectionAccountSelectPage = selectionPage(NETSUITE, 'NetSuiteCollectionAccountSelectPage', (page) => ({
    ...chooseFirstAccount(page, getFilteredCollectionAccountOptions(page.data?.payableList), page.config.collectionAccount),
    title: page.translate('workspace.netsuite.advancedConfig.collectionAccount'),
    text: page.translate('workspace.netsuite.advancedConfig.collectionAccountDescription'),
    settings: [SETTING.COLLECTION_ACCOUNT],
    backTo: getAdvancedRoute(page),
    onChoose: (id) => updateNetSuiteCollectionAccount(page.policyID, id),
}));

export const NetSuiteApprovalAccountSelectPage = selectionPage(NETSUITE, 'NetSuiteApprovalAccountSelectPage', (page) => {
    const {config, data, policyID, translate} = page;
    // Added by hand before the filtered accounts, so the default can be chosen whatever the filter
    // leaves over.
    const ownDefault = {id: DEFAULT_APPROVAL_ACCOUNT, name: translate('workspace.netsuite.advancedConfig.defaultApprovalAccount')};
    return {
        ...chooseFirstAccount(page, [ownDefault, ...getFilteredApprovalAccountOptions(data?.payableList)], config.approvalAccount),
        title: translate('workspace.netsuite.advancedConfig.approvalAccount'),
        text: translate('workspace.netsuite.advancedConfig.approvalAccountDescription'),
        settings: [SETTING.APPROVAL_ACCOUNT],
        backTo: getAdvancedRoute(page),
        // The action also gets the account that was set before this choice. One that is not set is
        // passed as the default ID, so the action does not have to deal with a missing account.
        onChoose: (id) => updateNetSuiteApprovalAccount(policyID, id, config.approvalAccount ?? DEFAULT_APPROVAL_ACCOUNT),
    };
});

export const NetSuiteCustomFormIDPage = connectionPage<typeof NETSUITE, OfExpenseType>(NETSUITE, ({page}) => {
    // The field starts with the stored form ID, or with '' if there is none. `findError` rejects
    // just the empty value: '' gives the error for a required field, while '12a' passes here.
    const {config, marks, policyID, translate} = page;
    // An expense type that is not known closes the page through `isAllowed`. The one destination
    // read here serves the key, the label, the lookup of the value and the save, so the ID is
    // saved for the destination that the label names.
    const {destination, expenseType, isKnown, isReimbursable} = readExpenseType(page);
    return (
        <ValuePage<NetsuiteCustomFormIDForm>
            {...marks(expenseType)}
            // Each destination has a form of its own, so the field begins anew with another one.
            key={destination}
            testID="NetSuiteCustomFormIDPage"
            title={translate(`workspace.netsuite.export.${expenseType}`)}
            isAllowed={isKnown}
            backTo={getAdvancedRoute(page)}
            formID={KORUNDKEYS.FORMS.NETSUITE_CUSTOM_FORM_ID_FORM}
            inputID={expenseType}
            label={translate('workspace.netsuite.advancedConfig.customFormIDOf', {
                destination: translate(`workspace.netsuite.export.destinations.${destination}.label`),
            })}
            value={config.customFormIDOptions?.[expenseType]?.[CONST.NETSUITE_MAP_EXPORT_DESTINATION[destination]] ?? ''}
            findError={(formID, translateText) => (formID ? undefined : translateText('common.error.fieldRequired'))}
            onSave={(formID) => updateNetSuiteCustomFormIDOptions(policyID, formID, isReimbursable, destination)}
        />
    );
});

/** Card reconciliation leads here too. */
export const NetSuiteAutoSyncPage = settingsPage(NETSUITE, 'NetSuiteAutoSyncPage', (page) => {
    // The row in the advanced list gives no `backTo`, so from there this page falls back to the
    // advanced route. A caller that gives one is returned to instead.
    const {backTo, config, connection, policyID, translate} = page;
    // `backTo` travels on to the page for the accounting method, which puts it into its own way
    // back here. Without it, the place that was left first would be forgotten after that detour.
    const entries = listAutoSyncEntries(page, {
        isOn: connection.config?.autoSync?.enabled,
        onToggle: (isOn) => updateNetSuiteAutoSync(policyID, isOn),
        method: config.accountingMethod,
        route: ROUTES.POLICY_ACCOUNTING_NETSUITE_ACCOUNTING_METHOD.getRoute(policyID, backTo),
    });
    // An entry can be `false`, and `entry &&` lets that through instead of spreading it into an
    // object that would pass for a real entry. The others get the marks of the connection, where
    // the switch is kept.
    return {
        title: translate('workspace.accounting.autoSync'),
        backTo: backTo || getAdvancedRoute(page),
        entries: entries.map((entry) => entry && {...entry, ownMarks: readConnectionMarks(page)}),
    };
});

/**
 * Goes back to the auto-sync page and not to the advanced list, as it is opened from there, and
 * returns the `backTo` it was given.
 */
export const NetSuiteAccountingMethodPage = selectionPage(NETSUITE, 'NetSuiteAccountingMethodPage', (page) => ({
    ...chooseMethod(page, page.config.accountingMethod),
    settings: [SETTING.ACCOUNTING_METHOD],
    backTo: ROUTES.POLICY_ACCOUNTING_NETSUITE_AUTO_SYNC.getRoute(page.policyID, page.backTo),
    onChoose: (method) => updateNetSuiteAccountingMethod(page.policyID, method),
}));
