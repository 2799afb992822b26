/*
 * Builds the pages for automatic synchronisation, the accounting method and the creation of
 * vendors. Each page is a function handed to a builder from `../kinds`, which turns the stored
 * configuration into entries or choices and passes changes to an update action. The automatic
 * synchronisation page exists twice, differing in its routes, and both forms lead to one shared
 * page for the method. The route of the form that was left travels along as `backTo`, so that the
 * method page can return to it.
 */
import {CONST} from '@/CONST';
import {
    updateQuickbooksDesktopAccountingMethod,
    updateQuickbooksDesktopAutoSync,
    updateQuickbooksDesktopShouldAutoCreateVendor,
} from '@/libs/actions/connections/quickbooksDesktop';
import {ROUTES} from '@/ROUTES';
import {chooseMethod, listAutoSyncEntries, selectionPage, settingsPage} from '../kinds';

const {NAME, ROUTE} = CONST.POLICY.CONNECTIONS;
const {QBD} = NAME;
const SETTING = CONST.QUICKBOOKS_DESKTOP_CONFIG;

/**
 * The first entry names two settings because the accounting method is chosen beneath the
 * synchronisation page: a change to either belongs to this row. A missing `autoSync` reads as off.
 */
export const QuickbooksDesktopAdvancedPage = settingsPage(QBD, 'QuickbooksDesktopAdvancedPage', ({config, policyID, translate}) => ({
    title: translate('workspace.connection.advanced'),
    backTo: ROUTES.POLICY_ACCOUNTING.getRoute(policyID),
    entries: [
        {
            settings: [SETTING.AUTO_SYNC, SETTING.ACCOUNTING_METHOD],
            description: translate('workspace.accounting.autoSync'),
            title: translate(config.autoSync?.enabled ? 'workspace.connection.on' : 'workspace.connection.off'),
            hintText: translate('workspace.qbd.advancedConfig.autoSyncDescription'),
            route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_AUTO_SYNC.getRoute(policyID),
        },
        {
            settings: [SETTING.SHOULD_AUTO_CREATE_VENDOR],
            title: translate('workspace.qbd.advancedConfig.createEntities'),
            subtitle: translate('workspace.qbd.advancedConfig.createEntitiesDescription'),
            isActive: !!config.shouldAutoCreateVendor,
            onToggle: (isOn) => updateQuickbooksDesktopShouldAutoCreateVendor(policyID, isOn),
        },
    ],
}));

type Ways = {
    /** Where the arrow leads. */
    getBackTo: (policyID: string) => string;
    /** The page itself, for the way back from the choice of the method. */
    getRoute: (policyID: string) => string;
};

/**
 * Makes one form of the synchronisation page. The two routes are functions because the policy ID
 * is known only when the page is built.
 */
const autoSyncPage = (testID: string, {getBackTo, getRoute}: Ways) =>
    settingsPage(QBD, testID, (page) => {
        const {config, policyID, translate} = page;
        return {
            title: translate('workspace.accounting.autoSync'),
            backTo: getBackTo(policyID),
            entries: listAutoSyncEntries(page, {
                isOn: config.autoSync?.enabled,
                // The switch is stored under `autoSync`, while the method below it is read from
                // `export`, so the two can be missing independently.
                onToggle: (isOn) => updateQuickbooksDesktopAutoSync(policyID, isOn),
                method: config.export?.accountingMethod,
                route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_ACCOUNTING_METHOD.getRoute(policyID, getRoute(policyID)),
            }),
        };
    });

/**
 * Here the arrow leads to the advanced page, and the method page is told to come back to the
 * synchronisation page.
 */
export const QuickbooksDesktopAutoSyncPage = autoSyncPage('QuickbooksDesktopAutoSyncPage', {
    getBackTo: (policyID) => ROUTES.WORKSPACE_ACCOUNTING_QUICKBOOKS_DESKTOP_ADVANCED.getRoute(policyID),
    getRoute: (policyID) => ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_AUTO_SYNC.getRoute(policyID),
});

/** Automatic synchronisation for whoever comes from card reconciliation, and goes back there. */
export const CardReconciliationQuickbooksDesktopAutoSyncPage = autoSyncPage('CardReconciliationQuickbooksDesktopAutoSyncPage', {
    // This route needs the connection as well as the policy, because card reconciliation is not
    // tied to one connection.
    getBackTo: (policyID) => ROUTES.WORKSPACE_ACCOUNTING_CARD_RECONCILIATION.getRoute(policyID, ROUTE.QBD),
    // Has to be the route of this form, not of the plain one; otherwise the way back from the
    // method would leave card reconciliation.
    getRoute: (policyID) => ROUTES.WORKSPACE_ACCOUNTING_CARD_RECONCILIATION_QUICKBOOKS_DESKTOP_AUTO_SYNC.getRoute(policyID),
});

/**
 * The spread comes first, so `settings` and `backTo` below win over anything of the same name from
 * `chooseMethod`. An empty `backTo` falls back as well as a missing one, since `||` is used.
 */
export const QuickbooksDesktopAccountingMethodPage = selectionPage(QBD, 'QuickbooksDesktopAccountingMethodPage', (page) => ({
    ...chooseMethod(page, page.config.export?.accountingMethod),
    // A refusal shows on the page before this one.
    settings: [],
    backTo: page.backTo || ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_AUTO_SYNC.getRoute(page.policyID),
    onChoose: (method) => updateQuickbooksDesktopAccountingMethod(page.policyID, method),
}));
