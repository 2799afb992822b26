/*
 * Decides from the last reported stage and its age whether a sync still runs, and otherwise looks
 * for an unfinished QuickBooks Online sign-in.
 */
import {differenceInMinutes} from 'date-fns/differenceInMinutes';
import {isValid} from 'date-fns/isValid';
import {parseISO} from 'date-fns/parseISO';
import {CONST} from '@/CONST';
import type {Policy, PolicyConnectionSyncProgress} from '@/types';

/** Whether a workspace's accounting data are being read or written now. */
export function isConnectionInProgress(progress: PolicyConnectionSyncProgress | null | undefined, policy: Policy | null | undefined): boolean {
    if (!progress || !policy) {
        return false;
    }
    const {stageInProgress, connectionName, timestamp} = progress;
    const isDone = stageInProgress === CONST.POLICY.CONNECTIONS.SYNC_STAGE_NAME.JOB_DONE;
    // JOB_DONE still counts as running until the connection itself is in the policy.
    const isStageRunning = !!stageInProgress && (!isDone || !policy.connections?.[connectionName]);
    const startedAt = parseISO(timestamp);
    // An empty timestamp parses to an invalid date and fails here. Whole minutes are compared, so
    // a stage exactly as old as the timeout has ended.
    if (isStageRunning && isValid(startedAt) && differenceInMinutes(new Date(), startedAt) < CONST.POLICY.CONNECTIONS.SYNC_STAGE_TIMEOUT_MINUTES) {
        return true;
    }
    // Reached without a running stage too: credentials without data mean that the first lists are
    // yet to come.
    const {quickbooksOnline} = policy.connections ?? {};
    return !!quickbooksOnline && !quickbooksOnline.data && !!quickbooksOnline.config.credentials;
}
