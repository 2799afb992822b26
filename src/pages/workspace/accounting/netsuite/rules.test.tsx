/*
 * Checks the rules for leaving out settings and the table of accounting rows against each other's
 * sources. `listShown` asks the rules about one configuration and gives the names of what stays
 * visible, which the table of cases compares with short lists. The last test gathers the setting
 * names from the rows of `netsuite` and holds them against the constants, so a new setting that no
 * row names makes it fail.
 */
import {CONST} from '@/CONST';
import type {NetSuiteConfig} from '@/types';
import {aWorkspace} from '../../../../../tests/builders';
import * as rules from './rules';
import {netsuite} from './system';

/**
 * Serves as a value and, through `typeof`, as the type of a subsidiary. The last case spreads it
 * and changes the country alone.
 */
const CANADA = {internalID: '2', name: 'Canada', country: 'CA'};

/** Which settings people see, by what stands in the others. */
function listShown(config: NetSuiteConfig | undefined, subsidiary: typeof CANADA | undefined) {
    // The true or false in some calls picks out-of-pocket or company card expenses. The tax rule
    // gets false for the United States permission throughout, so that country never shows a tax
    // account here.
    const isHidden = {
        'foreign currency': rules.shouldHideExportForeignCurrencyAmount(config),
        'report approval': rules.shouldHideReportsExportTo(config),
        'bill approval': rules.shouldHideExportVendorBillsTo(config),
        'journal approval': rules.shouldHideExportJournalsTo(config),
        'reimbursed reports': rules.shouldHideReimbursedReportsSection(config),
        'form IDs': rules.shouldHideCustomFormIDOptions(config),
        'own journal account': rules.shouldHideReimbursableJournalPostingAccount(true, config),
        'card journal account': rules.shouldHideNonReimbursableJournalPostingAccount(false, config),
        'own preference': rules.shouldHideJournalPostingPreference(true, config),
        'card preference': rules.shouldHideJournalPostingPreference(false, config),
        'own vendor': rules.shouldHideReimbursableDefaultVendor(true, config),
        'card vendor': rules.shouldHideReimbursableDefaultVendor(false, config),
        'tax account': rules.shouldHideTaxPostingAccountSelect(false, subsidiary, config),
        'provincial tax account': rules.shouldHideProvincialTaxPostingAccountSelect(subsidiary, config),
    };
    // Turns hidden into shown, and keeps the order of the keys above.
    return Object.entries(isHidden).flatMap(([name, hidden]) => (hidden ? [] : [name]));
}

// With nothing known, reimbursed reports still show, because that rule hides them just for journal
// entries. In the third case company cards go out as expense reports: foreign currency shows, but
// report approval doesn't, as it looks at out-of-pocket expenses alone. Tax accounts stay away
// there although `syncTax` is true, since `suiteTaxEnabled` overrides it.
test.each<[string, NetSuiteConfig | undefined, typeof CANADA | undefined, string[]]>([
    ['nothing is known', undefined, undefined, ['reimbursed reports']],
    [
        'journal entries and bills',
        {reimbursableExpensesExportDestination: 'JOURNAL_ENTRY', nonreimbursableExpensesExportDestination: 'VENDOR_BILL', syncOptions: {syncTax: true}},
        CANADA,
        ['bill approval', 'journal approval', 'own journal account', 'own preference', 'card vendor', 'tax account', 'provincial tax account'],
    ],
    [
        'cards as expense reports, and taxes that NetSuite works out',
        {nonreimbursableExpensesExportDestination: 'EXPENSE_REPORT', suiteTaxEnabled: true, syncOptions: {syncTax: true}, customFormIDOptions: {enabled: true}},
        CANADA,
        ['foreign currency', 'reimbursed reports', 'form IDs'],
    ],
    ['taxes of the United States', {syncOptions: {syncTax: true}}, {...CANADA, country: 'US'}, ['reimbursed reports']],
])('what is shown: %s', (_name, config, subsidiary, shown) => {
    // Order counts in this comparison, so expected names must follow the order of the keys in
    // `isHidden`.
    expect(listShown(config, subsidiary)).toEqual(shown);
});

// One custom list in the configuration is enough to make the import row give `customLists_0`, the
// mark expected at the end.
test('every setting stands behind one row of the accounting page, so that its refusal shows', () => {
    const options = {config: {syncOptions: {customLists: [{listName: 'Grants', internalID: '1', transactionFieldID: '2', mapping: 'TAG' as const}]}}};
    const workspace = aWorkspace({connections: {netsuite: {options}}});
    const shown = netsuite.rows.flatMap(({settings}) => (typeof settings === 'function' ? settings(workspace) : settings));
    const listValues = (value: unknown): string[] => (typeof value === 'string' ? [value] : Object.values(value as object).flatMap(listValues));
    const {AUTO_SYNC, CUSTOM_FORM_ID_OPTIONS, IMPORT_CUSTOM_FIELDS, ...settings} = CONST.NETSUITE_CONFIG;
    // The whole that other settings are parts of, and what has marks for each entry or in the connection.
    const others = [AUTO_SYNC, CUSTOM_FORM_ID_OPTIONS, settings.SYNC_OPTIONS.MAPPING, ...Object.values(IMPORT_CUSTOM_FIELDS)];
    // Sorting makes the order of rows irrelevant, but duplicates still count: a setting named by
    // two rows fails as surely as one named by none.
    expect([...shown].sort()).toEqual([...listValues(settings).filter((name) => !others.some((other) => other === name)), 'customLists_0'].sort());
});
