import {CONST} from '@/CONST';
import type {Account} from '@/types';

export const AccountUtils = {
    /** Whether a code is being checked, so that nothing else on the page may be changed. */
    isValidateCodeFormSubmitting: (account: Account | undefined): boolean =>
        !!account?.isLoading && account.loadingForm === (account.requiresTwoFactorAuth ? CONST.FORMS.VALIDATE_TFA_CODE_FORM : CONST.FORMS.VALIDATE_CODE_FORM),

    /** Whether the person acts for somebody else and may do no more than submit. */
    isDelegateOnlySubmitter: (account: Account | undefined): boolean => {
        const {delegate, delegates = []} = account?.delegatedAccess ?? {};
        return delegates.some(({email, role}) => email === delegate && role === CONST.DELEGATE_ROLE.SUBMITTER);
    },
};
