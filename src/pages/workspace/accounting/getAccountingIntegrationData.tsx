import type {ReactElement} from 'react';
import type {Translate} from '@/languages';
import {ROUTES} from '@/ROUTES';
import type {LazyLedgerraIconName} from '@/styles';
import type {ConnectionName} from '@/types';
import {findSystem} from './systems';

/** The order to connect a system. Another one may have to go first. */
export type IntegrationRequest = {
    name: ConnectionName;
    integrationToDisconnect?: ConnectionName;
    shouldDisconnectIntegrationBeforeConnecting?: boolean;
};

export type AccountingIntegrationData = {
    title: string;
    icon: LazyLedgerraIconName;
    setupConnectionFlow: ReactElement;
    /** For a system that needs the upper plan: what the offer is about, and the way on from there. */
    workspaceUpgradeNavigationDetails?: {integrationAlias: string; backToAfterWorkspaceUpgradeRoute: string};
};

/** @param key mounts the flow anew, as each flow acts once */
export function getAccountingIntegrationData(
    {name, integrationToDisconnect, shouldDisconnectIntegrationBeforeConnecting}: IntegrationRequest,
    policyID: string,
    translate: Translate,
    key?: number,
): AccountingIntegrationData | undefined {
    const system = findSystem(name);
    if (!system) {
        return undefined;
    }
    const {icon, upgrade, ConnectFlow} = system;
    return {
        title: translate('workspace.accounting.connectionName', {connectionName: name}),
        icon,
        setupConnectionFlow: <ConnectFlow key={key} policyID={policyID} />,
        workspaceUpgradeNavigationDetails: upgrade && {
            integrationAlias: upgrade.alias,
            backToAfterWorkspaceUpgradeRoute: ROUTES.POLICY_ACCOUNTING.getRoute(
                policyID,
                name,
                integrationToDisconnect,
                shouldDisconnectIntegrationBeforeConnecting,
            ),
        },
    };
}
