import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {inAccounting} from '@/libs/actions/settings/accountingPlaces';
import {buildFieldUpdates, tellOfRefusal} from '@/libs/actions/settings/buildFieldUpdates';
import {inWorkspace} from '@/libs/actions/settings/workspacePlaces';
import {isTavrinPolicy} from '@/libs/model/PolicyUtils';
import {read, write} from '@/libs/network/API';
import {joinUpdateLists, takenBack} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {ConnectionName, Maybe, Policy, PolicyConnectionSyncProgress} from '@/types';

const {NAME, SYNC_STAGE_NAME} = CONST.POLICY.CONNECTIONS;
const {UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {
    LEDGERRA_CARD_CONTINUOUS_RECONCILIATION_CONNECTION: RECONCILIATION_CONNECTION,
    LEDGERRA_CARD_USE_CONTINUOUS_RECONCILIATION: USE_RECONCILIATION,
    POLICY,
    POLICY_CONNECTION_SYNC_PROGRESS,
} = KORUNDKEYS.COLLECTION;

/** How each system is asked for its lists, and what the app shows until the server tells the next stage. */
const SYNCS = {
    [NAME.QBO]: {readCommand: READ_COMMANDS.SYNC_POLICY_TO_QUICKBOOKS_ONLINE, stageInProgress: SYNC_STAGE_NAME.STARTING_IMPORT_QBO},
    [NAME.XERO]: {readCommand: READ_COMMANDS.SYNC_POLICY_TO_XERO, stageInProgress: SYNC_STAGE_NAME.STARTING_IMPORT_XERO},
    [NAME.NETSUITE]: {readCommand: READ_COMMANDS.SYNC_POLICY_TO_NETSUITE, stageInProgress: SYNC_STAGE_NAME.NETSUITE_SYNC_CONNECTION},
    [NAME.SAGE_INTACCT]: {readCommand: READ_COMMANDS.SYNC_POLICY_TO_SAGE_INTACCT, stageInProgress: SYNC_STAGE_NAME.SAGE_INTACCT_SYNC_CHECK_CONNECTION},
    [NAME.QBD]: {readCommand: READ_COMMANDS.SYNC_POLICY_TO_QUICKBOOKS_DESKTOP, stageInProgress: SYNC_STAGE_NAME.STARTING_IMPORT_QBD},
} as const;

/** Shows a sync from now on, until the server tells more. A refusal ends it, and the accounting page says so: whatever was open above has gone by then. */
export function buildSyncUpdates(policyID: string, connectionName: ConnectionName, stageInProgress: PolicyConnectionSyncProgress['stageInProgress']) {
    const key = memberKey(POLICY_CONNECTION_SYNC_PROGRESS, policyID);
    return joinUpdateLists(
        {
            optimisticData: [mergeUpdate(key, {stageInProgress, connectionName, timestamp: new Date().toISOString()})],
            failureData: [setUpdate(key, null)],
        },
        tellOfRefusal((connections) => inWorkspace(policyID)({}, {errorFields: {connections}})),
    );
}

/** Asks an accounting system for its lists. */
export function syncConnection(policy: Maybe<Policy>, connectionName: ConnectionName | undefined, forceDataRefresh = false): void {
    if (!policy || !connectionName) {
        return;
    }
    const {readCommand, stageInProgress} = SYNCS[connectionName];
    const parameters = {policyID: policy.id, idempotencyKey: policy.id, ...(connectionName === NAME.QBD && {forceDataRefresh})};
    read(readCommand, parameters, buildSyncUpdates(policy.id, connectionName, stageInProgress));
}

/** Connects a workspace in the way in which another one is connected already. */
export function copyExistingPolicyConnection(connectedPolicyID: string, targetPolicyID: string, connectionName: ConnectionName): void {
    const isShown = connectionName === NAME.NETSUITE || connectionName === NAME.SAGE_INTACCT;
    write(
        WRITE_COMMANDS.COPY_EXISTING_POLICY_CONNECTION,
        {policyID: connectedPolicyID, targetPolicyID, connectionName},
        buildSyncUpdates(targetPolicyID, connectionName, isShown ? SYNCS[connectionName].stageInProgress : null),
    );
}

/** On the lower plan report fields come with these two systems only. */
function buildReportFieldUpdates(policy: Policy, connectionName: ConnectionName) {
    if (!isTavrinPolicy(policy) || !(connectionName === NAME.QBO || connectionName === NAME.XERO)) {
        return undefined;
    }
    const key = memberKey(POLICY, policy.id);
    return takenBack(
        [mergeUpdate(key, {areReportFieldsEnabled: false, pendingFields: {areReportFieldsEnabled: UPDATE}})],
        [mergeUpdate(key, {pendingFields: {areReportFieldsEnabled: null}})],
    );
}

/** Disconnects a workspace. When the server refuses, the connection is there again, with the reason. */
export function removePolicyConnection(policy: Policy, connectionName: ConnectionName): void {
    const {id, workspaceAccountID = CONST.DEFAULT_NUMBER_ID} = policy;
    const key = memberKey(POLICY, id);
    const gone: KorundUpdate[] = [
        mergeUpdate(key, {connections: {[connectionName]: null}, errorFields: {connections: null}}),
        setUpdate(memberKey(POLICY_CONNECTION_SYNC_PROGRESS, id), null),
        setUpdate(memberKey(RECONCILIATION_CONNECTION, workspaceAccountID), null),
        setUpdate(memberKey(USE_RECONCILIATION, workspaceAccountID), null),
    ];
    const error = getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage');
    write(
        WRITE_COMMANDS.REMOVE_POLICY_CONNECTION,
        {policyID: id, connectionName},
        joinUpdateLists(takenBack(gone), buildReportFieldUpdates(policy, connectionName), {
            failureData: [mergeUpdate(key, {errorFields: {connections: error}})],
        }),
    );
}

/** Changes several settings with one command: they come, and are refused, together. What has no value is emptied. */
export function updateManyPolicyConnectionConfigs(policyID: string | undefined, connectionName: ConnectionName, configUpdate: Record<string, unknown>): void {
    if (!policyID) {
        return;
    }
    // Which settings a system has is known to its own pages.
    const place = inAccounting(policyID, connectionName);
    write(
        WRITE_COMMANDS.UPDATE_MANY_POLICY_CONNECTION_CONFIGS,
        {policyID, connectionName, configUpdate: JSON.stringify(configUpdate), idempotencyKey: Object.keys(configUpdate).join(',')},
        buildFieldUpdates(place, configUpdate, {replacesRecords: true}),
    );
}

/**
 * Notes on this device that an accounting system could not be reached.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function setConnectionError(policyID: string, connectionName: ConnectionName, errorMessage: string): void {
    const lastSync = {isSuccessful: false, isConnected: false, errorDate: new Date().toISOString(), errorMessage};
    Korund.merge(memberKey(POLICY, policyID), {connections: {[connectionName]: {lastSync}}});
}
