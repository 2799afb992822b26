/*
 * Asks people to confirm the closing of their account in two steps. The form checks that the typed
 * contact method matches the login, and submitting it closes nothing yet: it stores the reason,
 * which opens the confirmation. Only confirming there calls `closeAccount`. What
 * `describeWhatIsLeft` finds steers the page, as obstacles disable the submit button, while debts
 * are merely shown, in the form and again in the confirmation.
 */
import {useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {Text} from '@/components/kit/basics/Text';
import {FormProvider, InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {DotIndicatorMessage} from '@/components/kit/status/DotIndicatorMessage';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {clearCloseAccountError, closeAccount} from '@/libs/actions/User/profile';
import {emailSelector} from '@/libs/model/selectors';
import {getFieldRequiredErrors} from '@/libs/text/ValidationUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import {type CloseAccountForm, CloseAccountFormInputIDs as INPUT_IDS} from '@/types/form';
import {describeWhatIsLeft} from './describeWhatIsLeft';
import {matchesLogin} from './matchesLogin';

const READ_EMAIL = {selector: emailSelector};
/**
 * Tells the wrapper around the page which kind of access is turned away: that of a delegate.
 */
const DENIED = [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE] as const;

/** The way out. Whoever takes it types their login, so that nobody gets here by accident. */
export function CloseAccountPage() {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const {isOffline} = useNetwork();
    const [login = ''] = useKorund(KORUNDKEYS.SESSION, READ_EMAIL);
    const [countryCode = CONST.DEFAULT_COUNTRY_CODE] = useKorund(KORUNDKEYS.COUNTRY_CODE);
    // Doubles as the switch of the confirmation: undefined means closed, and any string means
    // open. Since the reason is optional, an empty string has to count as open, so the test
    // further down is against undefined and not for truthiness.
    const [reason, setReason] = useState<string>();
    // Only `translate` is passed in. The function reads the records it needs by itself.
    const {obstacles, debts} = useComputed(() => describeWhatIsLeft(translate), [translate]);

    // The action is returned, not called, so React runs it as the cleanup when the page goes away.
    // An error from one attempt is thereby gone at the next visit.
    useEffect(() => clearCloseAccountError, []);

    // Gives the errors by input ID. A typed value that differs from the login gets its own
    // message, and an empty field falls to the check for required fields. The reason is never
    // demanded.
    const validate = (values: Partial<CloseAccountForm>) => {
        const typed = values[INPUT_IDS.PHONE_OR_EMAIL];
        // `matchesLogin` also gets the country code, as a login may be a phone number.
        return typed && login && !matchesLogin(typed, login, countryCode)
            ? {[INPUT_IDS.PHONE_OR_EMAIL]: translate('closeAccountPage.enterYourDefaultContactMethod')}
            : getFieldRequiredErrors(values, [INPUT_IDS.PHONE_OR_EMAIL]);
    };

    // `Object.fromEntries(obstacles.entries())` turns the list into the keyed messages that the
    // indicator takes: two obstacles become {0: first, 1: second}, in the order of the list.
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={DENIED}>
            <PanelPage testID="CloseAccountPage" title={translate('closeAccountPage.closeAccount')} backTo={ROUTES.SETTINGS_SECURITY}>
                <FormProvider<CloseAccountForm>
                    formID={KORUNDKEYS.FORMS.CLOSE_ACCOUNT_FORM}
                    validate={validate}
                    onSubmit={(values) => setReason(values[INPUT_IDS.REASON_FOR_LEAVING] ?? '')}
                    submitButtonText={translate('closeAccountPage.closeAccount')}
                    isSubmitActionDangerous
                    shouldHideFixErrorsAlert
                    style={[styles.flexGrow1, styles.ph5]}
                    isSubmitDisabled={obstacles.length > 0}
                    footerContent={isOffline && <Text style={[styles.textLabelSupporting, styles.pt3]}>{translate('closeAccountPage.offline')}</Text>}
                >
                    <Text style={[styles.textStrong, styles.pb2]}>{translate('closeAccountPage.aboutToClose', {login: formatPhoneNumber(login)})}</Text>
                    <Text style={styles.pb5}>{translate('closeAccountPage.consequences')}</Text>
                    {obstacles.length > 0 && <DotIndicatorMessage type="error" messages={Object.fromEntries(obstacles.entries())} style={styles.pb5} />}
                    {debts.map((debt) => (
                        <Text key={debt} style={styles.pb5}>
                            {debt}
                        </Text>
                    ))}
                    <InputWrapper
                        InputComponent={TextInput}
                        inputID={INPUT_IDS.REASON_FOR_LEAVING}
                        label={translate('closeAccountPage.reason')}
                        autoGrowHeight
                        containerStyles={styles.pb5}
                    />
                    <InputWrapper
                        InputComponent={TextInput}
                        inputID={INPUT_IDS.PHONE_OR_EMAIL}
                        label={translate('closeAccountPage.defaultContactMethod')}
                        inputMode="email"
                        autoCapitalize="none"
                        autoCorrect={false}
                    />
                </FormProvider>
                <ConfirmModal
                    danger
                    isVisible={reason !== undefined}
                    title={translate('closeAccountPage.areYouSure')}
                    prompt={[translate('closeAccountPage.consequences'), ...debts].join('\n\n')}
                    confirmText={translate('closeAccountPage.closeAccount')}
                    cancelText={translate('common.cancel')}
                    onConfirm={() => {
                        // Closes the confirmation first. The next line can still read `reason`,
                        // because this handler keeps the value from the render it was made in: a
                        // reason of "Moving" is passed on although the state is being reset.
                        setReason(undefined);
                        closeAccount(reason ?? '');
                    }}
                    onCancel={() => setReason(undefined)}
                />
            </PanelPage>
        </DelegateNoAccessWrapper>
    );
}
