/*
 * Connects QuickBooks Online by the shared sign-in, with no step before it.
 */
import {SignInFlow} from './SignInFlow';
import type {ConnectFlowProps} from './types';

export function ConnectToQuickbooksOnlineFlow({policyID}: ConnectFlowProps) {
    return <SignInFlow policyID={policyID} connectionName="quickbooksOnline" />;
}
