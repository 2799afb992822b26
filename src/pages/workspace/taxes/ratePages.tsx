/*
 * Edits one field of a tax rate per page: its name, its percentage or its code. Each component
 * describes its field to the shared one-value form, with the present value, a check and a save,
 * and withTaxRate wraps it, looks the rate up from the route and supplies the props. The checks
 * answer with errors keyed by input ID, so each page picks out its own field's error. Saves go by
 * the policy's id and the code under which the rate was found, and an imported rate turns
 * isAllowed off.
 */
import {CONST} from '@/CONST';
import {NumberWithSymbolForm} from '@/components/kit/inputs/NumberWithSymbolForm';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {renamePolicyTax, setPolicyTaxCode, updatePolicyTaxValue, validateTaxCode, validateTaxName, validateTaxValue} from '@/libs/actions/Policy/coding';
import {ValuePage as OneValuePage} from '@/pages/frames/ValuePage';
import {WorkspaceTaxCodeFormInputIDs, WorkspaceTaxFormInputIDs} from '@/types/form';
import {PERCENTAGE_PROPS} from './percentage';
import {type TaxRatePageProps, withTaxRate} from './withTaxRate';

const {NAME, VALUE} = WorkspaceTaxFormInputIDs;
const {TAX_CODE} = WorkspaceTaxCodeFormInputIDs;

/**
 * The check gets the present name beside the typed one, as well as the policy, so it can tell the
 * rate being renamed from the others.
 */
function TaxName({policy, taxCode, rate, isImported, marks, goToRate}: TaxRatePageProps) {
    const {translate} = useLocalize();
    return (
        <OneValuePage
            {...marks('name')}
            testID="NamePage"
            title={translate('common.name')}
            isAllowed={!isImported}
            formID={KORUNDKEYS.FORMS.WORKSPACE_TAX_NAME_FORM}
            inputID={NAME}
            label={translate('common.name')}
            value={rate.name}
            findError={(name) => validateTaxName(policy, {name}, rate.name)[NAME]}
            onBackButtonPress={goToRate}
            onSave={(name) => renamePolicyTax(policy.id, taxCode, name)}
        />
    );
}

export const NamePage = withTaxRate(TaxName);

/**
 * The percent sign is cut from the stored value because PERCENTAGE_PROPS already gives the input a
 * "%" suffix: "5%" is edited as "5". What is typed goes to the check and the save as it is,
 * without a sign put back here.
 */
function TaxValue({policy, taxCode, rate, isImported, marks, goToRate}: TaxRatePageProps) {
    const {translate} = useLocalize();
    return (
        <OneValuePage
            {...marks('value')}
            testID="ValuePage"
            title={translate('workspace.taxes.value')}
            isAllowed={!isImported}
            formID={KORUNDKEYS.FORMS.WORKSPACE_TAX_VALUE_FORM}
            inputID={VALUE}
            label={translate('workspace.taxes.value')}
            value={rate.value.replace('%', '')}
            InputComponent={NumberWithSymbolForm}
            inputProps={{...PERCENTAGE_PROPS, autoGrow: false, shouldWrapInputInContainer: false}}
            findError={(value) => validateTaxValue({value})[VALUE]}
            onBackButtonPress={goToRate}
            onSave={(value) => updatePolicyTaxValue(policy.id, taxCode, value)}
        />
    );
}

export const ValuePage = withTaxRate(TaxValue);

/**
 * The code is also the key under which the rate is stored, so saving here changes what the route's
 * taxID refers to. That is why withTaxRate looks at previous codes as well.
 */
function TaxCode({policy, taxCode, isImported, marks, goToRate}: TaxRatePageProps) {
    const {translate} = useLocalize();
    return (
        <OneValuePage
            {...marks('code')}
            testID="WorkspaceTaxCodePage"
            title={translate('workspace.taxes.taxCode')}
            isAllowed={!isImported}
            formID={KORUNDKEYS.FORMS.WORKSPACE_TAX_CODE_FORM}
            inputID={TAX_CODE}
            label={translate('workspace.taxes.taxCode')}
            value={taxCode}
            findError={(code) => validateTaxCode(policy, {taxCode: code}, taxCode)[TAX_CODE]}
            onBackButtonPress={goToRate}
            onSave={(code) => setPolicyTaxCode(policy.id, taxCode, code)}
        />
    );
}

const {ADMIN, VORRANT} = CONST.POLICY.ACCESS_VARIANTS;

export const WorkspaceTaxCodePage = withTaxRate(TaxCode, {access: [VORRANT, ADMIN]});
