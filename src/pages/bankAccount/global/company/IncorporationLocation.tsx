/*
 * Asks for the country in which the company was founded and, for the United States and Canada, for
 * the state or province as well. The chosen country is kept in component state, because it decides
 * which states are offered, whether the second field is shown and what the form requires. Both
 * fields start from earlier answers or else from the company's address. On submitting, a state
 * that does not belong to the answer is blanked before it is saved.
 */
import {useMemo, useState} from 'react';
import {View} from 'react-native';
import {COMMON_CONST, CONST} from '@/CONST';
import {InputWrapper} from '@/components/kit/forms/Form';
import {StepForm} from '@/components/kit/forms/SubStepForms';
import {getCountryNames, getStateNames} from '@/components/kit/pickers/PlaceSelector';
import {PushRowWithModal} from '@/components/kit/pickers/PushRowWithModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {getFieldRequiredErrors} from '@/libs/text/ValidationUtils';
import {type ReimbursementAccountForm, ReimbursementAccountInputIDs} from '@/types/form';
import {SET_UP_FORM, useSaveAnswers, useSubStepValues} from '../../form/useSetUp';
import {COMPANY_INPUTS, FIELDS, isCountryWithSelectableState} from './answers';
import type {CompanyStepProps} from './steps';

const {FORMATION_INCORPORATION_COUNTRY_CODE: COUNTRY, FORMATION_INCORPORATION_STATE: STATE} = ReimbursementAccountInputIDs.ADDITIONAL_DATA.CORPAY;

type Values = Partial<ReimbursementAccountForm>;

/** Mostly the company sits where it was founded. */
export function IncorporationLocation(step: CompanyStepProps) {
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();
    const {companyCountryCode, companyState, ...values} = useSubStepValues(COMPANY_INPUTS);
    // An empty earlier answer falls back to the country of the company's address. From then on the
    // picker leads, through onValueChange.
    const [country, setCountry] = useState(values[COUNTRY] || companyCountryCode);
    const countries = useMemo(() => getCountryNames(translate, localeCompare), [translate, localeCompare]);
    // Maps codes to names for the chosen country. Outside the two countries with states it is
    // empty, so that no code can be found in it.
    const states = useMemo((): Record<string, string> => {
        if (country === CONST.COUNTRY.CA) {
            return Object.fromEntries(Object.values(COMMON_CONST.PROVINCES).map(({provinceISO, provinceName}) => [provinceISO, provinceName]));
        }
        return country === CONST.COUNTRY.US ? getStateNames(translate, localeCompare) : {};
    }, [country, translate, localeCompare]);
    // The state of the address is proposed as long as the chosen country is that of the address. A
    // company in Texas that picks Canada gets '' here, not 'TX'. An earlier answer comes first,
    // and the field below still drops it when the list lacks it.
    const proposedState = values[STATE] || (country === companyCountryCode ? companyState : '');
    const needsState = isCountryWithSelectableState(country);
    // The third argument is true in those steps whose fields may be filled with a proposal that
    // nobody has typed.
    const save = useSaveAnswers(step, FIELDS.incorporation, true);
    // Before the check the state's code is replaced by its name in the current list. If 'TX' is
    // left over after a change to Canada, the lookup gives undefined and the field counts as
    // missing, though it is not empty. Without a choice of states just the country is required,
    // and submitting stores '' over any older state.
    return (
        <StepForm<Values>
            formID={SET_UP_FORM.formID}
            isEditing={step.isEditing}
            title={translate('businessInfoStep.whereWasItIncorporated')}
            validate={(typed) => getFieldRequiredErrors({...typed, [STATE]: states[typed[STATE] ?? '']}, needsState ? FIELDS.incorporation : [COUNTRY])}
            onSubmit={(typed) => save(needsState ? typed : {...typed, [STATE]: ''})}
        >
            <View style={styles.mhn5} {...{fsClass: SET_UP_FORM.forwardedFSClass}}>
                <InputWrapper
                    InputComponent={PushRowWithModal}
                    inputID={COUNTRY}
                    optionsList={countries}
                    description={translate('businessInfoStep.incorporationCountry')}
                    modalHeaderTitle={translate('businessInfoStep.incorporationCountry')}
                    searchInputTitle={translate('privatePersonalDetails.searchCountry')}
                    stateInputIDToReset={STATE}
                    defaultValue={country}
                    shouldSaveDraft={!step.isEditing}
                    onValueChange={(value, inputID) => inputID === COUNTRY && setCountry(String(value))}
                />
                {needsState && (
                    <InputWrapper
                        InputComponent={PushRowWithModal}
                        inputID={STATE}
                        optionsList={states}
                        description={translate('businessInfoStep.incorporationState')}
                        modalHeaderTitle={translate('businessInfoStep.incorporationState')}
                        searchInputTitle={translate('privatePersonalDetails.searchState')}
                        defaultValue={proposedState in states ? proposedState : ''}
                        shouldSaveDraft={!step.isEditing}
                    />
                )}
            </View>
        </StepForm>
    );
}
