import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {ValidateCodeActionContent} from '@/components/account/ValidateCodeActionContent';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {clearValidateCodeActionError, requestValidateCodeAction, resetValidateActionCodeSent} from '@/libs/actions/User';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

type DelegateMagicCodeContentProps = {
    login: string;
    /** What the code is for, as the account's errors name it. */
    fieldName: 'addDelegate' | 'updateDelegateRole';
    description: string;
    onSubmit: (validateCode: string) => void;
};

/** A copilot can do a lot of harm, so the person has to show that it is them. */
export function DelegateMagicCodeContent({login, fieldName, description, onSubmit}: DelegateMagicCodeContentProps) {
    const {translate} = useLocalize();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const [validateActionCode] = useKorund(KORUNDKEYS.VALIDATE_ACTION_CODE);
    const delegatedAccess = account?.delegatedAccess;
    const delegate = delegatedAccess?.delegates?.find(({email}) => email === login);
    const error = delegatedAccess?.errorFields?.[fieldName]?.[login];
    const isLoading = !!delegate?.isLoading;
    const wasSubmitted = useRef(false);
    // The list of copilots goes on telling it when this page no longer does.
    const [isErrorShown, setIsErrorShown] = useState(false);

    // A code is good for one change: the next visit needs a new one.
    useEffect(() => resetValidateActionCodeSent, []);

    const leave = useEffectEvent(() => {
        if (wasSubmitted.current && !error) {
            Navigation.dismissModal();
        }
    });
    useEffect(() => {
        if (!isLoading) {
            leave();
        }
    }, [isLoading]);

    return (
        <ValidateCodeActionContent
            title={translate('delegate.makeSureItIsYou')}
            descriptionPrimary={description}
            sendValidateCode={requestValidateCodeAction}
            validateCodeActionErrorField={fieldName}
            validateError={(isErrorShown && error) || validateActionCode?.errorFields?.actionVerified}
            isLoading={isLoading}
            handleSubmitForm={(validateCode) => {
                wasSubmitted.current = true;
                setIsErrorShown(true);
                onSubmit(validateCode);
            }}
            clearError={() => {
                setIsErrorShown(false);
                clearValidateCodeActionError('actionVerified');
            }}
            onClose={() => Navigation.goBack(ROUTES.SETTINGS_SECURITY)}
        />
    );
}
