/*
 * Tells the components below whether somebody is acting as a delegate, and gives them one shared
 * modal that says an action isn't allowed. They decide themselves when to call
 * `showDelegateNoAccessModal`; nothing is blocked here. The modal names the owner's login, read
 * from the same account.
 */
import {type ReactNode, useCallback, useMemo, useState} from 'react';
import {MessageText} from '@/components/kit/basics/MessageText';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {DelegateAccessContext} from '@/hooks/account/useDelegateAccess';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {isActingAsDelegateSelector, primaryLoginSelector} from '@/libs/model/selectors';

/**
 * Made once outside the component, so each render passes the same options object to `useKorund`.
 */
const READ_DELEGATE = {selector: isActingAsDelegateSelector};
const READ_OWNER = {selector: primaryLoginSelector};

export function DelegateNoAccessModalProvider({children}: {children: ReactNode}) {
    const {translate} = useLocalize();
    // Counts as unrestricted until the account has been read.
    const [isDelegateAccessRestricted = false] = useKorund(KORUNDKEYS.ACCOUNT, READ_DELEGATE);
    const [ownerLogin = ''] = useKorund(KORUNDKEYS.ACCOUNT, READ_OWNER);
    const [isVisible, setIsVisible] = useState(false);
    const showDelegateNoAccessModal = useCallback(() => setIsVisible(true), []);
    // `isVisible` is not part of the value, so opening or closing the modal doesn't render the
    // context's readers anew.
    const value = useMemo(() => ({isDelegateAccessRestricted, showDelegateNoAccessModal}), [isDelegateAccessRestricted, showDelegateNoAccessModal]);
    // Confirming and cancelling do the same, as the modal only informs.
    const close = () => setIsVisible(false);

    return (
        <DelegateAccessContext value={value}>
            {children}
            <ConfirmModal
                isVisible={isVisible}
                title={translate('delegate.notAllowed')}
                prompt={<MessageText isHTML message={translate('delegate.notAllowedMessage', ownerLogin)} />}
                confirmText={translate('common.buttonConfirm')}
                shouldShowCancelButton={false}
                onConfirm={close}
                onCancel={close}
            />
        </DelegateAccessContext>
    );
}
