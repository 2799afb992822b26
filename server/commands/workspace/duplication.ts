import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {getConnectedIntegration} from '@/libs/model/PolicyUtils/facts/connections';
import {copyWorkspaceParts, DUPLICATION_PARTS} from '@/libs/model/PolicyUtils/facts/duplication';
import type {Policy, PolicyEmployeeList} from '@/types';
import {startSync} from '../../outside/accountingSystem';
import {findAccountingSystem} from '../../outside/accountingSystems';
import {keepCoding} from '../../outside/importCoding';
import {findShare} from '../../records/banks/accountShares';
import {beginAnnounceRoom} from '../../records/chats/announceRoom';
import {noteOfBooks, readBooksNotes} from '../../records/workspaces/booksNotes';
import {noteCopiedBooks} from '../../records/workspaces/copiedBooks';
import {addMembers} from '../../records/workspaces/workspace';
import {type Call, command} from '../command';
import {file, html, id, listOf, oneOf, optional, text} from '../parameters';
import {welcome} from './members';
import {keepPicture} from './profile';
import {beginWorkspace} from './workspaces';

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS} = KORUNDKEYS.COLLECTION;

function bringMembers(call: Call, policy: Policy, employeeList: PolicyEmployeeList, welcomeNote: string | undefined): void {
    const {accounts, now, records} = call;
    const invited = Object.entries(employeeList).filter(([login]) => login !== policy.owner);
    const members = invited.map(([login, {role, submitsTo}]) => ({...accounts.ensure(login), role, submitsTo}));
    addMembers(records, policy, members, now);
    records.merge(memberKey(POLICY, policy.id), {employeeList});
    if (welcomeNote) {
        welcome(call, policy.id, members, welcomeNote);
    }
}

export const duplicationCommands = [
    command({
        name: WRITE_COMMANDS.DUPLICATE_WORKSPACE,
        isDecision: true,
        changesAccess: true,
        parameters: {
            policyID: id,
            targetPolicyID: id,
            policyName: text,
            parts: listOf(oneOf(...DUPLICATION_PARTS)),
            file: optional(file),
            welcomeNote: optional(html),
            adminsChatReportID: optional(id),
            adminsCreatedReportActionID: optional(id),
            expenseChatReportID: optional(id),
            expenseCreatedReportActionID: optional(id),
            announceChatReportID: optional(id),
            announceCreatedReportActionID: optional(id),
            customUnitID: optional(id),
            customUnitRateID: optional(id),
        },
        knownBy: 'targetPolicyID',
        run: (call, {policyID: sourceID, targetPolicyID: policyID, policyName: name, parts, file: picture, welcomeNote, ...ids}) => {
            const {accountID, now, records, store} = call;
            const source = records.policyToManage(sourceID);
            beginWorkspace(call, {...ids, ...keepPicture(call, picture), policyID, name, currency: source.outputCurrency});
            const fresh = records.policy(policyID);
            const bankAccountIDs = Object.keys(store.getOwn(accountID, KORUNDKEYS.BANK_ACCOUNT_LIST) ?? {});
            // What somebody else has shared serves only where they want it.
            const ownAccountIDs = bankAccountIDs.filter((bankAccountID) => !findShare(store, Number(bankAccountID), accountID));
            const {employeeList, customUnits, fieldList, ...copy} = copyWorkspaceParts(source, fresh, parts, ownAccountIDs);
            const isLeftOut = <Kept extends object>(before: Kept | undefined, after: Kept | undefined) =>
                Object.fromEntries(Object.keys(before ?? {}).flatMap((key) => (after && !(key in after) ? [[key, null]] : [])));
            records.merge(memberKey(POLICY, policyID), {
                ...copy,
                customUnits: {...isLeftOut(fresh.customUnits, customUnits), ...customUnits},
                ...(fieldList && {fieldList: {...isLeftOut(fresh.fieldList, fieldList), ...fieldList}}),
            });
            if (parts.includes('categories')) {
                const key = memberKey(POLICY_CATEGORIES, policyID);
                const categories = store.get(memberKey(POLICY_CATEGORIES, sourceID));
                records.merge(key, {...isLeftOut(store.get(key), categories), ...categories});
            }
            if (parts.includes('tags')) {
                records.merge(memberKey(POLICY_TAGS, policyID), store.get(memberKey(POLICY_TAGS, sourceID)) ?? {});
            }
            const connectionName = getConnectedIntegration(records.policy(policyID));
            const system = connectionName && findAccountingSystem(connectionName);
            if (system) {
                // The rates that came along may be the system's already.
                noteOfBooks(store, policyID, {connectedAt: now, ...(parts.includes('taxes') && {ownTaxes: readBooksNotes(store, sourceID)?.ownTaxes})});
                noteCopiedBooks(store, {policyID, connectionName, sourceID});
                startSync(call, records, policyID, system);
            } else {
                // No system brings it here, so it is the workspace's own.
                keepCoding(records, policyID);
            }
            if (employeeList) {
                bringMembers(call, records.policy(policyID), employeeList, welcomeNote);
                beginAnnounceRoom(records, records.policy(policyID), now, ids);
            }
        },
    }),
];
