/*
 * Builds the screens that decide how a workspace's expenses go to NetSuite, with reimbursable
 * expenses and company card expenses told apart by expenseType in the address. One page lists the
 * current values as rows, and the others let a value be picked, hand it with the policy ID to an
 * update action and lead back to that list. Where the two kinds differ, readExpenseType turns the
 * address into config keys and values. Destination and payable account are stored per kind, while
 * the default vendor and the journal posting preference are stored once and shared.
 */
import {CONST} from '@/CONST';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {
    type NetSuiteDestination,
    updateNetSuiteDefaultVendor,
    updateNetSuiteJournalPostingPreference,
    updateNetSuiteNonReimbursableExpensesExportDestination,
    updateNetSuiteNonReimbursablePayableAccount,
    updateNetSuiteReimbursableExpensesExportDestination,
    updateNetSuiteReimbursablePayableAccount,
} from '@/libs/actions/connections/netsuite';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {ROUTES} from '@/ROUTES';
import {chooseVendor, connectionPage, nameEntry, selectionPage, settingsPage} from '../kinds';
import {chooseFirstAccount, getExportRoute, NETSUITE, type Page} from './parts';
import {
    exportExpensesDestinationSettingName,
    shouldHideJournalPostingPreference,
    shouldHideNonReimbursableJournalPostingAccount,
    shouldHideReimbursableDefaultVendor,
    shouldHideReimbursableJournalPostingAccount,
} from './rules';

const {REIMBURSABLE, NON_REIMBURSABLE} = CONST.NETSUITE_CONFIG.CUSTOM_FORM_ID_TYPE;
const {EXPENSE_REPORT, JOURNAL_ENTRY, VENDOR_BILL} = CONST.NETSUITE_EXPORT_DESTINATION;

/** Expenses that people are paid back, or those of company cards. */
export type OfExpenseType = {expenseType: string};
type ExpensePage = Page<OfExpenseType>;

/** What the pages of both kinds ask of their address. */
export function readExpenseType({params, config}: ExpensePage) {
    // The address is free text, so the kind is compared with the constant and not cast to it.
    const isReimbursable = params.expenseType === REIMBURSABLE;
    const setting = exportExpensesDestinationSettingName(isReimbursable);
    // An unknown kind is not rejected here. It reads as non-reimbursable with isKnown false, so a
    // page can still build valid keys while isAllowed is false. With nothing saved, stored is
    // undefined and the pages show that as not configured, while destination falls back to the
    // default: EXPENSE_REPORT for reimbursable expenses, VENDOR_BILL otherwise.
    return {
        isKnown: isReimbursable || params.expenseType === NON_REIMBURSABLE,
        isReimbursable,
        expenseType: isReimbursable ? REIMBURSABLE : NON_REIMBURSABLE,
        setting,
        stored: config[setting],
        destination: config[setting] ?? (isReimbursable ? EXPENSE_REPORT : VENDOR_BILL),
    };
}

/**
 * Takes the kind as it stands in the address and passes backTo on, so that the place the user came
 * from is not lost on the way back to the list.
 */
const getExpensesRoute = ({backTo, params, policyID}: ExpensePage) =>
    ROUTES.POLICY_ACCOUNTING_NETSUITE_EXPORT_EXPENSES.getRoute(policyID, params.expenseType, backTo);

/**
 * The two kinds keep their account under different config keys. The list and the account page both
 * take the key from here, so a row and the screen it opens show the same account.
 */
const getAccountSetting = (isReimbursable: boolean) => (isReimbursable ? 'reimbursablePayableAccount' : 'payableAcct');

/**
 * Rows that a rule hides stand in entries as false, so whatever reads the list has to skip falsy
 * entries.
 */
export const NetSuiteExportExpensesPage = settingsPage<typeof NETSUITE, OfExpenseType>(NETSUITE, 'NetSuiteExportExpensesPage', (page) => {
    const {backTo, config, connectionName, data, policyID, translate} = page;
    const {expenseType, isKnown, isReimbursable, setting, stored} = readExpenseType(page);
    const accountSetting = getAccountSetting(isReimbursable);
    // Each kind has its own rule, and the flag passed is the literal that fits the branch.
    const isAccountHidden = isReimbursable
        ? shouldHideReimbursableJournalPostingAccount(true, config)
        : shouldHideNonReimbursableJournalPostingAccount(false, config);
    // Narrows the stored value to one of the known constants. A missing or unknown value gives
    // undefined, and the row then says not configured instead of asking for a translation key that
    // may not exist.
    const preference = Object.values(CONST.NETSUITE_JOURNAL_POSTING_PREFERENCE).find((one) => one === config.journalPostingPreference);
    return {
        title: translate(`workspace.netsuite.export.${expenseType}`),
        text: translate(isReimbursable ? 'workspace.connection.outOfPocketExpensesDescription' : 'workspace.connection.companyCardsDescription', {
            connectionName,
        }),
        isAllowed: isKnown,
        backTo: getExportRoute(page),
        entries: [
            {
                settings: [setting],
                description: translate('workspace.connection.exportAs'),
                title: translate(stored ? `workspace.netsuite.export.destinations.${stored}.label` : 'workspace.connection.notConfigured'),
                hintText: stored && translate(`workspace.netsuite.export.destinations.${stored}.description`),
                route: ROUTES.POLICY_ACCOUNTING_NETSUITE_EXPORT_EXPENSES_DESTINATION_SELECT.getRoute(policyID, expenseType, backTo),
            },
            !shouldHideReimbursableDefaultVendor(isReimbursable, config) && {
                settings: ['defaultVendor'],
                description: translate('workspace.connection.defaultVendor'),
                title: nameEntry(page, data?.vendors, config.defaultVendor),
                route: ROUTES.POLICY_ACCOUNTING_NETSUITE_EXPORT_EXPENSES_VENDOR_SELECT.getRoute(policyID, expenseType, backTo),
            },
            !isAccountHidden && {
                settings: [accountSetting],
                description: translate('workspace.netsuite.export.journalPostingAccount'),
                title: nameEntry(page, data?.payableList, config[accountSetting]),
                route: ROUTES.POLICY_ACCOUNTING_NETSUITE_EXPORT_EXPENSES_PAYABLE_ACCOUNT_SELECT.getRoute(policyID, expenseType, backTo),
            },
            !shouldHideJournalPostingPreference(isReimbursable, config) && {
                settings: ['journalPostingPreference'],
                description: translate('workspace.netsuite.export.journalPostingPreference'),
                title: translate(preference ? `workspace.netsuite.export.journalPostingPreferences.${preference}.label` : 'workspace.connection.notConfigured'),
                route: ROUTES.POLICY_ACCOUNTING_NETSUITE_EXPORT_EXPENSES_JOURNAL_POSTING_PREFERENCE_SELECT.getRoute(policyID, expenseType, backTo),
            },
        ],
    };
});

export const NetSuiteExportExpensesDestinationSelectPage = connectionPage<typeof NETSUITE, OfExpenseType>(NETSUITE, ({page}) => {
    const {marks, policy, policyID, translate} = page;
    // This is a hook, so it has to run on every render, before any branching, even for a choice
    // that needs no question.
    const {showConfirmModal} = useConfirmModal();
    const {destination, isKnown, isReimbursable, setting, stored} = readExpenseType(page);
    // The action has to match the setting that readExpenseType chose for the same kind. The third
    // argument is the destination before the change, or the default of the kind when nothing was
    // stored.
    const save = (value: NetSuiteDestination) =>
        (isReimbursable ? updateNetSuiteReimbursableExpensesExportDestination : updateNetSuiteNonReimbursableExpensesExportDestination)(
            policyID,
            value,
            destination,
        );
    // Each card can have an account of its own, which expense reports don't use.
    const ask = async (value: NetSuiteDestination) => {
        // Nothing is saved until the dialog is answered.
        const {action} = await showConfirmModal({
            title: translate('workspace.netsuite.export.expenseReportsTitle'),
            prompt: translate('workspace.netsuite.export.expenseReportsPrompt'),
            confirmText: translate('common.confirm'),
            cancelText: translate('common.cancel'),
        });
        // Any answer but CONFIRM resolves to false and leaves the stored destination as it was.
        return action === ModalActions.CONFIRM && save(value);
    };
    // The question comes up under three conditions together: company card expenses, EXPENSE_REPORT
    // as the new value, and company cards enabled on the policy. VENDOR_BILL for company cards is
    // saved at once, and so is EXPENSE_REPORT for reimbursable expenses. The screen gets stored
    // and not destination as its value, so an unsaved default is not presented as chosen.
    return (
        <SelectionScreen
            {...marks(setting)}
            testID="NetSuiteExportExpensesDestinationSelectPage"
            title={translate('workspace.connection.exportAs')}
            isAllowed={isKnown}
            choices={[EXPENSE_REPORT, VENDOR_BILL, JOURNAL_ENTRY].map((value) => ({
                value,
                label: translate(`workspace.netsuite.export.destinations.${value}.label`),
                description: translate(`workspace.netsuite.export.destinations.${value}.description`),
            }))}
            value={stored}
            backTo={getExpensesRoute(page)}
            onChoose={(value) => (!isReimbursable && value === EXPENSE_REPORT && policy.areCompanyCardsEnabled ? ask(value) : save(value))}
        />
    );
});

/**
 * The vendor is a single setting, so the kind in the address serves only to find the way back.
 */
export const NetSuiteExportExpensesVendorSelectPage = selectionPage<typeof NETSUITE, OfExpenseType>(
    NETSUITE,
    'NetSuiteExportExpensesVendorSelectPage',
    (page) => ({
        ...chooseVendor(page, page.data?.vendors, page.config.defaultVendor),
        settings: ['defaultVendor'],
        backTo: getExpensesRoute(page),
        onChoose: (id) => updateNetSuiteDefaultVendor(page.policyID, id),
    }),
);

export const NetSuiteExportExpensesPayableAccountSelectPage = selectionPage<typeof NETSUITE, OfExpenseType>(
    NETSUITE,
    'NetSuiteExportExpensesPayableAccountSelectPage',
    (page) => {
        const {isKnown, isReimbursable} = readExpenseType(page);
        const setting = getAccountSetting(isReimbursable);
        // The spread comes first so that the title and text below win over any that it brings.
        return {
            ...chooseFirstAccount(page, page.data?.payableList, page.config[setting]),
            title: page.translate('workspace.netsuite.export.journalPostingAccount'),
            text: page.translate('workspace.netsuite.export.journalPostingAccountDescription'),
            isAllowed: isKnown,
            settings: [setting],
            backTo: getExpensesRoute(page),
            // Must follow the same split as getAccountSetting. Otherwise the screen would show the
            // account of one kind and change that of the other.
            onChoose: (id) => (isReimbursable ? updateNetSuiteReimbursablePayableAccount : updateNetSuiteNonReimbursablePayableAccount)(page.policyID, id),
        };
    },
);

/**
 * Both kinds share this value: a preference picked from the reimbursable list also shows in the
 * company card list, if its row is visible there.
 */
export const NetSuiteExportExpensesJournalPostingPreferenceSelectPage = selectionPage<typeof NETSUITE, OfExpenseType>(
    NETSUITE,
    'NetSuiteExportExpensesJournalPostingPreferenceSelectPage',
    (page) => ({
        title: page.translate('workspace.netsuite.export.journalPostingPreference'),
        choices: Object.values(CONST.NETSUITE_JOURNAL_POSTING_PREFERENCE).map((value) => ({
            value,
            label: page.translate(`workspace.netsuite.export.journalPostingPreferences.${value}.label`),
        })),
        value: page.config.journalPostingPreference,
        settings: ['journalPostingPreference'],
        backTo: getExpensesRoute(page),
        onChoose: (preference) => updateNetSuiteJournalPostingPreference(page.policyID, preference),
    }),
);
