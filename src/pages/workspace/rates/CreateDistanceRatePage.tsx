/*
 * Lets a workspace member add a distance rate by typing one amount, and links the new rate to an
 * expense when the route carries one. The typed text passes the check in findError, then create
 * builds a full rate around it, writes it to the policy and, given a transactionID, sets it on
 * that transaction. The rate's ID is made up front in the component and shared by both writes. The
 * way back depends on the same route parameters that decide on the linking.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {AmountForm} from '@/components/kit/inputs/AmountForm';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setMoneyRequestDistanceRate} from '@/libs/actions/IOU';
import {createPolicyDistanceRate, generateCustomUnitID, validateRateValue} from '@/libs/actions/Policy/rules';
import {getDistanceRateCustomUnit, getFirstNames, getOptimisticRateName} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {getPolicy} from '@/libs/records/policies';
import {ValuePage} from '@/pages/frames/ValuePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {type PolicyCreateDistanceRateForm, PolicyDistanceRateFormInputIDs} from '@/types/form';
import {toStoredRate} from './distanceRates';

const {RATE} = PolicyDistanceRateFormInputIDs;
/**
 * Also used by the pages that edit an existing rate, so a rate can be typed with the same number
 * of decimals there as here. A change to it reaches those pages too.
 */
export const RATE_INPUT = {decimals: CONST.MAX_TAX_RATE_DECIMAL_PLACES, keptDecimals: CONST.MAX_TAX_RATE_DECIMAL_PLACES, isCurrencyPressable: false} as const;

/** Whoever comes here from a distance goes back to it, with the new rate. */
function CreateDistanceRate({policy, route}: WorkspacePageProps<{transactionID?: string; reportID?: string}>) {
    const {translate, toLocaleDigit} = useLocalize();
    // The generator itself is handed to useState, so it runs for the first render and the ID then
    // stays the same. Calling it in the body would give a new ID on each render.
    const [customUnitRateID] = useState(generateCustomUnitID);
    const {id, outputCurrency: currency} = policy;
    const {transactionID, reportID} = route.params;
    const unit = getDistanceRateCustomUnit(policy);

    const create = (typed: string) => {
        if (!unit) {
            return false;
        }
        // The name is worked out from the rates the unit holds at the moment of saving, and the
        // rate starts out enabled.
        const rate = {currency, name: getOptimisticRateName(unit.rates, getFirstNames()), rate: toStoredRate(typed), customUnitRateID, enabled: true};
        createPolicyDistanceRate(id, unit.customUnitID, rate);
        // This must follow the creation: the policy prop still dates from the last render and
        // lacks the new rate, which is why the policy is read again by its ID.
        if (transactionID) {
            // As it is now, with the rate in it
            setMoneyRequestDistanceRate(transactionID, customUnitRateID, getPolicy(id), true);
        }
    };
    const goBack = () => {
        // The confirmation route needs both IDs. With a transactionID alone the rate is still set
        // on the transaction, but going back is the plain step.
        if (transactionID && reportID) {
            const {ACTION, TYPE} = CONST.IOU;
            const confirmation = ROUTES.MONEY_REQUEST_STEP_CONFIRMATION.getRoute(ACTION.CREATE, TYPE.SUBMIT, transactionID, reportID);
            Navigation.goBack(confirmation, {compareParams: false});
        } else {
            Navigation.goBack();
        }
    };
    return (
        <ValuePage<PolicyCreateDistanceRateForm, typeof AmountForm>
            testID="CreateDistanceRatePage"
            title={translate('workspace.distanceRates.addRate')}
            needsConnection
            onBackButtonPress={goBack}
            formID={KORUNDKEYS.FORMS.POLICY_CREATE_DISTANCE_RATE_FORM}
            inputID={RATE}
            label={translate('common.rate')}
            value=""
            InputComponent={AmountForm}
            inputProps={{...RATE_INPUT, currency}}
            findError={(rate) => validateRateValue({rate}, toLocaleDigit, translate)[RATE]}
            shouldSaveUnchanged
            onSave={create}
        />
    );
}

export const CreateDistanceRatePage = withWorkspace(CreateDistanceRate, {feature: CONST.POLICY.MORE_FEATURES.ARE_DISTANCE_RATES_ENABLED});
