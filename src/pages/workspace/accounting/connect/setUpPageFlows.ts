/*
 * Builds components that draw nothing and only navigate: mounting one is what opens the set-up
 * page. Each is made by one factory from a function that turns a policy ID into a route. That
 * function runs in the effect, after mounting, so a choice that depends on the workspace is made
 * from its state at that moment.
 */
import {useEffect} from 'react';
import {CONST} from '@/CONST';
import {isAuthenticationError} from '@/libs/actions/connections';
import {getAdminPoliciesConnectedToSageIntacct} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {getPolicy} from '@/libs/records/policies';
import {ROUTES} from '@/ROUTES';
import type {ConnectFlowProps} from './types';

/** A flow that only opens the first of the system's own set-up pages. */
const leadTo = (findRoute: (policyID: string) => string) =>
    // biome-ignore lint/correctness/noComponentHookFactories: made once for each system, when the module runs
    function ConnectFlow({policyID}: ConnectFlowProps) {
        // Runs again only for another policyID; to open the same page twice the component has to
        // be mounted anew.
        useEffect(() => Navigation.navigate(findRoute(policyID)), [policyID]);
        return null;
    };

export const ConnectToQuickbooksDesktopFlow = leadTo((policyID) => ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_SETUP_REQUIRED_DEVICE_MODAL.getRoute(policyID));

export const ConnectToSageIntacctFlow = leadTo((policyID) => {
    // Goes first: with refused credentials the user lands on the page to enter them, however many
    // other workspaces are connected.
    if (isAuthenticationError(getPolicy(policyID), CONST.POLICY.CONNECTIONS.NAME.SAGE_INTACCT)) {
        return ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_ENTER_CREDENTIALS.getRoute(policyID);
    }
    const {POLICY_ACCOUNTING_SAGE_INTACCT_EXISTING_CONNECTIONS, POLICY_ACCOUNTING_SAGE_INTACCT_PREREQUISITES} = ROUTES;
    // One connected workspace is enough for the page of existing connections; with 0 the
    // prerequisites come first.
    const hasChoice = getAdminPoliciesConnectedToSageIntacct().length > 0;
    return (hasChoice ? POLICY_ACCOUNTING_SAGE_INTACCT_EXISTING_CONNECTIONS : POLICY_ACCOUNTING_SAGE_INTACCT_PREREQUISITES).getRoute(policyID);
});
