/*
 * Hands its props on to the shared base form and fixes autoComplete to "sms-otp", which is why
 * callers cannot pass that prop themselves.
 */
import {BaseTwoFactorAuthForm, type TwoFactorAuthFormProps} from './BaseTwoFactorAuthForm';

export function TwoFactorAuthForm({innerRef, validateInsteadOfDisable, shouldAutoFocusOnMobile}: Omit<TwoFactorAuthFormProps, 'autoComplete'>) {
    return (
        <BaseTwoFactorAuthForm
            innerRef={innerRef}
            autoComplete="sms-otp"
            validateInsteadOfDisable={validateInsteadOfDisable}
            shouldAutoFocusOnMobile={shouldAutoFocusOnMobile}
        />
    );
}
