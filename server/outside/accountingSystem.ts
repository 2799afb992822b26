import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type MergeInput, memberKey} from '@/korund/types';
import type {ConnectionLastSync, ConnectionName, Connections, PolicyConnectionSyncProgress} from '@/types';
import {id} from '../commands/parameters';
import type {Records} from '../records/Records';
import {changeCategories} from '../records/workspaceRules';
import type {Services} from '../Services';
import {meets, type OutsideSystem, outsideEvent} from './system';

const {COLLECTION} = KORUNDKEYS;
const {JOB_DONE} = CONST.POLICY.CONNECTIONS.SYNC_STAGE_NAME;

const STAGE_DURATION_MS = 700;

type Stage = NonNullable<PolicyConnectionSyncProgress['stageInProgress']>;

/** What comes out of the system. */
export type AccountingImport<Name extends ConnectionName> = {
    /** The lists that its pages offer, where the connection has them. */
    connection: MergeInput<NonNullable<Connections[Name]>>;
    /** Its chart of accounts. New ones are switched on if the workspace wants that. */
    categories?: {names: readonly string[]; areEnabled: boolean};
};

export type AccountingSystem<Name extends ConnectionName = ConnectionName> = OutsideSystem<'failedSync' | 'wrongPassword'> & {
    name: Name;
    /** What the app shows while it waits, in order. The last, that all is done, comes by itself. */
    stages: readonly Stage[];
    read: (connection: NonNullable<Connections[Name]>) => AccountingImport<Name>;
};

/** An accounting system that can be asked for its lists, can refuse them, and can be told by its owner to let nobody in any more. */
export function accountingSystem<Name extends ConnectionName>(
    system: Pick<AccountingSystem<Name>, 'name' | 'pages' | 'read' | 'stages'>,
): AccountingSystem<Name> {
    return {
        ...system,
        troubles: ['failedSync', 'wrongPassword'],
        events: {
            revoke: outsideEvent({policyID: id}, ({recordsOf, services}, {policyID}) => {
                const lastSync = {
                    isSuccessful: false,
                    isConnected: false,
                    isAuthenticationError: true,
                    errorDate: new Date(services.clock.now()).toISOString(),
                };
                recordsOf(0).merge(memberKey(COLLECTION.POLICY, policyID), {connections: {[system.name]: {lastSync}}});
            }),
        },
    };
}

/** Goes through the stages of a sync, one after the other, and tells the workspace's admins of each. */
export function startSync<Name extends ConnectionName>(services: Services, records: Records, policyID: string, system: AccountingSystem<Name>): void {
    const {accountID} = records;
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
        services.later(STAGE_DURATION_MS, (recordsOf) => enter(recordsOf(accountID), index + 1));
    };
    enter(records, 0);
}

function tellStage({clock}: Services, records: Records, policyID: string, connectionName: ConnectionName, stageInProgress: Stage): void {
    const timestamp = new Date(clock.now()).toISOString();
    records.merge(memberKey(COLLECTION.POLICY_CONNECTION_SYNC_PROGRESS, policyID), {stageInProgress, connectionName, timestamp});
}

function finishSync<Name extends ConnectionName>(services: Services, records: Records, policyID: string, system: AccountingSystem<Name>): void {
    const isAuthenticationError = meets(services, system, 'wrongPassword');
    const isSuccessful = !isAuthenticationError && !meets(services, system, 'failedSync');
    const now = new Date(services.clock.now()).toISOString();
    const friendlyName = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY[system.name];
    const lastSync: MergeInput<ConnectionLastSync> = isSuccessful
        ? {isSuccessful, isConnected: true, isAuthenticationError, successfulDate: now, errorDate: null, errorMessage: null}
        : {
              isSuccessful,
              isConnected: !isAuthenticationError,
              isAuthenticationError,
              errorDate: now,
              errorMessage: `${friendlyName} did not hand over its lists.`,
          };
    const connection = records.store.getPolicy(policyID)?.connections?.[system.name];
    const found = isSuccessful && connection ? system.read(connection) : undefined;
    // Who reads that all is done looks for the lists at once, so they come first.
    records.merge(memberKey(COLLECTION.POLICY, policyID), {connections: {[system.name]: {...found?.connection, lastSync}}});
    if (found?.categories) {
        const {names, areEnabled} = found.categories;
        const known = records.store.get(memberKey(COLLECTION.POLICY_CATEGORIES, policyID)) ?? {};
        const added = names.filter((name) => !Object.hasOwn(known, name)).map((name) => [name, {name, enabled: areEnabled}]);
        changeCategories(records, policyID, Object.fromEntries(added), services.clock.text());
    }
    tellStage(services, records, policyID, system.name, JOB_DONE);
}
