/*
 * Defines the three pages for exporting out-of-pocket expenses to QuickBooks Online: a summary,
 * the choice of the destination and the choice of the account. The destination comes first, since
 * it decides which accounts can be chosen. Changing it therefore stores a fitting account in the
 * same write, and the account page sends the user to the destination if there is none yet. All
 * three read the stored configuration and return to the page above them with `backTo` kept.
 */
import {CONST} from '@/CONST';
import {updateManyPolicyConnectionConfigs} from '@/libs/actions/connections/connection';
import {updateQuickbooksOnlineReimbursableExpensesAccount} from '@/libs/actions/connections/quickbooksOnline';
import {ROUTES} from '@/ROUTES';
import {chooseAccount, chooseExportFirst, selectionPage, settingsPage} from '../kinds';
import {findAccount, listOutOfPocketAccounts} from './accounts';
import {areLocationsTags, areTaxesOn, getExportRoute, getOutOfPocketRoute, nameDestination} from './exportParts';

const {QBO} = CONST.POLICY.CONNECTIONS.NAME;
const {CHECK, JOURNAL_ENTRY, VENDOR_BILL} = CONST.QUICKBOOKS_REIMBURSABLE_ACCOUNT_TYPE;

/**
 * Shows both stored values and leads to the page for each. The destination row also carries the
 * account setting, because choosing a destination changes both. The hint is left out while no
 * destination is stored, as there is no text key for it, and the account is labelled as accounts
 * payable only for vendor bills.
 */
export const QuickbooksOutOfPocketExpenseConfigurationPage = settingsPage(QBO, 'QuickbooksOutOfPocketExpenseConfigurationPage', (page) => {
    const {backTo, connectionName, config, policyID, translate} = page;
    const destination = config.reimbursableExpensesExportDestination;
    return {
        title: translate('workspace.connection.outOfPocketExpenses'),
        text: translate('workspace.connection.outOfPocketExpensesDescription', {connectionName}),
        backTo: getExportRoute(page),
        entries: [
            {
                settings: ['reimbursableExpensesExportDestination', 'reimbursableExpensesAccount'],
                description: translate('workspace.connection.exportAs'),
                title: nameDestination(page, destination),
                hintText: destination && translate(`workspace.qbo.outOfPocketDescriptions.${destination}`),
                route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_EXPORT_OUT_OF_POCKET_EXPENSES_SELECT.getRoute(policyID, backTo),
            },
            {
                settings: ['reimbursableExpensesAccount'],
                description: translate(destination === VENDOR_BILL ? 'workspace.qbo.accountsPayable' : 'workspace.qbo.account'),
                title: config.reimbursableExpensesAccount?.name ?? translate('workspace.connection.notConfigured'),
                route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_EXPORT_OUT_OF_POCKET_EXPENSES_ACCOUNT_SELECT.getRoute(policyID, backTo),
            },
        ],
    };
});

/**
 * Offers the destinations that the other settings allow and saves the choice together with an
 * account.
 */
export const QuickbooksOutOfPocketExpenseEntitySelectPage = selectionPage(QBO, 'QuickbooksOutOfPocketExpenseEntitySelectPage', (page) => {
    const {config, data, policyID, translate} = page;
    const stored = config.reimbursableExpensesExportDestination;
    // Locations as tags rule out checks and vendor bills, and taxes rule out journal entries. With
    // both in force, all three are unavailable.
    const isUnavailable = {[CHECK]: areLocationsTags(page), [JOURNAL_ENTRY]: areTaxesOn(page), [VENDOR_BILL]: areLocationsTags(page)};
    // The stored destination stays in the list even when it is unavailable, so the user still sees
    // what is set, with the error text as its description. With locations as tags, taxes off and
    // `CHECK` stored, the list is `CHECK` with its error and `JOURNAL_ENTRY`; `VENDOR_BILL` drops
    // out.
    const destinations = [CHECK, JOURNAL_ENTRY, VENDOR_BILL].filter((destination) => !isUnavailable[destination] || destination === stored);
    return {
        title: translate('workspace.connection.exportAs'),
        choices: destinations.map((destination) => ({
            value: destination,
            label: translate(`workspace.qbo.accounts.${destination}`),
            description: translate(
                isUnavailable[destination] ? `workspace.qbo.accounts.${destination}Error` : `workspace.qbo.outOfPocketDescriptions.${destination}`,
            ),
        })),
        value: stored,
        footer: areTaxesOn(page) ? translate('workspace.qbo.outOfPocketTaxEnabledDescription') : undefined,
        settings: ['reimbursableExpensesExportDestination', 'reimbursableExpensesAccount'],
        backTo: getOutOfPocketRoute(page),
        onChoose: (value) => {
            // Looking the value up in the offered list gives it the type of a destination again,
            // and gives `undefined` for a value that was not offered.
            const destination = destinations.find((one) => one === value);
            // The first account of the new destination becomes the preset; an empty list leaves
            // `account` undefined.
            const [account] = listOutOfPocketAccounts(data, destination);
            // A destination without accounts is refused before anything is written. The returned
            // text tells the user why, and the old destination remains.
            if (destination && !account) {
                return translate(`workspace.qbo.exportDestinationSetupAccountsInfo.${destination}`);
            }
            // Both fields go in one update, so the configuration never pairs the new destination
            // with an account of the old one. Going from `CHECK` to `VENDOR_BILL`, for instance,
            // replaces a bank account with the first payable account.
            updateManyPolicyConnectionConfigs(policyID, QBO, {reimbursableExpensesExportDestination: destination, reimbursableExpensesAccount: account});
            return undefined;
        },
    };
});

/**
 * Lists only accounts that fit the stored destination. Without one, the page offers the way to the
 * destination page instead of an account list. The properties after the spread replace any of the
 * same name that come from it, so title, settings and way back are the same in both cases.
 */
export const QuickbooksOutOfPocketExpenseAccountSelectPage = selectionPage(QBO, 'QuickbooksOutOfPocketExpenseAccountSelectPage', (page) => {
    const {backTo, config, data, policyID, translate} = page;
    const destination = config.reimbursableExpensesExportDestination;
    const accounts = listOutOfPocketAccounts(data, destination);
    return {
        ...(destination
            ? chooseAccount(page, accounts, config.reimbursableExpensesAccount?.id)
            : chooseExportFirst(page, ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_EXPORT_OUT_OF_POCKET_EXPENSES_SELECT.getRoute(policyID, backTo))),
        title: translate('workspace.qbo.account'),
        settings: ['reimbursableExpensesAccount'],
        backTo: getOutOfPocketRoute(page),
        // The choice arrives as an ID, but the configuration holds the account itself, so it is
        // looked up in the same list that was shown.
        onChoose: (id) => updateQuickbooksOnlineReimbursableExpensesAccount(policyID, findAccount(accounts, id)),
    };
});
