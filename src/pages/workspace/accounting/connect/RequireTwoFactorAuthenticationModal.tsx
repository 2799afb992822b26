import {useState} from 'react';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {ConnectionName} from '@/types';

type RequireTwoFactorAuthenticationModalProps = {
    connectionName: ConnectionName;
    /** For whoever gives up. */
    backTo: string;
    /** Where the set-up leads when it is done. */
    forwardTo: string;
};

/** Says why an account has to be protected first, and leads there. */
export function RequireTwoFactorAuthenticationModal({connectionName, backTo, forwardTo}: RequireTwoFactorAuthenticationModalProps) {
    const {translate} = useLocalize();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const [answer, setAnswer] = useState<'no' | 'yes'>();
    const {SETTINGS_2FA_ROOT, SETTINGS_2FA_VERIFY_ACCOUNT} = ROUTES;
    return (
        <ConfirmModal
            isVisible={!answer}
            title={translate('workspace.connection.twoFactorTitle')}
            prompt={translate('workspace.connection.twoFactorPrompt', {connectionName})}
            confirmText={translate('workspace.connection.twoFactorEnable')}
            cancelText={translate('workspace.connection.notNow')}
            onConfirm={() => setAnswer('yes')}
            onCancel={() => setAnswer('no')}
            // In a phone's browser the dialog's step back would take a page along that has come meanwhile.
            onModalHide={() => {
                if (answer === 'yes') {
                    Navigation.navigate((account?.validated ? SETTINGS_2FA_ROOT : SETTINGS_2FA_VERIFY_ACCOUNT).getRoute(backTo, forwardTo));
                }
            }}
        />
    );
}
