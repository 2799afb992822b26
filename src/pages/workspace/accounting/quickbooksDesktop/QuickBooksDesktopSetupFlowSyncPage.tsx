import {useEffect, useEffectEvent} from 'react';
import {CONST} from '@/CONST';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {isConnectionInProgress} from '@/libs/actions/connections';
import {syncConnection} from '@/libs/actions/connections/connection';
import {Navigation} from '@/libs/Navigation';
import type {WorkspacePageProps} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {setUpPage} from './setUpPage';

/** The end of the set-up on the other computer: starts the first sync, and leads to the page that shows it. */
function FirstSync({policy}: WorkspacePageProps) {
    const [progress] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY_CONNECTION_SYNC_PROGRESS, policy.id));
    const start = useEffectEvent(() => {
        if (!isConnectionInProgress(progress, policy)) {
            syncConnection(policy, CONST.POLICY.CONNECTIONS.NAME.QBD, true);
        }
        // Nobody wants to come back to this page.
        Navigation.goBack(ROUTES.WORKSPACE_ACCOUNTING.getRoute(policy.id));
    });
    useEffect(() => start(), []);
    return null;
}

export const QuickBooksDesktopSetupFlowSyncPage = setUpPage(FirstSync);
