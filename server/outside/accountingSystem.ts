import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundKey, type MergeInput, memberKey} from '@/korund/types';
import {getPreferredExporters, hasIntegrationAutoSync} from '@/libs/model/PolicyUtils/facts/connections';
import {replaceExporters} from '@/libs/model/PolicyUtils/facts/exporters';
import {isUserPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import type {ConnectionLastSync, ConnectionName, Connections, Policy, PolicyConnectionSyncProgress} from '@/types';
import {id} from '../commands/parameters';
import {Refusal} from '../commands/Refusal';
import {buildEvent} from '../records/builders';
import {getNextTime} from '../records/chats/chats';
import type {Records} from '../records/Records';
import {exportWhatIsDue, REFUSED_EXPORT} from '../records/reports/accountingExports';
import {noteOfBooks, readBooksNotes} from '../records/workspaces/booksNotes';
import {forgetCopiedBooks} from '../records/workspaces/copiedBooks';
import type {Services} from '../Services';
import {type AccountingCoding, importCoding} from './importCoding';
import {meets, type OutsideSystem, outsideEvent} from './system';

const {COLLECTION} = KORUNDKEYS;
const {JOB_DONE} = CONST.POLICY.CONNECTIONS.SYNC_STAGE_NAME;

const {INTEGRATION_SYNC_FAILED} = CONST.REPORT.ACTIONS.TYPE;

const STAGE_DURATION_MS = 700;
const DAY_MS = 24 * 60 * 60 * 1000;

type Stage = NonNullable<PolicyConnectionSyncProgress['stageInProgress']>;

/** What comes out of the system. */
export type AccountingImport<Name extends ConnectionName> = AccountingCoding & {
    /** The lists that its pages offer, where the connection has them. */
    connection: MergeInput<NonNullable<Connections[Name]>>;
};

/** A sync fails at the end, for wrong credentials, or in the stage that is ordered. One that hangs never tells its next stage. */
type Trouble = Stage | typeof REFUSED_EXPORT | 'failedSync' | 'hangingSync' | 'wrongPassword';

export type AccountingSystem<Name extends ConnectionName = ConnectionName> = OutsideSystem<Trouble> & {
    name: Name;
    /** What the app shows while it waits, in order. The last, that all is done, comes by itself. */
    stages: readonly Stage[];
    read: (connection: NonNullable<Connections[Name]>) => AccountingImport<Name>;
};

/** An accounting system that can be asked for its lists, can refuse them, and can be told by its owner to let nobody in any more. */
export function accountingSystem<Name extends ConnectionName>(
    system: Pick<AccountingSystem<Name>, 'name' | 'pages' | 'read' | 'stages'>,
): AccountingSystem<Name> {
    const whole: AccountingSystem<Name> = {
        ...system,
        resume: (services) => syncEachDay(services, whole),
        troubles: ['failedSync', 'hangingSync', 'wrongPassword', REFUSED_EXPORT, ...system.stages],
        events: {
            revoke: outsideEvent({policyID: id}, ({recordsOf, services}, {policyID}) => {
                const lastSync = {
                    isSuccessful: false,
                    isConnected: false,
                    isAuthenticationError: true,
                    errorDate: new Date(services.clock.now()).toISOString(),
                };
                recordsOf(0).merge(memberKey(COLLECTION.POLICY, policyID), {connections: {[system.name]: {lastSync}}});
                noteOfBooks(services.store, policyID, {isLockedOut: true});
            }),
        },
    };
    return whole;
}

/** At the end of each day, in UTC, workspaces that want it are synced. One sync brings all, so none is made up for. */
function syncEachDay<Name extends ConnectionName>(services: Services, system: AccountingSystem<Name>): void {
    const {clock, later, store} = services;
    clock.after(DAY_MS - (clock.now() % DAY_MS), () => {
        syncEachDay(services, system);
        for (const key of store.listKeys(COLLECTION.POLICY)) {
            const policy = store.getPolicy(key.slice(COLLECTION.POLICY.length));
            if (policy && hasIntegrationAutoSync(policy, system.name)) {
                later(0, (recordsOf) => startSync(services, recordsOf(policy.ownerAccountID ?? 0), policy.id, system));
            }
        }
    });
}

/** Settlements of cards are matched in the books of one system, and no longer once it has gone. */
export function endReconciliation(records: Records, policyID: string): void {
    const {workspaceAccountID = CONST.DEFAULT_NUMBER_ID} = records.policy(policyID);
    const forget = <Value>(key: KorundKey<Value>) => {
        if (records.store.get(key)) {
            records.remove(key);
        }
    };
    forget(memberKey(COLLECTION.LEDGERRA_CARD_CONTINUOUS_RECONCILIATION_CONNECTION, workspaceAccountID));
    forget(memberKey(COLLECTION.LEDGERRA_CARD_USE_CONTINUOUS_RECONCILIATION, workspaceAccountID));
}

/** Whoever is an admin here exports, also where a copied connection names somebody of another workspace. The workspace itself names them too. */
function nameExporter(records: Records, policyID: string): void {
    const key = memberKey(COLLECTION.POLICY, policyID);
    const policy = records.policy(policyID);
    const connections = replaceExporters(policy, (login) => !isUserPolicyAdmin(policy, login), records.store.accounts.get(records.accountID).login);
    if (connections) {
        records.merge(key, {connections});
    }
    const [exporter] = getPreferredExporters(records.policy(policyID));
    if (exporter && exporter !== policy.exporter) {
        records.merge(key, {exporter});
    }
}

/** The system that would have to go before a workspace can have this one. */
export function findOtherSystem(policy: Policy | undefined, name: ConnectionName): ConnectionName | undefined {
    return Object.values(CONST.POLICY.CONNECTIONS.NAME).find((other) => other !== name && policy?.connections?.[other]);
}

/** Connects a workspace. Its former system was disconnected before, by somebody who was asked: one that is there now has come from another admin. */
export function saveConnection<Name extends ConnectionName>(
    {clock, store}: Services,
    records: Records,
    policyID: string,
    system: AccountingSystem<Name>,
    connection: MergeInput<NonNullable<Connections[Name]>>,
): void {
    const policy = records.policy(policyID);
    const other = findOtherSystem(policy, system.name);
    if (other) {
        throw Refusal.notAllowed(`Workspace "${policyID}" is connected to "${other}".`, CONST.REFUSAL_REASON.OTHER_SYSTEM_CONNECTED);
    }
    records.merge(memberKey(COLLECTION.POLICY, policyID), {areConnectionsEnabled: true, connections: {[system.name]: connection}});
    noteOfBooks(store, policyID, {isLockedOut: false, ...(!policy.connections?.[system.name] && {connectedAt: clock.text()})});
    forgetCopiedBooks(store, policyID, system.name);
    nameExporter(records, policyID);
}

/** Does so, and asks for the lists at once. */
export function connectSystem<Name extends ConnectionName>(
    services: Services,
    records: Records,
    policyID: string,
    system: AccountingSystem<Name>,
    connection: MergeInput<NonNullable<Connections[Name]>>,
): void {
    saveConnection(services, records, policyID, system, connection);
    startSync(services, records, policyID, system);
}

/** Goes through the stages of a sync, one after the other, and tells the workspace's admins of each. */
export function startSync<Name extends ConnectionName>(services: Services, records: Records, policyID: string, system: AccountingSystem<Name>): void {
    const {accountID} = records;
    const isHanging = meets(services, system, 'hangingSync');
    const enter = (then: Records, index: number) => {
        const stage = system.stages[index];
        if (!then.store.getPolicy(policyID)?.connections?.[system.name]) {
            // It was disconnected meanwhile.
            return;
        }
        if (!stage) {
            finishSync(services, then, policyID, system);
            return;
        }
        tellStage(services, then, policyID, system.name, stage);
        if (!isHanging) {
            const next = meets(services, system, stage) ? undefined : index + 1;
            services.later(STAGE_DURATION_MS, (recordsOf) =>
                next === undefined ? finishSync(services, recordsOf(accountID), policyID, system, stage) : enter(recordsOf(accountID), next),
            );
        }
    };
    enter(records, 0);
}

function tellStage({clock}: Services, records: Records, policyID: string, connectionName: ConnectionName, stageInProgress: Stage): void {
    const timestamp = new Date(clock.now()).toISOString();
    records.merge(memberKey(COLLECTION.POLICY_CONNECTION_SYNC_PROGRESS, policyID), {stageInProgress, connectionName, timestamp});
}

/** The admins' room hears of it, for nobody may be looking at the accounting page. */
function tellFailure({clock}: Services, records: Records, policyID: string, name: ConnectionName, errorMessage: string): void {
    const {chatReportIDAdmins, ownerAccountID = 0} = records.store.getPolicy(policyID) ?? {};
    if (chatReportIDAdmins) {
        const label = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY[name];
        const created = getNextTime(records, String(chatReportIDAdmins), clock.text());
        const action = buildEvent(created, ownerAccountID, INTEGRATION_SYNC_FAILED, `could not sync with ${label}`, {label, errorMessage});
        records.addAction(String(chatReportIDAdmins), action);
    }
}

function describeSync(services: Services, policyID: string, system: AccountingSystem, failedStage: Stage | undefined): MergeInput<ConnectionLastSync> {
    const now = new Date(services.clock.now()).toISOString();
    const isAuthenticationError = meets(services, system, 'wrongPassword') || !!readBooksNotes(services.store, policyID)?.isLockedOut;
    if (!isAuthenticationError && !failedStage && !meets(services, system, 'failedSync')) {
        return {isSuccessful: true, isConnected: true, isAuthenticationError, successfulDate: now, errorDate: null, errorMessage: null};
    }
    const friendlyName = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY[system.name];
    const errorMessage = `${friendlyName} did not hand over ${failedStage ? `its lists at "${failedStage}"` : 'its lists'}.`;
    return {isSuccessful: false, isConnected: !isAuthenticationError, isAuthenticationError, errorDate: now, errorMessage};
}

function finishSync<Name extends ConnectionName>(
    services: Services,
    records: Records,
    policyID: string,
    system: AccountingSystem<Name>,
    failedStage?: Stage,
): void {
    const connection = records.store.getPolicy(policyID)?.connections?.[system.name];
    if (!connection) {
        return;
    }
    // Its lists have a type of their own, which only this function's caller knows.
    const lastSync = describeSync(services, policyID, system as unknown as AccountingSystem, failedStage);
    const found = lastSync.isSuccessful ? system.read(connection) : undefined;
    // Who reads that all is done looks for the lists at once, so they come first.
    records.merge(memberKey(COLLECTION.POLICY, policyID), {connections: {[system.name]: {...found?.connection, lastSync}}});
    if (found) {
        importCoding(records, policyID, found, services.clock.text());
        exportWhatIsDue(services, policyID);
    } else {
        tellFailure(services, records, policyID, system.name, lastSync.errorMessage ?? '');
    }
    if (system.name === CONST.POLICY.CONNECTIONS.NAME.QBO && !found && !('data' in connection)) {
        // The app takes its sign-in without lists for a first sync that is still running.
        records.remove(memberKey(COLLECTION.POLICY_CONNECTION_SYNC_PROGRESS, policyID));
        return;
    }
    tellStage(services, records, policyID, system.name, JOB_DONE);
}
