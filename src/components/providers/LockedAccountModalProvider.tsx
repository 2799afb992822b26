/*
 * Shares whether the account is locked, as the store tells it, with a function that opens one
 * modal about it. A lock that arrives in the store changes the flag but opens nothing; a reader
 * has to ask for the modal.
 */
import {type ReactNode, useCallback, useMemo, useState} from 'react';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {LockedAccountContext} from '@/hooks/account/useLockedAccount';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';

export function LockedAccountModalProvider({children}: {children: ReactNode}) {
    const {translate} = useLocalize();
    const [lockAccountDetails] = useKorund(KORUNDKEYS.NVP_PRIVATE_LOCK_ACCOUNT_DETAILS);
    const [isVisible, setIsVisible] = useState(false);
    // While the store has no details, the account counts as not locked.
    const isAccountLocked = lockAccountDetails?.isLocked ?? false;
    const showLockedAccountModal = useCallback(() => setIsVisible(true), []);
    const value = useMemo(() => ({isAccountLocked, showLockedAccountModal}), [isAccountLocked, showLockedAccountModal]);
    // Serves confirming and cancelling alike, since the modal only informs. Closing it doesn't
    // touch the lock.
    const close = () => setIsVisible(false);

    return (
        <LockedAccountContext value={value}>
            {children}
            <ConfirmModal
                isVisible={isVisible}
                title={translate('lockedAccount.title')}
                prompt={translate('lockedAccount.description')}
                confirmText={translate('common.buttonConfirm')}
                shouldShowCancelButton={false}
                onConfirm={close}
                onCancel={close}
            />
        </LockedAccountContext>
    );
}
