import {FormProvider, type FormProviderProps} from '@/components/kit/forms/Form';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/** A form that changes one thing. It is saved also without a connection. */
export function EditForm<Values extends object>(props: FormProviderProps<Values>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <FormProvider
            submitButtonText={translate('common.save')}
            style={[styles.flexGrow1, styles.ph5]}
            enabledWhenOffline
            shouldHideFixErrorsAlert
            {...props}
        />
    );
}
