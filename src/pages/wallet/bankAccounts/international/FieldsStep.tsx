/*
 * Draws one step of the international account form from the fields the provider asks for. The
 * caller names a group; its fields are picked from the stored provider data and used for showing,
 * checking and saving alike, so the three agree. Typed values live in the draft, which is how they
 * reach the other steps.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {StepForm} from '@/components/kit/forms/SubStepForms';
import {ProviderField} from '@/components/payments/ProviderField';
import {useInternationalBankAccountFormSubmit} from '@/hooks/input/useStepFormSubmit';
import type {SubStepProps} from '@/hooks/input/useSubStep';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import type {InternationalBankAccountForm} from '@/types/form';
import {type FieldGroup, findFieldErrors, listFields} from './fields';

const FORM = KORUNDKEYS.FORMS.INTERNATIONAL_BANK_ACCOUNT_FORM;
const {ACCOUNT_HOLDER_COUNTRY_KEY} = CONST.CORPAY_FIELDS;

export type Step = SubStepProps<InternationalBankAccountForm>;

type FieldsStepProps = Step & {
    group: FieldGroup;
    title: PlainTranslationKey;
    children?: ReactNode;
    /**
     * Checks a step makes beyond the provider's own. Their errors are spread last, so they replace
     * a field error under the same key.
     */
    findMore?: (values: InternationalBankAccountForm) => Record<string, string>;
};

/** A page with what the provider wants to know. */
export function FieldsStep({group, title, children, findMore, isEditing, onNext}: FieldsStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [provided] = useKorund(KORUNDKEYS.CORPAY_FIELDS);
    const [draft] = useKorund(KORUNDKEYS.FORMS.INTERNATIONAL_BANK_ACCOUNT_FORM_DRAFT);
    const fields = listFields(provided?.formFields, group);
    // bankCurrency is saved with every group, though it need not be among the group's fields. On
    // submit it is taken from the draft first, and a value from the form itself overrides that.
    const submit = useInternationalBankAccountFormSubmit({fieldIds: ['bankCurrency', ...fields.map(({id}) => id)], onNext, shouldSaveDraft: true});
    // A field starts with its draft value. The account holder's country falls back to the bank's
    // country, and the rest to an empty string. Because ?? is used, a country that was emptied in
    // the draft stays empty and is not filled in again.
    return (
        <StepForm<InternationalBankAccountForm>
            formID={FORM}
            isEditing={isEditing}
            title={translate(title)}
            validate={(values) => ({...findFieldErrors(fields, values, translate('common.error.fieldRequired')), ...findMore?.(values)})}
            onSubmit={(values) => submit({bankCurrency: draft?.bankCurrency, ...values})}
        >
            <View style={styles.gap6} {...{fsClass: CONST.FULLSTORY.CLASS.MASK}}>
                {children}
                {fields.map((field) => (
                    <ProviderField
                        key={field.id}
                        field={field}
                        value={draft?.[field.id] ?? (field.id === ACCOUNT_HOLDER_COUNTRY_KEY ? draft?.bankCountry : undefined) ?? ''}
                        shouldSaveDraft={!isEditing}
                    />
                ))}
            </View>
        </StepForm>
    );
}
