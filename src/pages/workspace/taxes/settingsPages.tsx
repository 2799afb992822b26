/*
 * Shows the tax settings of a workspace and edits them: a custom name for the tax, and the default
 * rates for the workspace currency and for foreign currency. The first page lists all three as
 * rows that lead to their own pages. Both defaults share one component and one table, which ties a
 * kind to its stored field, route and save. Everything is read from the policy's taxRates, which
 * may be absent, and each page goes through withWorkspace with the rules in TAXES.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setForeignCurrencyDefault, setPolicyCustomTaxName, setWorkspaceCurrencyDefault} from '@/libs/actions/Policy/rules';
import {inTaxSettings} from '@/libs/actions/settings';
import {toLocaleDecimal} from '@/libs/text/LocaleDigitUtils';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {readMarks} from '@/pages/frames/readMarks';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {SettingRow} from '@/pages/frames/SettingRow';
import {ValuePage} from '@/pages/frames/ValuePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {WorkspaceTaxFormInputIDs} from '@/types/form';
import {TAXES} from './withTaxRate';

/**
 * Each kind is more than a key here: it is also the end of a translation key, as in
 * workspace.taxes.foreignDefault, so renaming one breaks the titles. The field is used twice, to
 * read the chosen code from taxRates and to read its marks. "as const" keeps the literal types
 * that both uses need.
 */
const DEFAULTS = {
    workspaceDefault: {
        field: 'defaultExternalID',
        route: ROUTES.WORKSPACE_TAXES_SETTINGS_WORKSPACE_CURRENCY_DEFAULT,
        testID: 'WorkspaceTaxesSettingsWorkspaceCurrency',
        save: setWorkspaceCurrencyDefault,
    },
    foreignDefault: {
        field: 'foreignTaxDefault',
        route: ROUTES.WORKSPACE_TAXES_SETTINGS_FOREIGN_CURRENCY_DEFAULT,
        testID: 'WorkspaceTaxesSettingsForeignCurrency',
        save: setForeignCurrencyDefault,
    },
} as const;

/**
 * Rows read from taxRates and write nothing; the pages they lead to do the saving.
 */
function TaxesSettings({policy: {id, taxRates}}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const marks = readMarks(taxRates, inTaxSettings(id));
    return (
        <ConnectionLayout testID="WorkspaceTaxesSettingsPage" title={translate('common.settings')} backTo={ROUTES.WORKSPACE_TAXES.getRoute(id)}>
            <SettingRow
                {...marks('name')}
                description={translate('workspace.taxes.customTaxName')}
                title={taxRates?.name}
                route={ROUTES.WORKSPACE_TAXES_SETTINGS_CUSTOM_TAX_NAME.getRoute(id)}
            />
            {(['workspaceDefault', 'foreignDefault'] as const).map((kind) => {
                // A default is stored as a tax code, so the title takes two steps: taxRates[field]
                // gives a code such as "A", and taxes["A"].name gives the text. Where the taxes
                // are absent or the code has no entry, the title is undefined and the row still
                // stands.
                const {field, route} = DEFAULTS[kind];
                return (
                    <SettingRow
                        key={kind}
                        {...marks(field)}
                        description={translate(`workspace.taxes.${kind}`)}
                        title={taxRates?.taxes?.[taxRates[field]]?.name}
                        route={route.getRoute(id)}
                    />
                );
            })}
        </ConnectionLayout>
    );
}

export const WorkspaceTaxesSettingsPage = withWorkspace(TaxesSettings, TAXES);

function CustomTaxName({policy: {id, taxRates}}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const limit = CONST.TAX_RATES.CUSTOM_NAME_MAX_LENGTH;
    // An empty name is refused before the length is looked at. A name exactly as long as the limit
    // passes, and one character more gives the message with both numbers. Length is that of a
    // JavaScript string, so an emoji may count as two or more.
    const findError = (name: string) => {
        if (!name) {
            return translate('workspace.taxes.error.customNameRequired');
        }
        return name.length > limit ? translate('common.error.characterLimitExceedCounter', name.length, limit) : undefined;
    };
    // An absent name is edited as an empty text, which findError then refuses until something is
    // typed.
    return (
        <ValuePage
            {...readMarks(taxRates, inTaxSettings(id))('name')}
            testID="WorkspaceTaxesSettingsCustomTaxName"
            title={translate('workspace.taxes.customTaxName')}
            formID={KORUNDKEYS.FORMS.WORKSPACE_TAX_CUSTOM_NAME_FORM}
            inputID={WorkspaceTaxFormInputIDs.NAME}
            label={translate('workspace.taxes.customTaxName')}
            value={taxRates?.name ?? ''}
            findError={findError}
            backTo={ROUTES.WORKSPACE_TAXES_SETTINGS.getRoute(id)}
            onSave={(name) => setPolicyCustomTaxName(id, name)}
        />
    );
}

export const WorkspaceTaxesSettingsCustomTaxName = withWorkspace(CustomTaxName, TAXES);

/** The rate that new expenses begin with. */
function DefaultTax({kind, policy: {id, taxRates}}: WorkspacePageProps & {kind: keyof typeof DEFAULTS}) {
    const {translate, localeCompare} = useLocalize();
    // The kind decides everything that differs between the two pages, so a third default would
    // need an entry in DEFAULTS and its texts rather than another component.
    const {field, testID, save} = DEFAULTS[kind];
    const value = taxRates?.[field];
    // Disabled rates are left out, except the one already chosen, which must stay in the list to
    // be shown as selected. With A disabled and chosen, B disabled and C enabled, the list holds A
    // and C. Without any rates it is empty, and the screen has the noRates text for that. Sorting
    // in place is harmless to the policy, since map has made a new array.
    const choices = Object.entries(taxRates?.taxes ?? {})
        .filter(([code, {isDisabled}]) => !isDisabled || code === value)
        .map(([code, rate]) => ({value: code, label: rate.name, description: toLocaleDecimal(rate.value)}))
        .sort((a, b) => localeCompare(a.label, b.label));
    return (
        <SelectionScreen
            {...readMarks(taxRates, inTaxSettings(id))(field)}
            testID={testID}
            title={translate(`workspace.taxes.${kind}`)}
            choices={choices}
            value={value}
            empty={{title: translate('workspace.taxes.noRates')}}
            backTo={ROUTES.WORKSPACE_TAXES_SETTINGS.getRoute(id)}
            onChoose={(code) => save(id, code)}
        />
    );
}

/**
 * Both wrappers are made once, when the module loads. Making them during a render would give React
 * a new component type each time and lose the page's state.
 */
export const WorkspaceTaxesSettingsWorkspaceCurrency = withWorkspace((page) => <DefaultTax {...page} kind="workspaceDefault" />, TAXES);
export const WorkspaceTaxesSettingsForeignCurrency = withWorkspace((page) => <DefaultTax {...page} kind="foreignDefault" />, TAXES);
