import {useEffect} from 'react';
import {CONST} from '@/CONST';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useDefaultFundID} from '@/hooks/cards/useDefaultFundID';
import {useWorkspaceAccountID} from '@/hooks/cards/useWorkspaceAccountID';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {openPolicyLedgerraCardsPage} from '@/libs/actions/Policy/features';
import {isFundInUse} from '@/libs/model/CardUtils';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {WorkspaceLedgerraCardListPage} from './list/WorkspaceLedgerraCardListPage';
import {WorkspaceLedgerraCardPageEmptyState} from './list/WorkspaceLedgerraCardPageEmptyState';

/** The app's own cards of a workspace, or what has to be done before there can be any. */
function LedgerraCards({policy}: WorkspacePageProps) {
    const workspaceAccountID = useWorkspaceAccountID(policy.id);
    const fundID = useDefaultFundID(policy.id);
    const isInUse = useComputed(() => isFundInUse(fundID), [fundID]);
    const [settings, {status}] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS, workspaceAccountID));
    useEffect(() => openPolicyLedgerraCardsPage(policy.id, workspaceAccountID), [policy.id, workspaceAccountID]);
    const {isOffline} = useNetwork({onReconnect: () => openPolicyLedgerraCardsPage(policy.id, workspaceAccountID)});

    const isLoading = !isOffline && (settings?.isLoading ?? true);
    if (isInUse) {
        return <WorkspaceLedgerraCardListPage key={fundID} policy={policy} fundID={fundID} isLoading={isLoading} />;
    }
    return status !== 'loaded' || isLoading ? <FullScreenLoadingIndicator /> : <WorkspaceLedgerraCardPageEmptyState policy={policy} />;
}

export const WorkspaceLedgerraCardPage = withWorkspace(LedgerraCards, {feature: CONST.POLICY.MORE_FEATURES.ARE_LEDGERRA_CARDS_ENABLED});
