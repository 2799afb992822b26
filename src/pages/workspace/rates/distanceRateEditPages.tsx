/*
 * Holds the four pages that each change one thing about a distance rate: its value, its name, the
 * part on which tax is reclaimable and its tax rate. All start from describeRatePage, which finds
 * the rate and prepares the marks, the access and the way back. Each then saves a copy of the
 * whole rate with one field replaced. Amounts are stored multiplied by an offset, so they are
 * turned into text for the field and back into stored numbers on saving. Without a unit nothing is
 * saved.
 */
import {CONST} from '@/CONST';
import {parseFloatAnyLocale} from '@/common/NumberUtils';
import {AmountForm} from '@/components/kit/inputs/AmountForm';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {
    updateDistanceTaxClaimableValue,
    updateDistanceTaxRate,
    updatePolicyDistanceRateName,
    updatePolicyDistanceRateValue,
    validateRateValue,
    validateTaxClaimableValue,
} from '@/libs/actions/Policy/rules';
import {inCustomUnitRate} from '@/libs/actions/settings';
import {convertToFrontendAmountAsString} from '@/libs/text/CurrencyUtils';
import {toLocaleDecimal} from '@/libs/text/LocaleDigitUtils';
import {readMarks} from '@/pages/frames/readMarks';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {ValuePage} from '@/pages/frames/ValuePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {CustomUnitRate, Policy} from '@/types';
import {
    type PolicyDistanceRateEditForm,
    PolicyDistanceRateFormInputIDs,
    type PolicyDistanceRateNameEditForm,
    PolicyDistanceRateNameEditFormInputIDs,
    type PolicyDistanceRateTaxReclaimableOnEditForm,
    PolicyDistanceRateTaxReclaimableOnEditFormInputIDs,
} from '@/types/form';
import {RATE_INPUT} from './CreateDistanceRatePage';
import {findRate, toStoredRate} from './distanceRates';

const {RATE} = PolicyDistanceRateFormInputIDs;
const {RATE_NAME} = PolicyDistanceRateNameEditFormInputIDs;
const {TAX_CLAIMABLE_VALUE} = PolicyDistanceRateTaxReclaimableOnEditFormInputIDs;
/**
 * The factor between an amount as typed and as stored: stored values are divided by it for display
 * and typed ones multiplied by it.
 */
const OFFSET = CONST.POLICY.CUSTOM_UNIT_RATE_BASE_OFFSET;
/**
 * One set of conditions for all four pages, so that they open and close together with the distance
 * rates feature.
 */
const RULES = {feature: CONST.POLICY.MORE_FEATURES.ARE_DISTANCE_RATES_ENABLED} as const;

type RatePage = WorkspacePageProps<{rateID: string}>;

/** A stored amount as text with a point, as the field for amounts takes it: with the decimals of its currency, and more where it has more. */
function toText(stored: number, currency: string | undefined): string {
    // Rounding to the decimals the field accepts also hides the noise of floating point division,
    // and going through Number drops the zeros that toFixed adds at the end.
    const exact = String(Number((stored / OFFSET).toFixed(CONST.MAX_TAX_RATE_DECIMAL_PLACES)));
    const usual = convertToFrontendAmountAsString(stored, currency);
    // At equal length the exact spelling is used.
    return usual.length > exact.length ? usual : exact;
}

/** The rate that a page changes, and what all these pages have in common. */
function describeRatePage(policy: Policy, rateID: string, field: string) {
    const found = findRate(policy, rateID);
    const unitID = found?.unit.customUnitID ?? '';
    // A stand-alone rate with nothing but its ID lets the pages render when none is found. It is
    // never saved: isAllowed is false then, and the save handlers stop at the missing unit.
    const rate: CustomUnitRate = found?.rate ?? {customUnitRateID: rateID};
    return {
        rate,
        unit: found?.unit,
        page: {
            ...readMarks(rate, inCustomUnitRate(policy.id, unitID, rateID))(field),
            isAllowed: !!found,
            backTo: ROUTES.WORKSPACE_DISTANCE_RATE_DETAILS.getRoute(policy.id, rateID),
        },
    };
}

/**
 * The check runs on the text as typed, and only on saving does toStoredRate turn it into a stored
 * number. A rate without a value starts as 0.
 */
function RateValue({policy, route}: RatePage) {
    const {translate, toLocaleDigit} = useLocalize();
    const {rate, unit, page} = describeRatePage(policy, route.params.rateID, 'rate');
    return (
        <ValuePage<PolicyDistanceRateEditForm, typeof AmountForm>
            {...page}
            testID="PolicyDistanceRateEditPage"
            title={translate('common.rate')}
            formID={KORUNDKEYS.FORMS.POLICY_DISTANCE_RATE_EDIT_FORM}
            inputID={RATE}
            label={translate('common.rate')}
            value={toText(rate.rate ?? 0, rate.currency)}
            InputComponent={AmountForm}
            inputProps={{...RATE_INPUT, currency: rate.currency ?? CONST.CURRENCY.USD}}
            findError={(typed) => validateRateValue({rate: typed}, toLocaleDigit, translate)[RATE]}
            onSave={(typed) => unit && updatePolicyDistanceRateValue(policy.id, unit, [{...rate, rate: toStoredRate(typed)}])}
        />
    );
}

function RateName({policy, route}: RatePage) {
    const {translate} = useLocalize();
    const {rate, unit, page} = describeRatePage(policy, route.params.rateID, 'name');
    return (
        <ValuePage<PolicyDistanceRateNameEditForm>
            {...page}
            testID="PolicyDistanceRateNameEditPage"
            title={translate('common.name')}
            formID={KORUNDKEYS.FORMS.POLICY_DISTANCE_RATE_NAME_EDIT_FORM}
            inputID={RATE_NAME}
            label={translate('common.name')}
            value={rate.name ?? ''}
            findError={(name) => {
                // The rate itself is left out by its ID, so keeping the old name is no clash. The
                // comparison is exact, which means that names differing only in case count as
                // different.
                const isTaken = Object.values(unit?.rates ?? {}).some((other) => other.customUnitRateID !== rate.customUnitRateID && other.name === name);
                if (isTaken) {
                    return translate('workspace.distanceRates.nameExists');
                }
                // Spreading counts whole code points, where the length of the string counts UTF-16
                // units: a simple emoji is one here and would otherwise be two.
                const {length} = [...name];
                const limit = CONST.TITLE_CHARACTER_LIMIT;
                // A name that is too long gets its length and the limit in the message, an empty
                // one is reported as required, and a good one must give undefined. The last step
                // is there to turn the false of the middle test into that.
                return length > limit
                    ? translate('common.error.characterLimitExceedCounter', length, limit)
                    : (!name && translate('common.error.fieldRequired')) || undefined;
            }}
            onSave={(name) => unit && updatePolicyDistanceRateName(policy.id, unit, [{...rate, name}])}
        />
    );
}

/** Typed as an amount, and kept as the part of the rate that it is: so it follows a new rate. */
function RateReclaimable({policy, route}: RatePage) {
    const {translate} = useLocalize();
    const {rate, unit, page} = describeRatePage(policy, route.params.rateID, 'taxClaimablePercentage');
    const save = (typed: string) => {
        // The typed amount is scaled like a stored rate and divided by it. With an offset of 100,
        // typing 0.35 for a stored rate of 70 gives 35 / 70 = 0.5; if the rate later becomes 80,
        // the page shows the amount for 40. An empty field counts as 0. A rate of 0 or none gives
        // undefined, which avoids a division by zero.
        const taxClaimablePercentage = rate.rate ? (parseFloatAnyLocale(typed || '0') * OFFSET) / rate.rate : undefined;
        // The attributes are spread as well as the rate, since the tax code lives beside the
        // percentage and would be dropped otherwise.
        return unit && updateDistanceTaxClaimableValue(policy.id, unit, [{...rate, attributes: {...rate.attributes, taxClaimablePercentage}}]);
    };
    return (
        <ValuePage<PolicyDistanceRateTaxReclaimableOnEditForm, typeof AmountForm>
            {...page}
            testID="PolicyDistanceRateTaxReclaimableEditPage"
            title={translate('workspace.distanceRates.taxReclaimableOn')}
            text={translate('workspace.distanceRates.taxReclaimableOnDescription')}
            formID={KORUNDKEYS.FORMS.POLICY_DISTANCE_RATE_TAX_RECLAIMABLE_ON_EDIT_FORM}
            inputID={TAX_CLAIMABLE_VALUE}
            label={translate('workspace.distanceRates.taxReclaimableOn')}
            value={toText((rate.rate ?? 0) * (rate.attributes?.taxClaimablePercentage ?? 0), rate.currency)}
            InputComponent={AmountForm}
            inputProps={{...RATE_INPUT, currency: rate.currency ?? CONST.CURRENCY.USD}}
            findError={(taxClaimableValue) => validateTaxClaimableValue({taxClaimableValue}, rate, translate)[TAX_CLAIMABLE_VALUE]}
            onSave={save}
        />
    );
}

/**
 * Stores the code of the chosen tax and not its name or value, which are read from the policy's
 * list whenever they are shown.
 */
function RateTax({policy, route}: RatePage) {
    const {translate, localeCompare} = useLocalize();
    const {rate, unit, page} = describeRatePage(policy, route.params.rateID, 'taxRateExternalID');
    const chosen = rate.attributes?.taxRateExternalID;
    // Disabled taxes aren't offered, except the one this rate already uses: without it the list
    // would show no current choice. A policy without taxes gives an empty list.
    const choices = Object.entries(policy.taxRates?.taxes ?? {})
        .filter(([code, {isDisabled}]) => !isDisabled || code === chosen)
        .map(([code, {name, value}]) => ({value: code, label: name, description: toLocaleDecimal(value)}))
        .sort((first, second) => localeCompare(first.label, second.label));
    return (
        <SelectionScreen
            {...page}
            testID="PolicyDistanceRateTaxRateEditPage"
            title={translate('workspace.taxes.taxRate')}
            choices={choices}
            value={chosen}
            onChoose={(taxRateExternalID) => unit && updateDistanceTaxRate(policy.id, unit, [{...rate, attributes: {...rate.attributes, taxRateExternalID}}])}
        />
    );
}

/**
 * Each wrapped page is made once, when the module loads. Wrapping inside a render would give React
 * a new component type each time and reset what had been typed.
 */
export const PolicyDistanceRateEditPage = withWorkspace(RateValue, RULES);
export const PolicyDistanceRateNameEditPage = withWorkspace(RateName, RULES);
export const PolicyDistanceRateTaxReclaimableEditPage = withWorkspace(RateReclaimable, RULES);
export const PolicyDistanceRateTaxRateEditPage = withWorkspace(RateTax, RULES);
