/*
 * Shows the page for two-factor authentication when the account requires it, and otherwise, also
 * while no account is loaded, the first set-up step.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {CopyCodesPage} from './CopyCodesPage';
import {EnabledPage} from './EnabledPage';
import type {TwoFactorAuthPageProps} from './types';

export function TwoFactorAuthPage(props: TwoFactorAuthPageProps) {
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    return account?.requiresTwoFactorAuth ? <EnabledPage /> : <CopyCodesPage {...props} />;
}
