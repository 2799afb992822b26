/*
 * Asks for the industry of the company and accepts only a code that the industry list knows. The
 * selector serves as search field and as input at once, so whatever is typed there is the form's
 * value, and validateIndustryCode has to tell a finished code from a mere search word.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {FormProvider, InputWrapper} from '@/components/kit/forms/Form';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {Translate} from '@/languages';
import {findIndustry} from '@/libs/model/IndustryCodes';
import {getFieldRequiredErrors} from '@/libs/text/ValidationUtils';
import {type ReimbursementAccountForm, ReimbursementAccountInputIDs} from '@/types/form';
import {SET_UP_FORM, type SetUpStepProps as StepProps, useSaveAnswers as useSave, useSubStepValues} from '../../form/useSetUp';
import {FIELDS} from './answers';
import {IndustryCodeSelector} from './IndustryCodeSelector';

const {INCORPORATION_CODE} = ReimbursementAccountInputIDs.BUSINESS_INFO_STEP;

/**
 * Kept apart from the component and free of hooks, so it can be called with nothing but values and
 * a translate function.
 */
export function validateIndustryCode(values: Partial<ReimbursementAccountForm>, translate: Translate) {
    // Spaces around a code do not matter here, and spaces alone count as no code, which leaves
    // them to the required check.
    const code = values.industryCode?.trim() ?? '';
    // Someone who types "baker" and presses the button without choosing a row gets the error for
    // an unknown code, not the one for an empty field.
    return code && !findIndustry(code) ? {industryCode: translate('bankAccount.error.industryCode')} : getFieldRequiredErrors(values, FIELDS.code);
}

export function IncorporationCode(step: StepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {industryCode} = useSubStepValues({INCORPORATION_CODE});
    // While editing, the input does not save drafts on the way, so a search broken off is not kept
    // as the answer.
    return (
        <FormProvider<Partial<ReimbursementAccountForm>>
            formID={SET_UP_FORM.formID}
            validate={validateIndustryCode}
            onSubmit={useSave(step, FIELDS.code)}
            submitButtonText={translate(step.isEditing ? 'common.confirm' : 'common.next')}
            submitFlexEnabled={false}
            submitButtonStyles={styles.mh5}
            // The list scrolls by itself.
            shouldUseScrollView={false}
            enabledWhenOffline
        >
            <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.textHeadlineLineHeightXXL, styles.ph5, styles.mb6]}>
                {translate('businessInfoStep.whatDoesYourCompanyDo')}
            </Text>
            <View style={styles.flex1}>
                <InputWrapper
                    InputComponent={IndustryCodeSelector}
                    inputID={INCORPORATION_CODE}
                    defaultValue={industryCode}
                    shouldSaveDraft={!step.isEditing}
                />
            </View>
        </FormProvider>
    );
}
