/*
 * Takes an email address or phone number for a new contact method and sends the person on to
 * confirm it with a code. The form checks the input against the rules for contact methods and the
 * stored login list. Submitting normalizes the value, records it as pending and puts the same
 * value in the route to the next page. The contact method isn't added here: that happens on the
 * confirmation page, once a code is submitted.
 */
import {CONST} from '@/CONST';
import {listContactMethodErrors, normalizeContactMethod} from '@/components/account/contactMethodRules';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {Text} from '@/components/kit/basics/Text';
import {InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {resetValidateActionCodeSent} from '@/libs/actions/User';
import {addPendingContactMethod} from '@/libs/actions/User/profile';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {EditForm} from '@/pages/frames/EditForm';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import type {SCREENS} from '@/SCREENS';
import {NewContactMethodFormInputIDs as INPUT_IDS, type NewContactMethodForm} from '@/types/form';

/**
 * Defined once, so that DelegateNoAccessWrapper gets the same array on each render.
 */
const DENIED = [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE] as const;

export function NewContactMethodPage({route}: {route: ScreenRoute<typeof SCREENS.SETTINGS.PROFILE.NEW_CONTACT_METHOD>}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {inputCallbackRef} = useAutoFocusInput();
    const [loginList] = useKorund(KORUNDKEYS.LOGIN_LIST);
    // The default applies as long as the stored value is undefined. Validation and submission both
    // use this country code, so a number is judged and normalized for the same country.
    const [countryCode = CONST.DEFAULT_COUNTRY_CODE] = useKorund(KORUNDKEYS.COUNTRY_CODE);
    const backTo = route.params?.backTo;
    const label = `${translate('common.email')}/${translate('common.phoneNumber')}`;
    // The wrapper encloses the whole panel, so the access check covers the form along with its
    // submit handler. In validate, a field without a value counts as an empty string, and several
    // errors are joined into one message with a line break between them; no errors give an empty
    // message.
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={DENIED}>
            <PanelPage testID="NewContactMethodPage" title={translate('contacts.newContactMethod')} backTo={ROUTES.SETTINGS_CONTACT_METHODS.getRoute(backTo)}>
                <EditForm<NewContactMethodForm>
                    formID={KORUNDKEYS.FORMS.NEW_CONTACT_METHOD_FORM}
                    submitButtonText={translate('common.add')}
                    validate={(values) => ({
                        [INPUT_IDS.PHONE_OR_EMAIL]: listContactMethodErrors(values[INPUT_IDS.PHONE_OR_EMAIL] ?? '', loginList, countryCode, translate).join(
                            '\n',
                        ),
                    })}
                    onSubmit={(values) => {
                        // Normalized once and then used for both the pending entry and the route.
                        // The confirmation page looks up errors under the contact method from its
                        // route, so the two must not drift apart.
                        const contactMethod = normalizeContactMethod(values[INPUT_IDS.PHONE_OR_EMAIL] ?? '', countryCode);
                        // The reset comes before navigation, so the state of an earlier code
                        // request isn't carried into the next page. The confirmation page does the
                        // same reset when it is left.
                        resetValidateActionCodeSent();
                        addPendingContactMethod(contactMethod);
                        Navigation.navigate(ROUTES.SETTINGS_NEW_CONTACT_METHOD_CONFIRM_MAGIC_CODE.getRoute(contactMethod, backTo));
                    }}
                >
                    <Text style={[styles.textSupportingNormal, styles.pb5]}>{translate('common.pleaseEnterEmailOrPhoneNumber')}</Text>
                    <InputWrapper
                        ref={inputCallbackRef}
                        InputComponent={TextInput}
                        inputID={INPUT_IDS.PHONE_OR_EMAIL}
                        label={label}
                        accessibilityLabel={label}
                        role={CONST.ROLE.PRESENTATION}
                        inputMode={CONST.INPUT_MODE.EMAIL}
                        autoCapitalize="none"
                        autoCorrect={false}
                        enterKeyHint="done"
                    />
                </EditForm>
            </PanelPage>
        </DelegateNoAccessWrapper>
    );
}
