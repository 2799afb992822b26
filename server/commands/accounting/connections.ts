import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {isTavrinPolicy} from '@/libs/model/PolicyUtils/facts/plans';
import {connectSystem, endReconciliation} from '../../outside/accountingSystem';
import {findAccountingSystem} from '../../outside/accountingSystems';
import {keepCoding} from '../../outside/importCoding';
import {changeWorkspace} from '../../records/workspaces/workspaceRules';
import {command} from '../command';
import {id, oneOf} from '../parameters';
import {Refusal} from '../Refusal';

const {COLLECTION} = KORUNDKEYS;
const {NAME} = CONST.POLICY.CONNECTIONS;

const connectionName = oneOf(...Object.values(NAME));

export const connectionCommands = [
    /** What has been imported stays in the workspace, whose expenses name it. */
    command({
        name: WRITE_COMMANDS.REMOVE_POLICY_CONNECTION,
        parameters: {policyID: id, connectionName},
        run: ({now, records, store}, sent) => {
            const policy = records.policyToManage(sent.policyID);
            const losesReportFields = isTavrinPolicy(policy) && (sent.connectionName === NAME.QBO || sent.connectionName === NAME.XERO);
            changeWorkspace(records, policy.id, {connections: {[sent.connectionName]: null}, ...(losesReportFields && {areReportFieldsEnabled: false})}, now);
            keepCoding(records, policy.id);
            endReconciliation(records, policy.id);
            const progressKey = memberKey(COLLECTION.POLICY_CONNECTION_SYNC_PROGRESS, policy.id);
            if (store.get(progressKey)) {
                records.remove(progressKey);
            }
        },
    }),

    command({
        name: WRITE_COMMANDS.COPY_EXISTING_POLICY_CONNECTION,
        parameters: {policyID: id, targetPolicyID: id, connectionName},
        run: (call, sent) => {
            const connection = call.records.policyToManage(sent.policyID).connections?.[sent.connectionName];
            const target = call.records.policyToManage(sent.targetPolicyID);
            // The system of a name takes the connection of that name.
            const system = findAccountingSystem(sent.connectionName);
            if (!connection || !system) {
                throw Refusal.notFound('connection', sent.connectionName);
            }
            connectSystem(call, call.records, target.id, system, connection);
        },
    }),
];
