import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund/types';
import type {Policy} from '@/types';
import {normalizeLogin} from '../../accounts/logins';
import {buildEvent} from '../../records/builders';
import {describePeople} from '../../records/views';
import {addMembers, updateAdminPlaces} from '../../records/workspace';
import {takeAwayPlaces} from '../../records/workspacePlaces';
import {type Call, command} from '../command';
import {id, listOf, login, mapOf, number, oneOf, optional, record, textList} from '../parameters';
import {Refusal} from '../Refusal';

const {ACTIONS, ACTIONABLE_MENTION_JOIN_WORKSPACE_RESOLUTION: RESOLUTION} = CONST.REPORT;

const role = oneOf(...Object.values(CONST.POLICY.ROLE));

type JoinRequest = {accountID: number; adminsRoomMessageReportActionID: string};

/** By workspace. */
const requests = mapOf(record({requests: listOf(record({accountID: number, adminsRoomMessageReportActionID: id}))}));

function answerRequests(call: Call, sent: ReturnType<typeof requests.read>, choice: string): void {
    for (const [policyID, group] of sent) {
        const policy = call.records.policyToManage(policyID);
        for (const request of group.requests) {
            answerRequest(call, policy, request, choice);
        }
    }
}

function answerRequest(call: Call, policy: Policy, sent: JoinRequest, choice: string): void {
    const saved = call.records.action(sent.adminsRoomMessageReportActionID);
    const {originalMessage, actionName} = saved.action;
    const isOpen =
        actionName === ACTIONS.TYPE.ACTIONABLE_JOIN_REQUEST &&
        typeof originalMessage === 'object' &&
        'choice' in originalMessage &&
        !originalMessage.choice &&
        originalMessage.policyID === policy.id &&
        originalMessage.accountID === sent.accountID;
    if (!isOpen) {
        throw new Refusal(`Message "${sent.adminsRoomMessageReportActionID}" is no open request of account ${sent.accountID}.`);
    }
    call.records.mergeAction(saved, {originalMessage: {choice}});
    if (choice === RESOLUTION.ACCEPT && !call.store.getPolicyRole(policy.id, sent.accountID)) {
        addMembers(call.records, policy, [call.accounts.get(sent.accountID)], call.now);
    }
}

export const memberCommands = [
    /** The admins decide, in their room. */
    command({
        name: WRITE_COMMANDS.JOIN_POLICY_VIA_INVITE_LINK,
        parameters: {policyID: id, inviterEmail: login},
        run: (call, {policyID, inviterEmail}) => {
            const policy = call.store.getPolicy(policyID);
            const inviter = call.accounts.findByLogin(inviterEmail);
            if (!policy?.chatReportIDAdmins || !inviter || !call.store.getPolicyRole(policyID, inviter.accountID)) {
                throw Refusal.notFound('workspace', policyID);
            }
            const {accountID, account} = call;
            const isAsked = call.store.actions
                .listNamed(policy.chatReportIDAdmins, ACTIONS.TYPE.ACTIONABLE_JOIN_REQUEST)
                .some(
                    ({actorAccountID, originalMessage}) =>
                        actorAccountID === accountID && typeof originalMessage === 'object' && 'choice' in originalMessage && !originalMessage.choice,
                );
            if (!isAsked && !call.store.getPolicyRole(policyID, accountID)) {
                const details = {policyID, accountID, email: account.login, choice: ''};
                const request = buildEvent(call.now, accountID, ACTIONS.TYPE.ACTIONABLE_JOIN_REQUEST, 'asked to join this workspace', details);
                call.records.addAction(policy.chatReportIDAdmins, request, {shouldNotify: true});
            }
        },
    }),

    command({
        name: WRITE_COMMANDS.ACCEPT_JOIN_REQUEST,
        parameters: {requests},
        run: (call, sent) => answerRequests(call, sent.requests, RESOLUTION.ACCEPT),
    }),

    command({
        name: WRITE_COMMANDS.DECLINE_JOIN_REQUEST,
        parameters: {requests},
        run: (call, sent) => answerRequests(call, sent.requests, RESOLUTION.DECLINE),
    }),

    command({
        name: WRITE_COMMANDS.ADD_MEMBERS_TO_WORKSPACE,
        parameters: {
            policyID: id,
            employees: listOf(record({email: login, role: optional(role)})),
            reportCreationData: optional(mapOf(record({reportID: optional(id), reportActionID: optional(id)}))),
        },
        run: (call, {policyID, employees, reportCreationData = []}) => {
            const policy = call.records.policyToManage(policyID);
            const invited = employees.filter(({email}) => !policy.employeeList?.[email]);
            const members = invited.map((employee) => {
                const [, chat] = reportCreationData.find(([email]) => normalizeLogin(email) === employee.email) ?? [];
                return {...call.accounts.ensure(employee.email), role: employee.role, chatReportID: chat?.reportID, createdActionID: chat?.reportActionID};
            });
            addMembers(call.records, policy, members, call.now);
            return {korundData: [describePeople(call.store, call.store.listPolicyMembers(policyID))]};
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_WORKSPACE_MEMBERS_ROLE,
        parameters: {policyID: id, employees: listOf(record({email: login, role}))},
        run: (call, {policyID, employees}) => {
            const policy = call.records.policyToManage(policyID);
            for (const {email, role: next} of employees) {
                if (!policy.employeeList?.[email] || email === policy.owner) {
                    throw Refusal.notAllowed(`The role of "${email}" in this workspace cannot be changed.`);
                }
                const key = memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID);
                const {accountID} = call.accounts.ensure(email);
                call.records.merge(key, {employeeList: {[email]: {role: next}}});
                // Each member has their own role in the record itself.
                call.records.tell(accountID, mergeUpdate(key, {role: next}));
                updateAdminPlaces(call.records, policy, accountID, next === CONST.POLICY.ROLE.ADMIN);
                takeAwayPlaces(call.records, policyID, accountID, call.now);
            }
        },
    }),

    command({
        name: WRITE_COMMANDS.DELETE_MEMBERS_FROM_WORKSPACE,
        parameters: {policyID: id, emailList: textList},
        run: (call, {policyID, emailList}) => {
            const policy = call.records.policyToManage(policyID);
            const leaving = emailList.filter((email) => policy.employeeList?.[email]);
            if (leaving.includes(policy.owner)) {
                throw Refusal.notAllowed('The owner of a workspace cannot be removed from it.');
            }
            removeMembers(call, policy, leaving);
        },
    }),

    command({
        name: WRITE_COMMANDS.LEAVE_POLICY,
        parameters: {policyID: id},
        run: (call, {policyID}) => {
            const policy = call.records.policy(policyID);
            if (policy.ownerAccountID === call.accountID) {
                throw Refusal.notAllowed('The owner of a workspace cannot leave it.');
            }
            removeMembers(call, policy, [call.account.login]);
        },
    }),
];

/** Who leaves a workspace leaves its rooms too. Their own chats for expenses stay with them, to be read. */
export function removeMembers(call: Call, policy: Policy, logins: string[]): void {
    const employeeList = Object.fromEntries(logins.map((email) => [email, null]));
    call.records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, policy.id), {employeeList});
    for (const accountID of logins.flatMap((email) => call.accounts.findByLogin(email)?.accountID ?? [])) {
        takeAwayPlaces(call.records, policy.id, accountID, call.now);
    }
}
