import {useState} from 'react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {ROUTES} from '@/ROUTES';
import {RequireTwoFactorAuthenticationModal} from './RequireTwoFactorAuthenticationModal';
import {SignInFlow} from './SignInFlow';
import type {ConnectFlowProps} from './types';

/** Xero lets in only people whose account here is protected twice. */
export function ConnectToXeroFlow({policyID}: ConnectFlowProps) {
    const [account, {status}] = useKorund(KORUNDKEYS.ACCOUNT);
    const [isProtected, setIsProtected] = useState<boolean>();
    if (isProtected === undefined && status === 'loaded') {
        // Asked once: whoever protects their account now comes back here and starts again.
        setIsProtected(!!account?.requiresTwoFactorAuth);
    }
    if (isProtected === undefined) {
        return null;
    }
    return isProtected ? (
        <SignInFlow policyID={policyID} connectionName="xero" />
    ) : (
        <RequireTwoFactorAuthenticationModal
            connectionName="xero"
            backTo={ROUTES.POLICY_ACCOUNTING.getRoute(policyID)}
            forwardTo={ROUTES.POLICY_ACCOUNTING.getRoute(policyID, 'xero')}
        />
    );
}
