/*
 * Builds the pages that decide how out-of-pocket expenses are exported: a main page, the choice of
 * the destination and the choice of the account. The stored `reimbursable` destination drives
 * them, as it selects the texts in `TEXTS`, the list of accounts and whether checks can be marked
 * for printing. Choosing a destination also replaces the account, so the two stay matched. Taxes
 * restrict the choice, because a journal entry is not offered as a new destination while they are
 * on.
 */
import {CONST} from '@/CONST';
import {
    updateQuickbooksDesktopExpensesExportDestination,
    updateQuickbooksDesktopMarkChecksToBePrinted,
    updateQuickbooksDesktopReimbursableExpensesAccount,
} from '@/libs/actions/connections/quickbooksDesktop';
import {isPolicyFeatureEnabled} from '@/libs/model/PolicyUtils';
import {ROUTES} from '@/ROUTES';
import {chooseAccount, chooseExportFirst, nameEntry, selectionPage, settingsPage} from '../kinds';
import {getQBDReimbursableAccounts} from './accounts';
import {getExportRoute, getOutOfPocketRoute, nameDestination} from './exportParts';

const {QBD} = CONST.POLICY.CONNECTIONS.NAME;
const SETTING = CONST.QUICKBOOKS_DESKTOP_CONFIG;
const {CHECK, JOURNAL_ENTRY, VENDOR_BILL} = CONST.QUICKBOOKS_DESKTOP_REIMBURSABLE_ACCOUNT_TYPE;

/** What the account of each kind of export is called, and how each works. */
const TEXTS = {
    [CHECK]: {account: 'bankAccount', accountText: 'bankAccountDescription', text: 'exportCheckDescription'},
    [JOURNAL_ENTRY]: {account: 'account', accountText: 'accountDescription', text: 'exportJournalEntryDescription'},
    [VENDOR_BILL]: {account: 'accountsPayable', accountText: 'accountsPayableDescription', text: 'exportVendorBillDescription'},
} as const;

/**
 * Accounts are looked up without a destination, which makes `getQBDReimbursableAccounts` use the
 * stored one for out-of-pocket expenses. The switch for checks is disabled unless the destination
 * is `CHECK`, and that includes having none; it still shows its stored value.
 */
export const QuickbooksDesktopOutOfPocketExpenseConfigurationPage = settingsPage(QBD, 'QuickbooksDesktopOutOfPocketExpenseConfigurationPage', (page) => {
    const {backTo, config, connection, marks, policyID, translate} = page;
    // Either value may be undefined. `TEXTS` must not be indexed then, hence the checks on
    // `reimbursable` below and the general 'account' label in its place.
    const {reimbursable, reimbursableAccount} = config.export ?? {};
    return {
        title: translate('workspace.connection.outOfPocketExpenses'),
        text: translate('workspace.qbd.exportOutOfPocketExpensesDescription'),
        backTo: getExportRoute(page),
        entries: [
            {
                settings: [SETTING.REIMBURSABLE, SETTING.REIMBURSABLE_ACCOUNT],
                description: translate('workspace.connection.exportAs'),
                title: nameDestination(page, reimbursable),
                hintText: reimbursable && translate(`workspace.qbd.${TEXTS[reimbursable].text}`),
                route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_EXPORT_OUT_OF_POCKET_EXPENSES_SELECT.getRoute(policyID, backTo),
            },
            {
                settings: [SETTING.REIMBURSABLE_ACCOUNT],
                description: translate(`workspace.qbd.${reimbursable ? TEXTS[reimbursable].account : 'account'}`),
                title: nameEntry(page, getQBDReimbursableAccounts(connection), reimbursableAccount),
                route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_EXPORT_OUT_OF_POCKET_EXPENSES_ACCOUNT_SELECT.getRoute(policyID, backTo),
            },
            {
                settings: [SETTING.MARK_CHECKS_TO_BE_PRINTED],
                // Whether there are checks may still be on its way.
                pendingAction: marks(SETTING.REIMBURSABLE, SETTING.MARK_CHECKS_TO_BE_PRINTED).pendingAction,
                title: translate('workspace.qbd.exportOutOfPocketExpensesCheckToggle'),
                isActive: !!config.markChecksToBePrinted,
                disabled: reimbursable !== CHECK,
                // Changes the marking alone; destination and account stay as they are.
                onToggle: (isOn) => updateQuickbooksDesktopMarkChecksToBePrinted(policyID, isOn),
            },
        ],
    };
});

/**
 * Lists the destinations that can be chosen, together with one that was stored earlier and has
 * since become unavailable. That one carries an explanation in place of its usual description.
 */
export const QuickbooksDesktopOutOfPocketExpenseEntitySelectPage = selectionPage(QBD, 'QuickbooksDesktopOutOfPocketExpenseEntitySelectPage', (page) => {
    const {config, connection, policy, policyID, translate} = page;
    const stored = config.export?.reimbursable;
    // Decides both which destinations are offered and whether the footer about taxes appears.
    const areTaxesOn = isPolicyFeatureEnabled(policy, CONST.POLICY.MORE_FEATURES.ARE_TAXES_ENABLED);
    // Depends on the destination and on taxes together: with taxes off nothing is unavailable.
    const isUnavailable = (destination: string) => destination === JOURNAL_ENTRY && areTaxesOn;
    // The stored destination stays in the list so that the current value can be shown as selected.
    // With taxes on and `CHECK` stored, the result is `CHECK` and `VENDOR_BILL`; with
    // `JOURNAL_ENTRY` stored, it is all three. Once another destination has been saved, the
    // journal entry drops out.
    const destinations = [CHECK, JOURNAL_ENTRY, VENDOR_BILL].filter((destination) => !isUnavailable(destination) || destination === stored);
    return {
        title: translate('workspace.connection.exportAs'),
        choices: destinations.map((destination) => ({
            value: destination,
            label: translate(`workspace.qbd.accounts.${destination}`),
            description: translate(`workspace.qbd.${isUnavailable(destination) ? 'outOfPocketTaxEnabledError' : TEXTS[destination].text}`),
        })),
        value: stored,
        footer: areTaxesOn ? translate('workspace.qbd.outOfPocketTaxEnabledDescription') : undefined,
        settings: [SETTING.REIMBURSABLE, SETTING.REIMBURSABLE_ACCOUNT],
        backTo: getOutOfPocketRoute(page),
        // The chosen value is passed to the account lookup, since the configuration still holds
        // the old destination at this point. For `JOURNAL_ENTRY` the payable accounts come before
        // the journal entry accounts, so the first payable account is taken and a journal entry
        // account only if there is none. With no account at all, the ID is undefined.
        onChoose: (value) =>
            updateQuickbooksDesktopExpensesExportDestination(policyID, {
                reimbursable: destinations.find((destination) => destination === value),
                reimbursableAccount: getQBDReimbursableAccounts(connection, value)[0]?.id,
            }),
    };
});

/**
 * With no destination stored, the page points to the choice of one instead of showing an empty
 * list. The title and text follow the destination, so `CHECK` speaks of a bank account and
 * `VENDOR_BILL` of accounts payable.
 */
export const QuickbooksDesktopOutOfPocketExpenseAccountSelectPage = selectionPage(QBD, 'QuickbooksDesktopOutOfPocketExpenseAccountSelectPage', (page) => {
    const {backTo, config, connection, policyID, translate} = page;
    // The account is offered as the current value; it is found in the list as long as it belongs
    // to the stored destination, which is why both are saved together on the page before.
    const {reimbursable, reimbursableAccount} = config.export ?? {};
    return {
        ...(reimbursable
            ? chooseAccount(page, getQBDReimbursableAccounts(connection), reimbursableAccount)
            : chooseExportFirst(page, ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_EXPORT_OUT_OF_POCKET_EXPENSES_SELECT.getRoute(policyID, backTo))),
        title: translate(`workspace.qbd.${reimbursable ? TEXTS[reimbursable].account : 'account'}`),
        text: reimbursable && translate(`workspace.qbd.${TEXTS[reimbursable].accountText}`),
        settings: [SETTING.REIMBURSABLE_ACCOUNT],
        backTo: getOutOfPocketRoute(page),
        // Saves the account by its ID and leaves the destination untouched, as the list was
        // already limited to accounts that fit it.
        onChoose: (id) => updateQuickbooksDesktopReimbursableExpensesAccount(policyID, id),
    };
});
