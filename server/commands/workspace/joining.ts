/*
 * Lets people into a workspace of their colleagues, or has them ask its admins. A request becomes
 * an entry in the admins' room plus a waiting entry among the person's own records, and endWaiting
 * takes the latter away again. JOIN_ACCESSIBLE_POLICY skips the asking where letsIn agrees; the
 * other two commands lead to askAdmins.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Policy} from '@/types';
import {buildEvent} from '../../records/builders';
import {getDomain, isOfColleagues} from '../../records/people/colleagues';
import {idAfter, type RecordStore} from '../../records/RecordStore';
import {findExpenseChat} from '../../records/reports/reportPlaces';
import {addMembers} from '../../records/workspaces/workspace';
import {type Call, command} from '../command';
import {id, login} from '../parameters';
import {Refusal} from '../Refusal';

const {ACTIONS} = CONST.REPORT;

/** Tells somebody's devices that they wait for a workspace, of which they know no more than its name. */
function beginWaiting({accountID, records}: Call, {id: policyID, name, avatarURL, owner, ownerAccountID = 0, type}: Policy): void {
    const details = {[policyID]: {name, avatar: avatarURL ?? '', ownerAccountID, ownerEmail: owner, type}};
    records.setOwn(
        memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID),
        // A workspace of which somebody knows only this is still one on their devices.
        {id: policyID, isJoinRequestPending: true, policyDetailsForNonMembers: {details}} as Policy,
        accountID,
    );
}

/** The person is let in, or not. */
export function endWaiting({records, store}: Call, policyID: string, accountID: number): void {
    // The same key under which beginWaiting stored its entry. Without an entry nothing is written,
    // so this may be called for people who have never asked.
    const key = memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID);
    if (store.getOwn(accountID, key)) {
        records.setOwn(key, null, accountID);
    }
}

/** The admins decide, in their room. */
function askAdmins(call: Call, policy: Policy): void {
    const {account, accountID, now, records, store} = call;
    // Without a room for the admins there is nobody to ask, and a member has no need to. Both
    // cases end quietly, with no request and no waiting entry.
    if (!policy.chatReportIDAdmins || store.getPolicyRole(policy.id, accountID)) {
        return;
    }
    // An empty choice marks a request that is still open. Answered ones don't count, so somebody
    // who was declined can ask again, while asking twice in a row leaves one entry in the room.
    const isAsked = store.actions
        .listNamed(policy.chatReportIDAdmins, ACTIONS.TYPE.ACTIONABLE_JOIN_REQUEST)
        .some(
            ({actorAccountID, originalMessage}) =>
                actorAccountID === accountID && typeof originalMessage === 'object' && 'choice' in originalMessage && !originalMessage.choice,
        );
    if (!isAsked) {
        const details = {policyID: policy.id, accountID, email: account.login, choice: ''};
        const request = buildEvent(now, accountID, ACTIONS.TYPE.ACTIONABLE_JOIN_REQUEST, 'asked to join this workspace', details);
        records.addAction(policy.chatReportIDAdmins, request, {shouldNotify: true});
    }
    // Runs for a repeated request too, which brings back a waiting entry that has gone missing.
    beginWaiting(call, policy);
}

function findColleagues(call: Call, policyID: string): Policy {
    const policy = call.store.getPolicy(policyID);
    // A workspace that doesn't exist and one of strangers get the same refusal, so the answer
    // doesn't give away which of the two it was.
    if (!policy || !isOfColleagues(call, call.account, policy)) {
        throw Refusal.notFound('workspace', policyID);
    }
    return policy;
}

/**
 * A company that has shown its domain to be its own lets people with an address there in by itself. Whoever has been a member before asks like
 * everybody else: somebody may have removed them.
 */
export function letsIn(store: RecordStore, {id: policyID, owner}: Policy, accountID: number): boolean {
    // The expense chat outlasts the membership and thus serves as the sign of a former member.
    if (findExpenseChat(store, policyID, accountID)) {
        return false;
    }
    // Compares the owner's domain with the confirmed ones and doesn't look at the person's
    // address. Callers have to make sure beforehand that the person is a colleague, as
    // findColleagues does.
    return store.listKeys(KORUNDKEYS.COLLECTION.DOMAIN).some((key) => {
        const domain = store.get(memberKey(KORUNDKEYS.COLLECTION.DOMAIN, idAfter(key, KORUNDKEYS.COLLECTION.DOMAIN) ?? ''));
        return !!domain?.validated && getDomain(domain.email) === getDomain(owner);
    });
}

export const joiningCommands = [
    command({
        name: WRITE_COMMANDS.JOIN_POLICY_VIA_INVITE_LINK,
        parameters: {policyID: id, inviterEmail: login},
        run: (call, {policyID, inviterEmail}) => {
            const policy = call.store.getPolicy(policyID);
            const inviter = call.accounts.findByLogin(inviterEmail);
            // The link counts only if the person named in it holds a role in the workspace. An
            // unknown inviter, an unknown workspace and one without a room for admins are refused
            // alike.
            if (!policy?.chatReportIDAdmins || !inviter || !call.store.getPolicyRole(policyID, inviter.accountID)) {
                throw Refusal.notFound('workspace', policyID);
            }
            askAdmins(call, policy);
        },
    }),

    command({
        name: WRITE_COMMANDS.ASK_TO_JOIN_POLICY,
        parameters: {policyID: id},
        run: (call, {policyID}) => askAdmins(call, findColleagues(call, policyID)),
    }),

    command({
        name: WRITE_COMMANDS.JOIN_ACCESSIBLE_POLICY,
        changesAccess: true,
        parameters: {policyID: id},
        run: (call, {policyID}) => {
            const {account, now, recordsOf, store} = call;
            const policy = findColleagues(call, policyID);
            // Joining twice is no error: a member gets a plain success, and nothing changes.
            if (store.getPolicyRole(policyID, account.accountID)) {
                return;
            }
            if (!letsIn(store, policy, account.accountID)) {
                throw Refusal.notAllowed(`Workspace "${policyID}" doesn't let you in by itself. Ask to join it.`);
            }
            // The waiting entry lies under the workspace's own key, so it is cleared before the
            // membership is written.
            endWaiting(call, policyID, account.accountID);
            // The records used are those of the owner, since the person joining has no role in the
            // workspace yet.
            addMembers(recordsOf(policy.ownerAccountID ?? 0), policy, [account], now);
        },
    }),
];
