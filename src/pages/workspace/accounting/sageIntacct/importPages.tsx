/*
 * Builds the pages that choose an entity and decide what comes in from Sage Intacct: lists, taxes
 * and user-defined dimensions. The import page has a row per list, which leads to a page that
 * switches the list on or off, and from there to one that picks how it is displayed. Those two
 * take the list from the route parameter and check it against the known names first, so an unknown
 * name makes the page not allowed. The pages hold no state of their own: they render from the
 * connection's config and write through the update actions. The `settings` of a page or row name
 * the marks it stands for.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {
    type SageIntacctMappingName,
    type SageIntacctMappingValue,
    UpdateSageIntacctTaxSolutionID,
    updateSageIntacctEntity,
    updateSageIntacctMappingValue,
    updateSageIntacctSyncTaxConfiguration,
} from '@/libs/actions/connections/sageIntacct';
import {getDimensionKey, getDimensions} from '@/libs/actions/connections/sageIntacctDimensions';
import {ROUTES} from '@/ROUTES';
import {chooseAccount, isImported, selectionPage, settingsPage} from '../kinds';
import {areExpenseReports, INTACCT, type Page} from './parts';

const SETTING = CONST.SAGE_INTACCT_CONFIG;
const {DEPARTMENTS, CLASSES, LOCATIONS} = SETTING.MAPPINGS;
/**
 * These values serve twice: their order is the order of the list rows on the import page, and they
 * are the only names that a route parameter can match.
 */
const MAPPING_NAMES = Object.values(SETTING.MAPPINGS);
const {DEFAULT, NONE, REPORT_FIELD, TAG} = CONST.SAGE_INTACCT_MAPPING_VALUE;

type MappingParams = {mapping: string};

const getImportRoute = ({policyID}: Page) => ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_IMPORT.getRoute(policyID);

/** The address can name anything. */
const findMappingName = ({params}: {params: MappingParams}): SageIntacctMappingName | undefined => MAPPING_NAMES.find((name) => name === params.mapping);

/** How a list comes into the workspace, on the import page. */
function getDisplayTypeTranslationKey(value: string | undefined) {
    // Needs its own branch because its text lies outside `importTypes`, from which the other two
    // keys are built.
    if (value === DEFAULT) {
        return 'workspace.intacct.employeeDefault';
    }
    // Whatever is left, including `NONE` and a list that was never set, reads as not imported.
    return value === TAG || value === REPORT_FIELD ? (`workspace.accounting.importTypes.${value}` as const) : 'workspace.accounting.notImported';
}

/**
 * `NONE` has no entry, and `isDisplayType` relies on that: with one, a list that is switched off
 * would still show its "Displayed as" row.
 */
const TITLES = {
    [DEFAULT]: 'workspace.intacct.employeeDefault',
    [TAG]: 'workspace.common.tags',
    [REPORT_FIELD]: 'workspace.common.reportFields',
} as const;

/**
 * Must cover the same kinds as `TITLES`, since `describeDisplayType` looks up any `DisplayType`
 * here.
 */
const DEPARTMENT_DESCRIPTIONS = {
    [DEFAULT]: 'workspace.intacct.employeeDefaultDescription',
    [TAG]: 'workspace.intacct.displayedAsTagDescription',
    [REPORT_FIELD]: 'workspace.intacct.displayedAsReportFieldDescription',
} as const;

type DisplayType = keyof typeof TITLES;

/**
 * Only own keys count, so an inherited name such as `constructor` fails, as do `NONE` and
 * undefined. A value that passes can be looked up in `TITLES` directly.
 */
const isDisplayType = (value: string | undefined): value is DisplayType => value !== undefined && Object.hasOwn(TITLES, value);

/** The long explanations speak of departments. */
function describeDisplayType({translate}: Page, name: SageIntacctMappingName | undefined, value: DisplayType): string | undefined {
    if (name === DEPARTMENTS) {
        return translate(DEPARTMENT_DESCRIPTIONS[value]);
    }
    // The other lists have a text for tags and report fields but none for the employee default, so
    // classes with `DEFAULT` go without a description.
    return value === DEFAULT ? undefined : translate(`workspace.connection.displayedAsValues.${value}.description`);
}

function Question({html}: {html: string}) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.ph5, styles.pb3]}>
            <RenderHTML html={`<muted-text>${html}</muted-text>`} />
        </View>
    );
}

/**
 * The spread comes first, so the properties written after it win over any of the same name that
 * `chooseAccount` returns.
 */
export const SageIntacctEntityPage = selectionPage(INTACCT, 'SageIntacctEntityPage', (page) => ({
    ...chooseAccount(page, page.data?.entities, page.config.entity),
    title: page.translate('workspace.intacct.entity'),
    text: page.translate('workspace.intacct.entityDescription'),
    settings: [SETTING.ENTITY],
    backTo: ROUTES.POLICY_ACCOUNTING.getRoute(page.policyID),
    onChoose: (entity) => updateSageIntacctEntity(page.policyID, entity),
}));

/**
 * The first row depends on how out-of-pocket expenses are exported: expense types for expense
 * reports, accounts for everything else. It is active in both cases and has no `onToggle`, so
 * there is nothing to change on it.
 */
export const SageIntacctImportPage = settingsPage(INTACCT, 'SageIntacctImportPage', (page) => {
    const {connectionName, config, policyID, translate} = page;
    // Gives both the marks and the count of the last row: for the dimensions Grant and a/b that is
    // two keys and a count of 2. With none, the row has no marks and reads as not configured.
    const dimensions = getDimensions(config);
    // The switch for taxes and the tax solution inside it stand for the same two marks.
    const tax = [SETTING.TAX, SETTING.TAX_SOLUTION_ID];
    return {
        title: translate('workspace.connection.import'),
        text: translate('workspace.connection.importDescription', {connectionName}),
        backTo: ROUTES.POLICY_ACCOUNTING.getRoute(policyID),
        entries: [
            areExpenseReports(page)
                ? {
                      settings: [],
                      title: translate('workspace.intacct.expenseTypes'),
                      subtitle: translate('workspace.intacct.expenseTypesDescription'),
                      isActive: true,
                  }
                : {
                      settings: [],
                      title: translate('workspace.accounting.accounts'),
                      subtitle: translate('workspace.intacct.accountTypesDescription'),
                      isActive: true,
                  },
            ...MAPPING_NAMES.map((name) => ({
                settings: [name],
                description: translate(`workspace.intacct.mappingNames.${name}`),
                title: translate(getDisplayTypeTranslationKey(config.mappings?.[name])),
                route: ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_TOGGLE_MAPPINGS.getRoute(policyID, name),
            })),
            {
                settings: tax,
                title: translate('workspace.connection.taxes'),
                subtitle: translate('workspace.intacct.importTaxDescription'),
                isActive: !!config.tax?.syncTax,
                onToggle: (isOn) => updateSageIntacctSyncTaxConfiguration(policyID, isOn),
                inside: [
                    {
                        settings: tax,
                        description: translate('workspace.sageIntacct.taxSolution'),
                        title: config.tax?.taxSolutionID || translate('workspace.sageIntacct.notConfigured'),
                        route: ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_IMPORT_TAX_MAPPING.getRoute(policyID),
                    },
                ],
            },
            {
                settings: dimensions.map(({dimension}) => getDimensionKey(dimension)),
                description: translate('workspace.intacct.userDefinedDimensions'),
                title:
                    dimensions.length > 0
                        ? translate('workspace.intacct.userDimensionsAdded', {count: dimensions.length})
                        : translate('workspace.sageIntacct.notConfigured'),
                route: ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_USER_DIMENSIONS.getRoute(policyID),
            },
        ],
    };
});

/** Whether a list of Sage Intacct comes into the workspace, and as what. */
export const SageIntacctToggleMappingsPage = settingsPage<typeof INTACCT, MappingParams>(INTACCT, 'SageIntacctToggleMappingsPage', (page) => {
    const {config, policyID, translate} = page;
    // Undefined if the address names no known list. Title, entries and `isAllowed` all hang on
    // this, so the code below must not use the name without checking it.
    const name = findMappingName(page);
    const value = name && config.mappings?.[name];
    return {
        title: name && translate(`workspace.intacct.mappingNames.${name}`),
        isAllowed: !!name,
        backTo: getImportRoute(page),
        entries: name
            ? [
                  {
                      note: (
                          <Question
                              html={translate('workspace.intacct.toggleImportTitle', {
                                  mappingTitle: translate('workspace.intacct.mappingTitle', {mappingName: name}),
                              })}
                          />
                      ),
                  },
                  {
                      settings: [name],
                      title: translate('workspace.connection.import'),
                      isActive: isImported(value),
                      // Switching on starts with tags, whatever the list was before: `NONE` has
                      // overwritten the earlier kind, so a former report field doesn't come back
                      // as one.
                      onToggle: (isOn) => updateSageIntacctMappingValue(policyID, name, isOn ? TAG : NONE),
                      inside: [
                          isDisplayType(value) && {
                              settings: [name],
                              description: translate('workspace.connection.displayedAs'),
                              title: translate(TITLES[value]),
                              hintText: describeDisplayType(page, name, value),
                              route: ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_MAPPINGS_TYPE.getRoute(policyID, name),
                          },
                      ],
                  },
              ]
            : [],
    };
});

/**
 * Tags and report fields are offered for each list, with the employee default in front of them
 * where it applies.
 */
export const SageIntacctMappingsTypePage = selectionPage<typeof INTACCT, MappingParams>(INTACCT, 'SageIntacctMappingsTypePage', (page) => {
    const {config, policyID, translate} = page;
    const name = findMappingName(page);
    const value = name && config.mappings?.[name];
    // Only these three lists can take the employee default, and only with expense reports. The
    // exception is a list that already has it: departments on `DEFAULT` with vendor bills still
    // get three choices, so that the current value is among them, while classes on `TAG` get two.
    const hasDefault = (name === DEPARTMENTS || name === CLASSES || name === LOCATIONS) && (areExpenseReports(page) || value === DEFAULT);
    return {
        title: translate('workspace.connection.displayedAs'),
        isAllowed: !!name,
        choices: [...(hasDefault ? [DEFAULT] : []), TAG, REPORT_FIELD].map((type) => ({
            value: type,
            label: translate(TITLES[type]),
            description: describeDisplayType(page, name, type),
        })),
        value,
        settings: name ? [name] : [],
        backTo: ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_TOGGLE_MAPPINGS.getRoute(policyID, name),
        // One of the kinds that are offered
        onChoose: (chosen) => name && updateSageIntacctMappingValue(policyID, name, chosen as SageIntacctMappingValue),
    };
});

export const SageIntacctImportTaxMappingPage = selectionPage(INTACCT, 'SageIntacctImportTaxMappingPage', (page) => {
    const {config, data, policyID, translate} = page;
    // A solution is a plain string without a separate ID, so it is both value and label. If none
    // were read, the choices are an empty list and `empty` holds the texts for that case.
    return {
        title: translate('workspace.sageIntacct.taxSolution'),
        choices: (data?.taxSolutionIDs ?? []).map((solution) => ({value: solution, label: solution})),
        value: config.tax?.taxSolutionID,
        empty: {title: translate('workspace.intacct.noTaxSolutions'), subtitle: translate('workspace.intacct.noTaxSolutionsDescription')},
        settings: [SETTING.TAX_SOLUTION_ID, SETTING.TAX],
        backTo: getImportRoute(page),
        onChoose: (solution) => UpdateSageIntacctTaxSolutionID(policyID, solution),
    };
});
