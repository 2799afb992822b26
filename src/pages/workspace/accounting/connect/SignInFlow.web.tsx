/*
 * Opens the sign-in of an accounting system in a separate browser window on mounting, and renders
 * a dialog only if that goes wrong. Its confirm button runs the same sign-in again.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {getConnectionSignInURL} from '@/libs/actions/connections/signIn';
import {openWindow} from '@/platform/outsideLinks';
import type {SignInFlowProps} from './types';

type Trouble = 'blocked' | 'failed';

/** Has somebody sign in at an accounting system, in a window of its own. The accounting page hears from the server what comes of it. */
export function SignInFlow({policyID, connectionName}: SignInFlowProps) {
    const {translate} = useLocalize();
    const [trouble, setTrouble] = useState<Trouble>();

    const signIn = () => {
        // The promise is handed over without waiting, because browsers tend to block windows that
        // open long after a click. The result of openWindow is known at once, whereas a rejected
        // address reports later, so 'failed' replaces whatever was set here.
        const address = getConnectionSignInURL(policyID, connectionName);
        address.catch(() => setTrouble('failed'));
        setTrouble(openWindow(address) ? undefined : 'blocked');
    };
    const start = useEffectEvent(signIn);
    useEffect(() => start(), []);

    return (
        <ConfirmModal
            isVisible={!!trouble}
            title={translate('workspace.accounting.connectTitle', {connectionName})}
            prompt={trouble === 'failed' ? translate('common.genericErrorMessage') : translate('workspace.connection.signInBlocked', {connectionName})}
            confirmText={translate('workspace.connection.openSignIn')}
            cancelText={translate('common.cancel')}
            onConfirm={signIn}
            onCancel={() => setTrouble(undefined)}
        />
    );
}
