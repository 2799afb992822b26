import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, memberKey, mergeUpdate} from '@/korund/types';
import {replaceExporters} from '@/libs/model/PolicyUtils/facts/exporters';
import {getReasonToStay, isReimburser} from '@/libs/model/PolicyUtils/facts/leaving';
import {isUserPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import {replaceLeavingMembers} from '@/libs/model/WorkflowUtils/facts/departures';
import type {Policy, PolicyRole} from '@/types';
import {normalizeLogin} from '../../accounts/logins';
import {buildComment} from '../../records/builders';
import {takeCardsOfLeaver} from '../../records/cards/takenCards';
import {beginAnnounceRoom} from '../../records/chats/announceRoom';
import {getNextTime, readOwnMessage, updateLastMessage} from '../../records/chats/chats';
import {closeChat} from '../../records/chats/closedChats';
import {askToConfirm} from '../../records/people/confirming';
import {findAmong} from '../../records/people/formerLogins';
import {settleDraft} from '../../records/reports/automatic/submitting';
import {removeFromReceiptPartner} from '../../records/reports/receiptPartner';
import {findExpenseChat} from '../../records/reports/reportPlaces';
import {describePeople} from '../../records/views';
import {addMembers, type Person, replaceShownChat, updateAdminPlaces} from '../../records/workspaces/workspace';
import {takeAwayPlaces} from '../../records/workspaces/workspacePlaces';
import {type Call, command} from '../command';
import {html, id, listOf, login, mapOf, number, oneOf, optional, record, textList} from '../parameters';
import {Refusal} from '../Refusal';
import {endWaiting} from './joining';

const {ACTIONS, ACTIONABLE_MENTION_JOIN_WORKSPACE_RESOLUTION: RESOLUTION} = CONST.REPORT;

const role = oneOf(...Object.values(CONST.POLICY.ROLE));

type JoinRequest = {accountID: number; adminsRoomMessageReportActionID: string};

/** Who belongs to a workspace, and as what, decides who gets at its money. */
const aboutMembers = {isDecision: true, changesAccess: true};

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
    endWaiting(call, policy.id, sent.accountID);
    if (choice === RESOLUTION.ACCEPT && !call.store.getPolicyRole(policy.id, sent.accountID)) {
        addMembers(call.records, policy, [call.accounts.get(sent.accountID)], call.now);
    }
}

/** Each finds it in the chat for their expenses. */
export function welcome({accountID, now, records, store}: Call, policyID: string, members: Person[], note: string): void {
    for (const member of members) {
        const chat = findExpenseChat(store, policyID, member.accountID);
        if (chat) {
            const message = buildComment(getNextTime(records, chat.reportID, now), accountID, note);
            records.addAction(chat.reportID, message, {shouldNotify: true});
            updateLastMessage(records, chat.reportID);
            readOwnMessage(records, chat.reportID, message);
        }
    }
}

/** Admins who are none any more no longer export. */
function replaceDemoted(call: Call, policy: Policy, logins: string[]): void {
    const demoted = new Set(logins.filter((email) => isUserPolicyAdmin(policy, email)));
    const connections = replaceExporters(policy, (email) => demoted.has(email), policy.owner);
    const isExporter = !!policy.exporter && demoted.has(policy.exporter);
    if (connections || isExporter) {
        call.records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, policy.id), {
            ...(connections && {connections}),
            ...(isExporter && {exporter: policy.owner}),
        });
    }
}

/** Under which login a workspace knows a member whom a device may have known under another. */
const findMemberLogin = ({store}: Call, policyID: string, email: string) =>
    findAmong(store, email, (accountID) => !!store.getPolicyRole(policyID, accountID))?.login ?? email;

/** The owner's role is fixed, and so is one's own. */
export function changeRoles(call: Call, policyID: string, employees: ReadonlyArray<{email: string; role: PolicyRole}>): void {
    const {account, accounts, now, records} = call;
    const policy = records.policyToManage(policyID);
    const fixed = employees.find(({email}) => !Object.hasOwn(policy.employeeList ?? {}, email) || email === policy.owner || email === account.login);
    if (fixed) {
        throw Refusal.notAllowed(`The role of "${fixed.email}" in this workspace cannot be changed.`);
    }
    replaceDemoted(
        call,
        policy,
        employees.flatMap(({email, role: next}) => (next === CONST.POLICY.ROLE.ADMIN ? [] : email)),
    );
    const key = memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID);
    // All at once, as the list can name a whole company.
    const changed = Object.fromEntries(employees.map(({email, role: next}) => [email, {role: next}]));
    records.merge(key, {employeeList: changed});
    for (const email of Object.keys(changed)) {
        const {accountID} = accounts.ensure(email);
        // Each member has their own role in the record itself.
        records.tell(accountID, mergeUpdate(key, {role: records.store.getPolicyRole(policyID, accountID)}));
        updateAdminPlaces(records, policy, accountID);
        takeAwayPlaces(records, policyID, accountID, now);
        askToConfirm(records, {accountID, role: changed[email]?.role}, now);
        const {chatReportIDAdmins: roomID} = policy;
        if (roomID && !records.store.isReportMember(roomID, accountID)) {
            // The app shows new admins there at once. Who has yet to confirm their address comes later.
            records.tell(call.accountID, mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.REPORT, roomID), {participants: {[accountID]: null}}));
        }
    }
}

/** Who was named by another of their addresses is a member under their first one. The app has shown the other. */
function forgetOtherLogins({accountID, later}: Call, policyID: string, named: ReadonlyArray<{email: string; login: string}>): void {
    const others = named.flatMap(({login, email}) => (login === email ? [] : [[email, null]]));
    if (others.length > 0) {
        const change = mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), {employeeList: Object.fromEntries(others)});
        // After the answer, with which the app confirms what it has shown.
        later(0, (recordsOf) => recordsOf(accountID).tell(accountID, change));
    }
}

/** Somebody who was a member already keeps their role. The device has shown them among the admins. */
function tellWhoIsOutside({store}: Call, {chatReportIDAdmins}: Policy, invited: ReadonlyArray<{accountID: number}>): KorundUpdate[] {
    const outside = invited.filter(({accountID}) => !store.isReportMember(chatReportIDAdmins ?? '', accountID));
    return chatReportIDAdmins && outside.length > 0
        ? [
              mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.REPORT, chatReportIDAdmins), {
                  participants: Object.fromEntries(outside.map(({accountID}) => [accountID, null])),
              }),
          ]
        : [];
}

export const memberCommands = [
    command({
        name: WRITE_COMMANDS.ACCEPT_JOIN_REQUEST,
        ...aboutMembers,
        parameters: {requests},
        run: (call, sent) => answerRequests(call, sent.requests, RESOLUTION.ACCEPT),
    }),

    command({
        name: WRITE_COMMANDS.DECLINE_JOIN_REQUEST,
        ...aboutMembers,
        parameters: {requests},
        run: (call, sent) => answerRequests(call, sent.requests, RESOLUTION.DECLINE),
    }),

    command({
        name: WRITE_COMMANDS.ADD_MEMBERS_TO_WORKSPACE,
        ...aboutMembers,
        parameters: {
            policyID: id,
            employees: listOf(record({email: login, role: optional(role)})),
            welcomeNote: optional(html),
            reportCreationData: optional(mapOf(record({reportID: optional(id), reportActionID: optional(id)}))),
            announceChatReportID: optional(id),
            announceCreatedReportActionID: optional(id),
        },
        run: (call, {policyID, employees, welcomeNote, reportCreationData = [], ...roomIDs}) => {
            const policy = call.records.policyToManage(policyID);
            const invited = employees.map(({email, ...employee}) => {
                const [, chat] = reportCreationData.find(([login]) => normalizeLogin(login) === email) ?? [];
                const person = call.accounts.ensure(email);
                return {
                    ...person,
                    ...employee,
                    email,
                    invitedSecondaryLogin: person.login === email ? undefined : email,
                    chatReportID: chat?.reportID,
                    createdActionID: chat?.reportActionID,
                };
            });
            // Two addresses may belong to one person.
            const members = invited.filter(
                ({accountID, login}, index) =>
                    !Object.hasOwn(policy.employeeList ?? {}, login) && invited.findIndex((other) => other.accountID === accountID) === index,
            );
            addMembers(call.records, policy, members, call.now);
            for (const {accountID} of members) {
                endWaiting(call, policyID, accountID);
            }
            beginAnnounceRoom(call.records, policy, call.now, roomIDs);
            if (welcomeNote) {
                welcome(call, policyID, members, welcomeNote);
            }
            for (const {accountID, chatReportID} of invited) {
                const chat = members.some((member) => member.chatReportID === chatReportID) ? undefined : findExpenseChat(call.store, policyID, accountID);
                if (chat) {
                    replaceShownChat(call.records, chat, chatReportID);
                }
            }
            forgetOtherLogins(call, policyID, invited);
            return {korundData: [describePeople(call.store, call.store.listPolicyMembers(policyID)), ...tellWhoIsOutside(call, policy, invited)]};
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_WORKSPACE_MEMBERS_ROLE,
        ...aboutMembers,
        parameters: {policyID: id, employees: listOf(record({email: login, role}))},
        run: (call, {policyID, employees}) => {
            const named = employees.map(({email, role: next}) => ({email, login: findMemberLogin(call, policyID, email), role: next}));
            changeRoles(
                call,
                policyID,
                named.map(({login: current, role: next}) => ({email: current, role: next})),
            );
            forgetOtherLogins(call, policyID, named);
        },
    }),

    command({
        name: WRITE_COMMANDS.DELETE_MEMBERS_FROM_WORKSPACE,
        ...aboutMembers,
        parameters: {policyID: id, emailList: textList},
        run: (call, {policyID, emailList}) => {
            const policy = call.records.policyToManage(policyID);
            // Whoever has another first address since the device has asked leaves all the same.
            const logins = new Set(emailList.map((email) => findMemberLogin(call, policyID, normalizeLogin(email))));
            const leaving = [...logins].filter((email) => Object.hasOwn(policy.employeeList ?? {}, email));
            const [staying] = leaving.flatMap((email) => getReasonToStay(policy, email, call.account.login) ?? []);
            if (staying) {
                throw Refusal.notAllowed(`Nobody can remove themselves, the owner or the payer of a workspace. Here it is the ${staying}.`);
            }
            removeMembers(call, policy, leaving);
        },
    }),

    command({
        name: WRITE_COMMANDS.LEAVE_POLICY,
        ...aboutMembers,
        parameters: {policyID: id},
        run: (call, {policyID}) => {
            const policy = call.records.policy(policyID);
            if (policy.ownerAccountID === call.accountID) {
                throw Refusal.notAllowed('The owner of a workspace cannot leave it.');
            }
            if (isReimburser(policy, call.account.login)) {
                throw Refusal.notAllowed('Whoever pays for a workspace cannot leave it before somebody else does.');
            }
            removeMembers(call, policy, [call.account.login]);
        },
    }),
];

/**
 * Who leaves a workspace leaves its rooms too. Their own chat for expenses is closed and stays with them, to be read, with the reports in it. What they
 * did for the workspace falls to its owner, and their cards are taken back.
 */
export function removeMembers(call: Call, {id: policyID}: Policy, logins: string[]): void {
    const {accounts, now, records, store} = call;
    const policy = store.getPolicy(policyID);
    if (!policy) {
        return;
    }
    removeFromReceiptPartner(records, policyID, logins);
    const leavingIDs = logins.flatMap((email) => accounts.findByLogin(email)?.accountID ?? []);
    // While it is known who approves for them.
    for (const report of store.listReportsOfPolicy(policyID)) {
        const {ownerAccountID = 0, statusNum, type} = report;
        if (type === CONST.REPORT.TYPE.EXPENSE && statusNum === CONST.REPORT.STATUS_NUM.OPEN && leavingIDs.includes(ownerAccountID)) {
            settleDraft(call, records.as(ownerAccountID), report, policy, now);
        }
    }
    const {employeeList, ...successors} = replaceLeavingMembers(policy, logins);
    const leaving = Object.fromEntries(logins.map((email) => [email, null]));
    records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), {...successors, employeeList: {...employeeList, ...leaving}});
    for (const accountID of leavingIDs) {
        const chat = findExpenseChat(store, policyID, accountID);
        if (chat) {
            closeChat(records, chat, {policy, reason: CONST.REPORT.ARCHIVE_REASON.REMOVED_FROM_POLICY, now});
        }
        takeAwayPlaces(records, policyID, accountID, now);
        takeCardsOfLeaver(records, policy, accountID, now);
        if (store.getOwn(accountID, KORUNDKEYS.NVP_ACTIVE_POLICY_ID) === policyID) {
            records.setOwn(KORUNDKEYS.NVP_ACTIVE_POLICY_ID, null, accountID);
        }
    }
}
