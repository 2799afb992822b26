import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {connectSystem} from '../../outside/accountingSystem';
import {findAccountingSystem} from '../../outside/accountingSystems';
import {noteCopiedBooks} from '../../records/workspaces/copiedBooks';
import {command} from '../command';
import {id, oneOf} from '../parameters';
import {Refusal} from '../Refusal';
import {disconnect} from './disconnect';

const {NAME} = CONST.POLICY.CONNECTIONS;

const connectionName = oneOf(...Object.values(NAME));

export const connectionCommands = [
    command({
        name: WRITE_COMMANDS.REMOVE_POLICY_CONNECTION,
        parameters: {policyID: id, connectionName},
        run: ({now, records}, sent) => disconnect(records, records.policyToManage(sent.policyID), sent.connectionName, now),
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
            noteCopiedBooks(call.store, {policyID: target.id, connectionName: sent.connectionName, sourceID: sent.policyID});
        },
    }),
];
