import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import type {ConnectionName, Maybe, Policy} from '@/types';

const getLastSync = (policy: Maybe<Policy>, name: ConnectionName) => policy?.connections?.[name]?.lastSync;

/** Whether the accounting system has not let the workspace in, or not yet. */
export function isConnectionUnverified(policy: Maybe<Policy>, name: ConnectionName): boolean {
    if (name === CONST.POLICY.CONNECTIONS.NAME.NETSUITE) {
        return policy?.connections?.netsuite?.verified === false;
    }
    const lastSync = getLastSync(policy, name);
    return isEmptyObject(lastSync) || lastSync?.isConnected === false;
}

/** Whether the last sync failed. One that is running may still mend it. */
export function hasSynchronizationErrorMessage(policy: Maybe<Policy>, name: ConnectionName, isSyncInProgress: boolean): boolean {
    const lastSync = getLastSync(policy, name);
    return !isSyncInProgress && lastSync?.isSuccessful === false && !!lastSync.errorDate;
}

/** Whether the last sync failed because the accounting system refused the stored credentials. */
export function isAuthenticationError(policy: Maybe<Policy>, name: ConnectionName): boolean {
    return getLastSync(policy, name)?.isAuthenticationError === true;
}
