import {differenceInMilliseconds} from 'date-fns';
import {useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {isConnectionInProgress} from '@/libs/actions/connections';
import {getConnectedIntegration} from '@/libs/model/PolicyUtils';
import type {ConnectionName, Policy, PolicyConnectionSyncProgress} from '@/types';

const TIMEOUT_MS = CONST.POLICY.CONNECTIONS.SYNC_STAGE_TIMEOUT_MINUTES * 60_000;

type Sync = {
    /** The system that is syncing, or else the one that is connected. */
    connectedIntegration: ConnectionName | undefined;
    isSyncInProgress: boolean;
    progress: PolicyConnectionSyncProgress | undefined;
};

/** What the accounting system of a workspace is doing. A sync that the server has forgotten ends by itself. */
export function useSync(policy: Policy): Sync {
    const [progress] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY_CONNECTION_SYNC_PROGRESS, policy.id));
    const [, setLateStage] = useState('');
    const isSyncInProgress = isConnectionInProgress(progress, policy);
    const startedAt = progress?.timestamp;

    useEffect(() => {
        if (!isSyncInProgress || !startedAt) {
            return;
        }
        // Drawing again is enough: the clock has moved on by then.
        const timer = setTimeout(() => setLateStage(startedAt), TIMEOUT_MS - differenceInMilliseconds(new Date(), startedAt));
        return () => clearTimeout(timer);
    }, [isSyncInProgress, startedAt]);

    const connectedIntegration = (isSyncInProgress && progress?.connectionName) || getConnectedIntegration(policy);
    return {connectedIntegration, isSyncInProgress, progress};
}
