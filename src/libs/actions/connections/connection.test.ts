/*
 * Runs removal, copying and syncing of an accounting connection against the test server, and
 * checks what the store holds once the server has refused. The later tables need no server: they
 * hand made-up progress and lastSync records to the predicates that decide what a page shows. The
 * cases share one workspace and spread it into copies rather than changing it.
 */
import '../../../../tests/network/serverAddress';
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Policy} from '@/types';
import {aWorkspace, WORKSPACE_ID as ID} from '../../../../tests/builders/workspaces';
import {testWriters} from '../../../../tests/network/refusals/testWriters';
import {server} from '../../../../tests/network/testApp';
import {waitUntil} from '../../../../tests/network/waitUntil';
import {hasSynchronizationErrorMessage, isConnectionInProgress, isConnectionUnverified} from '.';
import {copyExistingPolicyConnection, removePolicyConnection, syncConnection} from './connection';

const {POLICY, POLICY_CONNECTION_SYNC_PROGRESS} = KORUNDKEYS.COLLECTION;
const {SYNC_STAGE_NAME, SYNC_STAGE_TIMEOUT_MINUTES} = CONST.POLICY.CONNECTIONS;
/**
 * The workspace that is copied from. It gets no record in the store, because the copy's updates go
 * to the target's keys only.
 */
const OTHER_ID = 'B1B2C3D4E5F60718';
/**
 * QuickBooks Online has data and no credentials here, so a case counts as an unfinished sign-in
 * only when it replaces connections.
 */
const workspace = aWorkspace({
    type: CONST.POLICY.TYPE.TEAM,
    areReportFieldsEnabled: true,
    connections: {quickbooksOnline: {config: {syncTax: true}, data: {bankAccounts: []}}},
});

testWriters(
    () => Korund.set(memberKey(POLICY, ID), workspace),
    [
        // The connection comes back, and so do the report fields that went with it.
        [WRITE_COMMANDS.REMOVE_POLICY_CONNECTION, () => removePolicyConnection(workspace, 'quickbooksOnline'), 'policy_#.errorFields.connections'],
        [WRITE_COMMANDS.COPY_EXISTING_POLICY_CONNECTION, () => copyExistingPolicyConnection(OTHER_ID, ID, 'netsuite'), 'policy_#.errorFields.connections'],
    ],
);

// Only QuickBooks Desktop is sent forceDataRefresh. Its default false arrives as the text 'false',
// and for Xero the key is absent.
test.each([
    ['quickbooksDesktop', READ_COMMANDS.SYNC_POLICY_TO_QUICKBOOKS_DESKTOP, 'false'],
    ['xero', READ_COMMANDS.SYNC_POLICY_TO_XERO, undefined],
] as const)('a sync of %s shows its first stage, and says so when it is refused', async (name, command, forceDataRefresh) => {
    const progressKey = memberKey(POLICY_CONNECTION_SYNC_PROGRESS, ID);
    // The answer has to be set before the sync starts, or the request could meet another one.
    server.answer(() => ({jsonCode: 403}));
    syncConnection(workspace, name);
    // Nothing is awaited before this, so it sees the optimistic update and not the server's
    // answer.
    expect(Korund.get(progressKey)?.connectionName).toBe(name);
    // The failure update sets the progress to null, which reads back as undefined.
    await waitUntil('the refusal has come', () => Korund.get(progressKey) === undefined);
    expect(Object.keys(Korund.get(memberKey(POLICY, ID))?.errorFields?.connections ?? {})).toHaveLength(1);
    expect(server.received(command)[0]?.parameters).toMatchObject({policyID: ID, idempotencyKey: ID});
    expect(server.received(command)[0]?.parameters.forceDataRefresh).toBe(forceDataRefresh);
});

/**
 * Runs while the tables are built, so a time is slightly older once its case runs. The timeout
 * case therefore has reached the limit.
 */
const ago = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();

test.each([
    ['a stage', {stageInProgress: SYNC_STAGE_NAME.IMPORT_TAGS, timestamp: ago(1)}, {}, true],
    ['a stage that the server has forgotten', {stageInProgress: SYNC_STAGE_NAME.IMPORT_TAGS, timestamp: ago(SYNC_STAGE_TIMEOUT_MINUTES)}, {}, false],
    ['the end, before the connection has come', {stageInProgress: SYNC_STAGE_NAME.JOB_DONE, timestamp: ago(1)}, {connections: {}}, true],
    ['the end', {stageInProgress: SYNC_STAGE_NAME.JOB_DONE, timestamp: ago(1)}, {}, false],
    ['a stage without a time', {stageInProgress: SYNC_STAGE_NAME.IMPORT_TAGS, timestamp: ''}, {}, false],
    ['a sign-in without lists', {stageInProgress: null, timestamp: ''}, {connections: {quickbooksOnline: {config: {credentials: {}}}}}, true],
] as const)('%s: running is %s', (_name, progress, fields, isRunning) => {
    // The spread replaces connections as a whole: {connections: {}} leaves none.
    const policy: Policy = {...workspace, ...fields};
    expect(isConnectionInProgress({connectionName: 'quickbooksOnline', ...progress}, policy)).toBe(isRunning);
});

test('what the last sync says of a connection', () => {
    const withSync = (lastSync?: object): Policy => ({...workspace, connections: {quickbooksOnline: {config: {}, lastSync}}});
    const unverified = [undefined, {isConnected: false}, {isSuccessful: true}].map((sync) => isConnectionUnverified(withSync(sync), 'quickbooksOnline'));
    // In order: no sync yet, not connected, successful, and a system that the workspace doesn't
    // have.
    expect([...unverified, isConnectionUnverified(workspace, 'netsuite')]).toEqual([true, true, false, false]);
    const failed = withSync({isSuccessful: false, errorDate: ago(1)});
    expect([false, true].map((isSyncing) => hasSynchronizationErrorMessage(failed, 'quickbooksOnline', isSyncing))).toEqual([true, false]);
    // An errorDate alone is no failure; isSuccessful has to be false as well.
    expect(hasSynchronizationErrorMessage(withSync({errorDate: ago(1)}), 'quickbooksOnline', false)).toBe(false);
});
