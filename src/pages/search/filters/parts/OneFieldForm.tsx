import {FormProvider, InputWrapper} from '@/components/kit/forms/Form';
import {AmountForm} from '@/components/kit/inputs/AmountForm';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {readText} from '../form/values';

type OneFieldFormProps = {
    field: string;
    label: string;
    defaultValue: string;
    isAmount?: boolean;
    findError: (text: string) => string | undefined;
    onSubmit: (text: string) => void;
};

export function OneFieldForm({field, label, defaultValue, isAmount = false, findError, onSubmit}: OneFieldFormProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {inputCallbackRef} = useAutoFocusInput();
    return (
        <FormProvider
            formID={KORUNDKEYS.FORMS.SEARCH_ADVANCED_FILTERS_FORM}
            validate={(values) => {
                const error = findError(readText(values, field));
                return error ? {[field]: error} : {};
            }}
            onSubmit={(values) => onSubmit(readText(values, field))}
            submitButtonText={translate('common.save')}
            style={[styles.flexGrow1, styles.ph5]}
            enabledWhenOffline
            shouldHideFixErrorsAlert
            // The text is only looked for, never shown as markup
            allowHTML
        >
            {isAmount ? (
                <InputWrapper
                    InputComponent={AmountForm}
                    inputID={field}
                    label={label}
                    defaultValue={defaultValue}
                    ref={inputCallbackRef}
                    hideSymbol
                    allowFlippingAmount
                />
            ) : (
                <InputWrapper InputComponent={TextInput} inputID={field} label={label} defaultValue={defaultValue} ref={inputCallbackRef} />
            )}
        </FormProvider>
    );
}
