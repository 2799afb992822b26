import {CONST} from '@/CONST';
import {isDelegateOnlySubmitterSelector} from '@/libs/model/selectors/facts/account';
import type {Account} from '@/types';

export const AccountUtils = {
    /** Whether a code is being checked, so that nothing else on the page may be changed. */
    isValidateCodeFormSubmitting: (account: Account | undefined): boolean =>
        !!account?.isLoading && account.loadingForm === (account.requiresTwoFactorAuth ? CONST.FORMS.VALIDATE_TFA_CODE_FORM : CONST.FORMS.VALIDATE_CODE_FORM),

    isDelegateOnlySubmitter: isDelegateOnlySubmitterSelector,
};
