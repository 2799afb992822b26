/*
 * Asks for a code before a new contact method is added, and returns to the list once the attempt
 * has ended without an addedLogin error. Submitting sets a flag and starts the action; the result
 * arrives through the stored account and login list, not as a return value. An effect watches the
 * loading state to decide when to leave. Leaving the page by any route clears what the attempt
 * left behind.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {ValidateCodeActionContent} from '@/components/account/ValidateCodeActionContent';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {
    clearUnvalidatedNewContactMethodAction,
    clearValidateCodeActionError,
    requestValidateCodeAction,
    resetValidateActionCodeSent,
} from '@/libs/actions/User';
import {addNewContactMethod, forgetRefusedContactMethod} from '@/libs/actions/User/profile';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {NotFoundPage} from '@/pages/NotFoundPage';
import {ROUTES} from '@/ROUTES';
import type {SCREENS} from '@/SCREENS';
import {getDecodedContactMethodFromUriParam} from './decodeContactMethod';

type ConfirmProps = {contactMethod: string; backTo: string | undefined};

function Confirm({contactMethod, backTo}: ConfirmProps) {
    const {translate, formatPhoneNumber} = useLocalize();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const [loginList] = useKorund(KORUNDKEYS.LOGIN_LIST);
    const [validateActionCode] = useKorund(KORUNDKEYS.VALIDATE_ACTION_CODE);
    // Tells the end of a submission from the idle state on opening, when isLoading is false as
    // well. A ref is enough, since nothing on screen depends on it.
    const wasSubmitted = useRef(false);
    const isLoading = !!account?.isLoading;
    const error = loginList?.[contactMethod]?.errorFields?.addedLogin;

    // Does nothing on mount and only returns a cleanup. That runs on unmount, and also if
    // contactMethod changes, in which case it still forgets the previous one.
    useEffect(
        () => () => {
            resetValidateActionCodeSent();
            clearUnvalidatedNewContactMethodAction();
            forgetRefusedContactMethod(contactMethod);
        },
        [contactMethod],
    );

    // An effect event sees the latest error and backTo without making them dependencies.
    // Otherwise, clearing an error after a failed attempt would run the effect again and leave the
    // page as if the attempt had succeeded.
    const leave = useEffectEvent(() => {
        if (wasSubmitted.current && !error) {
            Navigation.goBack(ROUTES.SETTINGS_CONTACT_METHODS.getRoute(backTo));
        }
    });
    // On opening, loading is false but nothing was submitted, so the page stays. After a
    // submission, loading turns true and nothing happens; when it turns false again, leave runs
    // and goes back unless addedLogin has an error.
    useEffect(() => {
        if (!isLoading) {
            leave();
        }
    }, [isLoading]);

    return (
        <ValidateCodeActionContent
            title={translate('contacts.newContactMethod')}
            descriptionPrimary={translate('contacts.enterOwnMagicCode', {
                contactMethod: formatPhoneNumber(contactMethod),
                login: formatPhoneNumber(account?.primaryLogin ?? ''),
            })}
            sendValidateCode={requestValidateCodeAction}
            validateCodeActionErrorField="addedLogin"
            validateError={error ?? validateActionCode?.errorFields?.actionVerified}
            isLoading={isLoading}
            handleSubmitForm={(validateCode) => {
                // Set before the action starts, so the flag is already in place when loading ends.
                wasSubmitted.current = true;
                addNewContactMethod(contactMethod, validateCode);
            }}
            clearError={() => {
                forgetRefusedContactMethod(contactMethod);
                clearValidateCodeActionError('actionVerified');
            }}
            onClose={() => Navigation.goBack(ROUTES.SETTINGS_NEW_CONTACT_METHOD.getRoute(backTo))}
        />
    );
}

/** A new way in needs the owner's own code first. */
export function NewContactMethodConfirmMagicCodePage({
    route: {params},
}: {
    route: ScreenRoute<typeof SCREENS.SETTINGS.PROFILE.NEW_CONTACT_METHOD_CONFIRM_MAGIC_CODE>;
}) {
    // An unreadable parameter gives undefined, and then Confirm never mounts, so neither its
    // actions nor its cleanup run.
    const contactMethod = getDecodedContactMethodFromUriParam(params.contactMethod ?? '');
    return contactMethod ? <Confirm contactMethod={contactMethod} backTo={params.backTo} /> : <NotFoundPage />;
}
