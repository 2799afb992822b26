/*
 * Builds the pages that decide how company card expenses are exported: a main page with
 * destination, account and default vendor, and one selection page for each of the three. The
 * destination governs the rest, since it determines which accounts can be chosen, and picking one
 * rewrites the account and clears the vendor. The pages share the stored `config.export`, and the
 * selection pages lead back to the main page. `backTo` is carried through the routes so that the
 * page from which the user first came is not lost.
 */
import {CONST} from '@/CONST';
import {
    updateQuickbooksCompanyCardExpenseAccount,
    updateQuickbooksDesktopNonReimbursableBillDefaultVendor,
    updateQuickbooksDesktopNonReimbursableExpensesAccount,
} from '@/libs/actions/connections/quickbooksDesktop';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {getQBDNonReimbursableExportAccountType} from '../exportAccountType';
import {chooseAccount, chooseExportFirst, chooseVendor, nameEntry, selectionPage, settingsPage} from '../kinds';
import {getQBDReimbursableAccounts} from './accounts';
import {getCompanyCardRoute, getExportRoute, nameDestination} from './exportParts';

const {QBD} = CONST.POLICY.CONNECTIONS.NAME;
const {NONE} = CONST.INTEGRATION_ENTITY_MAP_TYPES;
const SETTING = CONST.QUICKBOOKS_DESKTOP_CONFIG;
const {CREDIT_CARD, CHECK, VENDOR_BILL} = CONST.QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;
/**
 * The choices are listed in this order.
 */
const DESTINATIONS = [CREDIT_CARD, CHECK, VENDOR_BILL];
/**
 * Choosing a destination writes these three settings in one update, so the destination row and its
 * selection page both watch the whole group.
 */
const DESTINATION_SETTINGS = [SETTING.NON_REIMBURSABLE, SETTING.NON_REIMBURSABLE_ACCOUNT, SETTING.NON_REIMBURSABLE_BILL_DEFAULT_VENDOR];

/**
 * The account is named from the list that fits the stored destination. The check on
 * `nonReimbursable` before that lookup matters: called without a destination,
 * `getQBDReimbursableAccounts` would fall back to the one for out-of-pocket expenses and search
 * the wrong list. A vendor that is not in the list is shown by its ID.
 */
export const QuickbooksDesktopCompanyCardExpenseAccountPage = settingsPage(QBD, 'QuickbooksDesktopCompanyCardExpenseAccountPage', (page) => {
    const {backTo, config, connection, data, policyID, translate} = page;
    // Before anything is configured `export` may be missing; the empty object then leaves the
    // three values undefined, and the vendor switch is off.
    const {nonReimbursable, nonReimbursableAccount, nonReimbursableBillDefaultVendor: vendorID} = config.export ?? {};
    // Used twice: by the switch when it is turned on, and by the row inside it. Turning the switch
    // on therefore stores nothing until a vendor is picked, whereas turning it off stores `NONE`
    // at once.
    const vendorRoute = ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_DEFAULT_VENDOR_SELECT.getRoute(policyID, backTo);
    return {
        title: translate('workspace.connection.companyCards'),
        text: translate('workspace.qbd.exportCompanyCardsDescription'),
        backTo: getExportRoute(page),
        entries: [
            {
                settings: DESTINATION_SETTINGS,
                description: translate('workspace.connection.exportAs'),
                title: nameDestination(page, nonReimbursable),
                hintText: nonReimbursable && translate(`workspace.qbd.accounts.${nonReimbursable}Description`),
                route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_COMPANY_CARD_EXPENSE_SELECT.getRoute(policyID, backTo),
            },
            {
                settings: [SETTING.NON_REIMBURSABLE_ACCOUNT],
                description: getQBDNonReimbursableExportAccountType(translate, nonReimbursable),
                title: nameEntry(page, nonReimbursable && getQBDReimbursableAccounts(connection, nonReimbursable), nonReimbursableAccount),
                route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_COMPANY_CARD_EXPENSE_ACCOUNT_SELECT.getRoute(policyID, backTo),
            },
            {
                settings: [SETTING.NON_REIMBURSABLE_BILL_DEFAULT_VENDOR],
                title: translate('workspace.connection.defaultVendor'),
                subtitle: translate('workspace.qbd.defaultVendorDescription'),
                isActive: !!vendorID && vendorID !== NONE,
                // Without a vendor there is nothing to switch on.
                onToggle: (isOn) => (isOn ? Navigation.navigate(vendorRoute) : updateQuickbooksDesktopNonReimbursableBillDefaultVendor(policyID, NONE)),
                inside: [
                    {
                        settings: [SETTING.NON_REIMBURSABLE_BILL_DEFAULT_VENDOR],
                        description: translate('workspace.connection.defaultVendor'),
                        title: data?.vendors?.find(({id}) => id === vendorID)?.name ?? vendorID,
                        route: vendorRoute,
                    },
                ],
            },
        ],
    };
});

/**
 * Offers the three destinations, each with a label and a description whose translation keys are
 * built from its value. A new destination needs both texts, and a case in
 * `getQBDReimbursableAccounts`.
 */
export const QuickbooksDesktopCompanyCardExpenseAccountSelectCardPage = selectionPage(
    QBD,
    'QuickbooksDesktopCompanyCardExpenseAccountSelectCardPage',
    (page) => {
        const {config, connection, policyID, translate} = page;
        return {
            title: translate('workspace.connection.exportAs'),
            choices: DESTINATIONS.map((destination) => ({
                value: destination,
                label: translate(`workspace.qbd.accounts.${destination}`),
                description: translate(`workspace.qbd.accounts.${destination}Description`),
            })),
            value: config.export?.nonReimbursable,
            settings: DESTINATION_SETTINGS,
            backTo: getCompanyCardRoute(page),
            // Destination, account and vendor change together, so that no account of the old kind
            // stays behind. Picking `CHECK` with bank accounts A and B stores `CHECK`, the ID of A
            // and `NONE`; with no bank accounts the account ID is undefined. The lookup in
            // `DESTINATIONS` turns the chosen value back into one of the known types.
            onChoose: (value) =>
                updateQuickbooksCompanyCardExpenseAccount(policyID, {
                    nonReimbursable: DESTINATIONS.find((destination) => destination === value),
                    nonReimbursableAccount: getQBDReimbursableAccounts(connection, value)[0]?.id,
                    nonReimbursableBillDefaultVendor: NONE,
                }),
        };
    },
);

/**
 * Without a destination there is no list to choose from, so the page points to the choice of the
 * destination instead. The properties after the spread apply in both cases and override what the
 * helpers return under the same names.
 */
export const QuickbooksDesktopCompanyCardExpenseAccountSelectPage = selectionPage(QBD, 'QuickbooksDesktopCompanyCardExpenseAccountSelectPage', (page) => {
    const {backTo, config, connection, policyID, translate} = page;
    // The account is compared with the accounts of this destination, which is passed on explicitly
    // because the default is that of out-of-pocket expenses.
    const {nonReimbursable, nonReimbursableAccount} = config.export ?? {};
    return {
        ...(nonReimbursable
            ? chooseAccount(page, getQBDReimbursableAccounts(connection, nonReimbursable), nonReimbursableAccount)
            : chooseExportFirst(page, ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_COMPANY_CARD_EXPENSE_SELECT.getRoute(policyID, backTo))),
        title: getQBDNonReimbursableExportAccountType(translate, nonReimbursable),
        settings: [SETTING.NON_REIMBURSABLE_ACCOUNT],
        backTo: getCompanyCardRoute(page),
        onChoose: (id) => updateQuickbooksDesktopNonReimbursableExpensesAccount(policyID, id),
    };
});

/**
 * Reached from the vendor switch as well as from the row beneath it. Saving a vendor other than
 * `NONE` is what makes that switch appear on.
 */
export const QuickbooksDesktopNonReimbursableDefaultVendorSelectPage = selectionPage(
    QBD,
    'QuickbooksDesktopNonReimbursableDefaultVendorSelectPage',
    (page) => ({
        ...chooseVendor(page, page.data?.vendors, page.config.export?.nonReimbursableBillDefaultVendor),
        settings: [SETTING.NON_REIMBURSABLE_BILL_DEFAULT_VENDOR],
        backTo: getCompanyCardRoute(page),
        onChoose: (vendorID) => updateQuickbooksDesktopNonReimbursableBillDefaultVendor(page.policyID, vendorID),
    }),
);
