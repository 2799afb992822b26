/*
 * Shows one login from the stored login list, found by the contact method in the route, and offers
 * the steps its state permits. The page decodes the parameter, waits for the list to load and
 * passes the entry to Details, which chooses between confirming, making default and removing.
 * Pending states and errors are read back from the login entry itself, so the handlers use no
 * results of the actions they call. Details also creates the ref to the code form, which
 * ConfirmLogin fills, so that focus can return there once the removal question has closed.
 */
import {type Ref, useEffect, useRef, useState} from 'react';
import {View} from 'react-native';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {ValidateCodeForm, type ValidateCodeFormHandle} from '@/components/account/ValidateCodeForm';
import {Text} from '@/components/kit/basics/Text';
import {LoadingPage} from '@/components/kit/layout/LoadingPage';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useDelegateAccess} from '@/hooks/account/useDelegateAccess';
import {useOwnerAccess} from '@/hooks/account/useOwnerAccess';
import {useUnlockedAccess} from '@/hooks/account/useUnlockedAccess';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {
    clearContactMethodErrors,
    deleteContactMethod,
    forgetRefusedContactMethod,
    requestContactMethodValidateCode,
    setContactMethodAsDefault,
    validateSecondaryLogin,
} from '@/libs/actions/User/profile';
import {emailSelector} from '@/libs/model/selectors';
import type {ScreenRoute} from '@/libs/Navigation';
import {getLatestErrorField} from '@/libs/text/ErrorUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import type {SCREENS} from '@/SCREENS';
import type {Login} from '@/types';
import {getDecodedContactMethodFromUriParam} from './decodeContactMethod';

/**
 * Kept outside the component, like the selector options below, so that renders pass the hooks the
 * same object.
 */
const ICONS = ['Star', 'Trashcan'] as const;
const READ_EMAIL = {selector: emailSelector};

type DetailsProps = {contactMethod: string; login: Login; isDefault: boolean; backTo: string | undefined};

/**
 * Asks for the code that confirms a login. Two errors can be present, and the one from
 * validateLogin takes precedence over the one from validateCodeSent. The clearError handler makes
 * the same choice, so the field it clears is the one whose error is on display.
 */
function ConfirmLogin({contactMethod, login, ref}: Pick<DetailsProps, 'contactMethod' | 'login'> & {ref: Ref<ValidateCodeFormHandle>}) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const {isDelegateAccessRestricted} = useDelegateAccess();
    const {errorFields, pendingFields} = login;

    // Requests a code on opening, and again if the contact method changes. A restricted delegate
    // triggers no request here; should the restriction end while the form is open, the effect runs
    // again and the request goes out then. The second argument is passed for this automatic
    // request but not for a resend from the form.
    useEffect(() => {
        if (!isDelegateAccessRestricted) {
            requestContactMethodValidateCode(contactMethod, true);
        }
    }, [contactMethod, isDelegateAccessRestricted]);

    return (
        <View style={[styles.ph5, styles.pb5, styles.gap4]}>
            <Text style={styles.textSupportingNormal}>{translate('contacts.enterMagicCode', {contactMethod: formatPhoneNumber(contactMethod)})}</Text>
            <ValidateCodeForm
                ref={ref}
                validateCodeActionErrorField="validateLogin"
                validateError={errorFields?.validateLogin ?? errorFields?.validateCodeSent}
                isLoading={!!pendingFields?.validateLogin}
                sendValidateCode={() => requestContactMethodValidateCode(contactMethod)}
                handleSubmitForm={(code) => validateSecondaryLogin(contactMethod, code)}
                clearError={() => clearContactMethodErrors(contactMethod, errorFields?.validateLogin ? 'validateLogin' : 'validateCodeSent')}
            />
        </View>
    );
}

function Details({contactMethod, login, isDefault, backTo}: DetailsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const hasOwnerAccess = useOwnerAccess();
    const isUnlocked = useUnlockedAccess();
    const [isQuestionVisible, setIsQuestionVisible] = useState(false);
    // Stays null while ConfirmLogin isn't rendered, as with a login that is already validated, so
    // the call after the modal hides has to be optional.
    const codeForm = useRef<ValidateCodeFormHandle>(null);
    const {errorFields, pendingFields, validatedDate} = login;
    // An addedLogin error replaces the code form with an explanation and sends a confirmed removal
    // down a different path.
    const wasRefused = !!errorFields?.addedLogin;
    // Builds the feedback props for one field, so that the pending state, the error and its
    // dismissal belong together. The default login departs from this: with a deletedLogin error it
    // shows and clears that error, but the pendingAction written after the spread still comes from
    // defaultLogin.
    const feedback = (field: 'defaultLogin' | 'deletedLogin') => ({
        pendingAction: pendingFields?.[field],
        errors: getLatestErrorField(login, field),
        onClose: () => clearContactMethodErrors(contactMethod, field),
        errorRowStyles: [styles.ph5, styles.pb3],
    });

    // A validated login that isn't the default gets both menu rows, while an unvalidated one that
    // wasn't refused gets the code form, plus removal if it isn't the default. In the row for
    // making it the default, the access checks run from left to right and the first one that fails
    // stops the action. The modal also checks isDefault, so an open question disappears if this
    // login becomes the default meanwhile.
    return (
        <ScrollView keyboardShouldPersistTaps="handled">
            {wasRefused && <Text style={[styles.ph5, styles.pb5]}>{translate('contacts.forgetRefused')}</Text>}
            {!validatedDate && !wasRefused && <ConfirmLogin ref={codeForm} contactMethod={contactMethod} login={login} />}
            {!isDefault && !!validatedDate && (
                <OfflineWithFeedback {...feedback('defaultLogin')}>
                    <MenuItem
                        title={translate('contacts.setAsDefault')}
                        icon={icons.Star}
                        onPress={() => hasOwnerAccess() && isUnlocked() && setContactMethodAsDefault(contactMethod, backTo)}
                    />
                </OfflineWithFeedback>
            )}
            {isDefault ? (
                <OfflineWithFeedback {...feedback(errorFields?.deletedLogin ? 'deletedLogin' : 'defaultLogin')} pendingAction={pendingFields?.defaultLogin}>
                    <Text style={[styles.textSupportingNormal, styles.ph5, styles.pv3]}>{translate('contacts.yourDefaultContactMethod')}</Text>
                </OfflineWithFeedback>
            ) : (
                <OfflineWithFeedback {...feedback('deletedLogin')}>
                    <MenuItem title={translate('common.remove')} icon={icons.Trashcan} onPress={() => hasOwnerAccess() && setIsQuestionVisible(true)} />
                </OfflineWithFeedback>
            )}
            <ConfirmModal
                danger
                isVisible={isQuestionVisible && !isDefault}
                title={translate('contacts.removeContactMethod')}
                prompt={translate('contacts.removeAreYouSure')}
                confirmText={translate('common.yesContinue')}
                cancelText={translate('common.cancel')}
                onConfirm={() => {
                    // The question closes whichever kind of removal follows.
                    setIsQuestionVisible(false);
                    if (wasRefused) {
                        forgetRefusedContactMethod(contactMethod);
                    } else {
                        deleteContactMethod(contactMethod, backTo);
                    }
                }}
                onCancel={() => setIsQuestionVisible(false)}
                onModalHide={() => runAfterInteractions(() => codeForm.current?.focusLastSelected())}
            />
        </ScrollView>
    );
}

/** One way to reach the person: confirms it, makes it the default one, or removes it. */
export function ContactMethodDetailsPage({route: {params}}: {route: ScreenRoute<typeof SCREENS.SETTINGS.PROFILE.CONTACT_METHOD_DETAILS>}) {
    const {formatPhoneNumber, translate} = useLocalize();
    const [loginList, {status}] = useKorund(KORUNDKEYS.LOGIN_LIST);
    const [email] = useKorund(KORUNDKEYS.SESSION, READ_EMAIL);
    // A missing or unreadable parameter ends up as an empty string, so the lookup and the title
    // have a string to work with.
    const contactMethod = getDecodedContactMethodFromUriParam(params.contactMethod ?? '') ?? '';
    const login = loginList?.[contactMethod];
    // Until the list has loaded, an existing login can't be told from a missing one. Without this
    // wait, isAllowed could be false for a valid address.
    if (status !== 'loaded') {
        return <LoadingPage title={translate('contacts.contactMethod')} />;
    }
    // The children are evaluated before PanelPage can act on isAllowed, so Details needs its own
    // check for a login. The default one is the login whose key equals the session email.
    return (
        <PanelPage
            testID="ContactMethodDetailsPage"
            title={formatPhoneNumber(contactMethod)}
            backTo={ROUTES.SETTINGS_CONTACT_METHODS.getRoute(params.backTo)}
            isAllowed={!!login}
        >
            {!!login && <Details contactMethod={contactMethod} login={login} isDefault={contactMethod === email} backTo={params.backTo} />}
        </PanelPage>
    );
}
