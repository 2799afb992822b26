// Finds texts that are missing: in a language that another one has, and among those that the app looks up by a value instead of by
// name. Keys that are written out in the code are checked by the compiler.
import {COMMON_CONST, CONST} from '../src/CONST';
import {en} from '../src/languages/en';
import {LANGUAGES} from '../src/languages/languages';
import {NetSuiteTokenInputFormInputIDs, SageIntacctCredentialsFormInputIDs} from '../src/types/form';
import {compareTexts} from './translations/compareTexts';
import {type FlatTable, flattenTable} from './translations/tables';
import {findMissingWording, findOddApostrophes, readWordings} from './translations/wording';

const CUSTOM_FIELDS = 'workspace.netsuite.import.importCustomFields.';
const CUSTOM_FIELD_KINDS = Object.values(CONST.NETSUITE_CONFIG.IMPORT_CUSTOM_FIELDS);
const {TAG, REPORT_FIELD, NETSUITE_DEFAULT} = CONST.INTEGRATION_ENTITY_MAP_TYPES;

/** Keys that end with a value of a constant or of a record: what stands before the value, the values, and what may follow. */
const KEYS_BY_VALUE: ReadonlyArray<readonly [before: string, values: readonly string[], after?: string]> = [
    ['allCountries.', Object.keys(CONST.ALL_COUNTRIES)],
    ['allStates.', Object.keys(COMMON_CONST.STATES), '.stateName'],
    ['businessInfoStep.incorporationType.', Object.keys(CONST.INCORPORATION_TYPES)],
    ['common.', [CONST.CUSTOM_UNITS.DISTANCE_UNIT_MILES, CONST.CUSTOM_UNITS.DISTANCE_UNIT_KILOMETERS]],
    ['common.', Object.values(CONST.SEARCH.BOOLEAN)],
    ['common.', Object.values(SageIntacctCredentialsFormInputIDs)],
    ['debug.reasonGBR.', Object.values(CONST.REQUIRES_ATTENTION_REASONS)],
    ['debug.reasonRBR.', Object.values(CONST.RBR_REASONS)],
    ['debug.reasonVisibleInLHN.', Object.values(CONST.REPORT_IN_LHN_REASONS).filter((reason) => reason !== CONST.REPORT_IN_LHN_REASONS.DEFAULT)],
    ['keyboardShortcutsPage.shortcuts.', Object.values(CONST.KEYBOARD_SHORTCUTS).flatMap(({descriptionKey}) => descriptionKey ?? [])],
    ['onboarding.purpose.', Object.values(CONST.SELECTABLE_ONBOARDING_CHOICES)],
    ['reportActionsView.iouTypes.', [CONST.IOU.TYPE.PAY, CONST.IOU.TYPE.SPLIT, CONST.IOU.TYPE.TRACK]],
    ['violations.', Object.values(CONST.VIOLATIONS)],
    ['workflowsPage.frequencies.', Object.values(CONST.POLICY.AUTO_REPORTING_OFFSET)],
    ['workspace.accounting.importTypes.', Object.values(CONST.INTEGRATION_ENTITY_MAP_TYPES)],
    ...['.recordTitle', '.helpLink', '.helpLinkText', '.helpText'].map((after) => [CUSTOM_FIELDS, CUSTOM_FIELD_KINDS, after] as const),
    [`${CUSTOM_FIELDS}customLists.fields.`, ['listName', 'internalID', 'transactionFieldID', 'mapping']],
    [`${CUSTOM_FIELDS}customSegments.fields.`, ['segmentName', 'internalID', 'scriptID', 'mapping']],
    [`${CUSTOM_FIELDS}customSegments.addForm.`, Object.values(CONST.NETSUITE_CUSTOM_RECORD_TYPES), 'MappingTitle'],
    ['workspace.netsuite.import.importTypes.', [TAG, REPORT_FIELD, NETSUITE_DEFAULT], '.label'],
    ['workspace.netsuite.tokenInput.formSteps.enterCredentials.formInputs.', Object.values(NetSuiteTokenInputFormInputIDs)],
    ['workspace.qbd.accounts.', Object.values(CONST.QUICKBOOKS_DESKTOP_REIMBURSABLE_ACCOUNT_TYPE)],
    ['workspace.qbd.accounts.', Object.values(CONST.QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE), 'Description'],
    ['workspace.qbo.accounts.', Object.values(CONST.QUICKBOOKS_REIMBURSABLE_ACCOUNT_TYPE)],
    ['workspace.qbo.accounts.', Object.values(CONST.QUICKBOOKS_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE), 'Description'],
    ['workspace.receiptPartners.uber.status.', Object.values(CONST.POLICY.RECEIPT_PARTNERS.UBER_EMPLOYEE_STATUS)],
    ['workspace.rules.categoryRules.expenseLimitTypes.', Object.values(CONST.POLICY.EXPENSE_LIMIT_TYPES)],
    ['workspace.upgrade.', Object.values(CONST.UPGRADE_FEATURE_INTRO_MAPPING).map(({id}) => id), '.title'],
    ['workspace.xero.trackingCategoriesOptions.', Object.values(CONST.XERO_CONFIG.TRACKING_CATEGORY_OPTIONS)],
    ['workspaceApprovalModes.', Object.values(CONST.POLICY.APPROVAL_MODE_TRANSLATION_KEYS)],
];

/** Names of countries and states, which many languages share. */
const PLACES = /^all(Countries|States)\./;

function kindOf(table: FlatTable, key: string): 'a text' | 'a function' | 'missing' {
    const leaf = table.get(key);
    if (typeof leaf === 'function') {
        return 'a function';
    }
    return leaf ? 'a text' : 'missing';
}

function checkEnglish(english: FlatTable): string[] {
    const empty = [...english.keys()].filter((key) => kindOf(english, key) === 'missing').map((key) => `en: ${key} is an empty text`);
    const missing = KEYS_BY_VALUE.flatMap(([before, values, after = '']) => values.map((value) => before + value + after))
        .filter((key) => !english.has(key))
        .map((key) => `en: ${key} is missing. The app makes this key from a value.`);
    return [...empty, ...missing];
}

async function compareWithEnglish(locale: string, table: FlatTable, english: FlatTable): Promise<string[]> {
    const {SAME_AS_ENGLISH} = (await import(`./translations/sameAsEnglish/${locale}`)) as {SAME_AS_ENGLISH: readonly string[]};
    const agreed: ReadonlySet<unknown> = new Set(readWordings(locale));
    return [...new Set([...english.keys(), ...table.keys()])].flatMap((key) => {
        const [leaf, englishLeaf] = [table.get(key), english.get(key)];
        const [kind, englishKind] = [kindOf(table, key), kindOf(english, key)];
        if (kind !== englishKind || !leaf || !englishLeaf) {
            return [`${locale}: ${key} is ${kind}, in English it is ${englishKind}`];
        }
        // A text that was agreed on as a whole may have other tags than the English one.
        if (PLACES.test(key) || agreed.has(leaf)) {
            return [];
        }
        return compareTexts(locale, leaf, englishLeaf, SAME_AS_ENGLISH).map((problem) => `${locale}: ${key} ${problem}`);
    });
}

/** `tsx scripts/checkTranslations.ts de` looks at one language only, also before it is offered. */
const chosen = process.argv.slice(2);

async function loadTables(): Promise<Array<[locale: string, table: object]>> {
    if (chosen.length > 0) {
        return Promise.all(chosen.map(async (locale) => [locale, Object.values(await import(`../src/languages/${locale}`))[0] as object]));
    }
    const offered = Object.entries(LANGUAGES).filter(([locale]) => locale !== CONST.LOCALES.DEFAULT);
    return Promise.all(offered.map(async ([locale, load]) => [locale, (await load()).table]));
}

async function checkTranslations(): Promise<void> {
    const english = flattenTable(en);
    const problems = checkEnglish(english);
    const tables = await loadTables();
    for (const [locale, table] of tables) {
        problems.push(...(await compareWithEnglish(locale, flattenTable(table), english)), ...findMissingWording(locale), ...findOddApostrophes(locale));
    }
    console.log(problems.join('\n') || `${english.size} texts in English and ${tables.length} other languages`);
    process.exitCode = problems.length > 0 ? 1 : 0;
}

checkTranslations();
