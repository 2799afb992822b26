/*
 * Puts a shared frame around the actions on a card that need a magic code. The caller brings the
 * text, the action to run with the code, and the loading and error state of that action. Added
 * here are the sending of the code, the errors about the code itself and the way back. Errors of
 * both origins share one place on the page, so clearing has to reach both.
 */
import {useEffect} from 'react';
import {CONST} from '@/CONST';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {ValidateCodeActionContent, type ValidateCodeActionContentProps} from '@/components/account/ValidateCodeActionContent';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {clearValidateCodeActionError, requestValidateCodeAction, resetValidateActionCodeSent} from '@/libs/actions/User';
import {Navigation} from '@/libs/Navigation';
import {NotFoundPage} from '@/pages/NotFoundPage';
import {ROUTES} from '@/ROUTES';

const DENIED = [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE];

/**
 * Lists what differs between the callers. The title, the sending of the code and the closing are
 * set by this page for all of them.
 */
type CardCodePageProps = Pick<
    ValidateCodeActionContentProps,
    'clearError' | 'handleSubmitForm' | 'isLoading' | 'validateCodeActionErrorField' | 'validateError'
> & {
    /** What the code is for. */
    textKey: 'cardHolderPage.enterMagicCode' | 'cardPage.enterMagicCode' | 'reportCardLostOrDamaged.enterMagicCode' | 'reportFraudPage.enterMagicCode';
    /**
     * Used while the card exists. For a card that is gone, back leads to the wallet instead, as
     * its own page would have nothing to show.
     */
    backTo: string;
    /** Somebody has taken the card away meanwhile. */
    isGone?: boolean;
};

/** Asks for a magic code before something happens to a card. Whoever leaves gets a new code the next time. */
export function CardCodePage({textKey, backTo, isGone = false, clearError, validateError, ...content}: CardCodePageProps) {
    const {translate} = useLocalize();
    const [account] = useKorundWithSnapshot(KORUNDKEYS.ACCOUNT);
    const [actionCode] = useKorundWithSnapshot(KORUNDKEYS.VALIDATE_ACTION_CODE);
    // Not before: the page would have another one sent while it leaves.
    useEffect(() => resetValidateActionCodeSent, []);
    // Has to stay below the hooks: this flag can turn true while the page is open, and React needs
    // the same hooks on every render.
    if (isGone) {
        return <NotFoundPage onBackButtonPress={() => Navigation.goBack(ROUTES.SETTINGS_WALLET)} />;
    }
    // The caller's props are spread first, so what is set after them wins. The error of the action
    // goes before the one about the code, which shows up just when the former is null or
    // undefined.
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={DENIED}>
            <ValidateCodeActionContent
                {...content}
                title={translate('cardPage.validateCardTitle')}
                descriptionPrimary={translate(textKey, {contactMethod: account?.primaryLogin ?? ''})}
                sendValidateCode={requestValidateCodeAction}
                validateError={validateError ?? actionCode?.errorFields?.actionVerified}
                clearError={() => {
                    // The error on screen may have come from either place, so both are cleared.
                    clearError();
                    clearValidateCodeActionError('actionVerified');
                }}
                onClose={() => Navigation.goBack(backTo)}
            />
        </DelegateNoAccessWrapper>
    );
}
