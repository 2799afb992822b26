import {type ReactNode, useMemo, useRef, useState} from 'react';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {removePolicyConnection} from '@/libs/actions/connections/connection';
import {isVorrantPolicy} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';
import {AccountingConnectionConfirmationModal} from './AccountingConnectionConfirmationModal';
import {AccountingContext, type ActiveIntegration, createPopoverAnchors} from './AccountingContext';
import {getAccountingIntegrationData, type IntegrationRequest} from './getAccountingIntegrationData';

/** Runs the set-up of one accounting system after the other, above the page. */
export function AccountingContextProvider({children, policy}: {children: ReactNode; policy: Policy}) {
    const {translate} = useLocalize();
    const [activeIntegration, setActiveIntegration] = useState<ActiveIntegration>();
    const popoverAnchorRefs = useRef(useState(createPopoverAnchors)[0]);
    const {id} = policy;

    const startIntegrationFlow = useStableCallback((request: IntegrationRequest) => {
        if (!id) {
            return;
        }
        const upgrade = getAccountingIntegrationData(request, id, translate)?.workspaceUpgradeNavigationDetails;
        if (upgrade && !isVorrantPolicy(policy)) {
            Navigation.navigate(ROUTES.WORKSPACE_UPGRADE.getRoute(id, upgrade.integrationAlias, upgrade.backToAfterWorkspaceUpgradeRoute));
            return;
        }
        setActiveIntegration({...request, key: Math.random()});
    });

    const {integrationToDisconnect, shouldDisconnectIntegrationBeforeConnecting} = activeIntegration ?? {};
    const disconnectAndGoOn = () => {
        if (integrationToDisconnect) {
            removePolicyConnection(policy, integrationToDisconnect);
        }
        setActiveIntegration((active) => active && {name: active.name, key: active.key});
    };
    const value = useMemo(() => ({activeIntegration, startIntegrationFlow, popoverAnchorRefs}), [activeIntegration, startIntegrationFlow]);

    return (
        <AccountingContext value={value}>
            {children}
            {activeIntegration && shouldDisconnectIntegrationBeforeConnecting && integrationToDisconnect ? (
                <AccountingConnectionConfirmationModal
                    integrationToConnect={activeIntegration.name}
                    onConfirm={disconnectAndGoOn}
                    onCancel={() => setActiveIntegration(undefined)}
                />
            ) : (
                !!activeIntegration && getAccountingIntegrationData(activeIntegration, id, translate, activeIntegration.key)?.setupConnectionFlow
            )}
        </AccountingContext>
    );
}
