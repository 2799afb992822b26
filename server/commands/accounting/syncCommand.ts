/*
 * Builds the command that starts a sync with one accounting system, given the command's name and
 * the system.
 */
import type {READ_COMMANDS} from '@/COMMANDS';
import type {ConnectionName} from '@/types';
import {type AccountingSystem, startSync} from '../../outside/accountingSystem';
import {command} from '../command';
import {id} from '../parameters';
import {Refusal} from '../Refusal';

type SyncCommand = (typeof READ_COMMANDS)[`SYNC_POLICY_TO_${string}` & keyof typeof READ_COMMANDS];

/** Asks an accounting system for its lists. The answer comes at once, the lists later. */
export function syncCommand<Name extends ConnectionName>(name: SyncCommand, system: AccountingSystem<Name>) {
    return command({
        name,
        parameters: {policyID: id},
        run: (call, {policyID}) => {
            // A workspace that lacks this very connection is refused before a sync starts, even if
            // it is connected to another system.
            if (!call.records.policyToManage(policyID).connections?.[system.name]) {
                throw Refusal.notFound('connection', system.name);
            }
            startSync(call, call.records, policyID, system);
        },
    });
}
