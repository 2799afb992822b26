import {CONST} from '@/CONST';
import {getDefaultApprover} from '@/libs/model/PolicyUtils/facts/workflow';
import type {ApprovalRule, Policy, PolicyEmployee} from '@/types';
import type {Account} from '../../../accounts/Accounts';
import type {RecordStore} from '../../RecordStore';
import {type Change, compareLists, type Entry, listChangedFields} from './entry';

const {DEMOTED_FROM_WORKSPACE, POLICY_CHANGE_LOG: LOG, REMOVED_FROM_APPROVAL_CHAIN} = CONST.REPORT.ACTIONS.TYPE;
const {ROLE} = CONST.POLICY;
const {customField1, customField2} = CONST.CUSTOM_FIELD_KEYS;

type KeptMember = Change<PolicyEmployee> & {name: string};

const toPerson = (email: string | undefined) => (email ? {email} : undefined);

function describeMember({name: email, before, after}: KeptMember): Entry[] {
    const fields = listChangedFields([
        ['role', before.role, after.role],
        [customField1, before.employeeUserID, after.employeeUserID],
        [customField2, before.employeePayrollID, after.employeePayrollID],
    ]);
    return fields.length > 0 ? [{actionName: LOG.UPDATE_EMPLOYEE, details: {email, fields}}] : [];
}

/** Members whose reports go another way than before, together with everybody whose way has changed alike. */
function groupMoves(kept: readonly KeptMember[], read: (employee: PolicyEmployee) => string | undefined) {
    const moved = kept.filter(({before, after}) => (read(before) ?? '') !== (read(after) ?? ''));
    const groups = Map.groupBy(moved, ({before, after}) => JSON.stringify([read(before) ?? '', read(after) ?? '']));
    return [...groups].map(([way, members]) => {
        const [from, to] = JSON.parse(way) as [string, string];
        return {from, to, members: members.map(({name: email}) => ({email}))};
    });
}

function describeWorkflow({before, after}: Change<Policy>, kept: readonly KeptMember[]): Entry[] {
    const [former, approver] = [getDefaultApprover(before), getDefaultApprover(after)];
    return [
        ...(former === approver
            ? []
            : [{actionName: LOG.UPDATE_DEFAULT_APPROVER, details: {approver: toPerson(approver), previousApprover: toPerson(former)}}]),
        // Who names nobody submits to the default approver.
        ...groupMoves(kept, ({submitsTo}) => submitsTo).flatMap(({from, to, members}): Entry[] => {
            const [previous, next] = [from || former, to || approver];
            const details = {
                members,
                approver: toPerson(next),
                previousApprover: toPerson(previous),
                isDefaultApprover: next === approver,
                wasDefaultApprover: previous === former,
            };
            return previous === next ? [] : [{actionName: LOG.UPDATE_SUBMITS_TO, details}];
        }),
        ...groupMoves(kept, ({forwardsTo}) => forwardsTo).map(({from, to, members: approvers}) => ({
            actionName: LOG.UPDATE_FORWARDS_TO,
            details: {approvers, forwardsTo: toPerson(to), previousForwardsTo: toPerson(from)},
        })),
    ];
}

/** Whoever has just closed their account is found by no login any more. */
function findPerson({accounts}: RecordStore, login: string, actorID: number): Account | undefined {
    const actor = accounts.find(actorID);
    return accounts.findByLogin(login) ?? (actor?.isClosed ? actor : undefined);
}

function describeApprovalRules({before, after}: Change<Policy>, store: RecordStore, actorID: number): Entry[] {
    const byID = ({rules}: Policy) => Object.fromEntries((rules?.approvalRules ?? []).map((rule) => [rule.id ?? '', rule]));
    const nameApprover = (email: string) => {
        const {accountID: approverAccountID} = findPerson(store, email, actorID) ?? store.accounts.ensure(email);
        return {approverAccountID, approverEmail: email, approverName: store.getDetails(approverAccountID).displayName || email};
    };
    const nameSubject = ({applyWhen: [condition]}: ApprovalRule) => ({field: condition?.field, name: condition?.value});
    const tell = (actionName: Entry['actionName'], rule: ApprovalRule) => ({actionName, details: {...nameSubject(rule), ...nameApprover(rule.approver)}});
    const {added, kept, removed} = compareLists({before: byID(before), after: byID(after)});
    return [
        ...removed.map(([, rule]) => tell(LOG.DELETE_APPROVER_RULE, rule)),
        ...added.map(([, rule]) => tell(LOG.ADD_APPROVER_RULE, rule)),
        ...kept
            .filter((rule) => rule.before.approver !== rule.after.approver)
            .map((rule) => {
                const [former, next] = [nameApprover(rule.before.approver), nameApprover(rule.after.approver)];
                const approvers = {
                    oldApproverEmail: former.approverEmail,
                    oldApproverName: former.approverName,
                    newApproverEmail: next.approverEmail,
                    newApproverName: next.approverName,
                };
                return {actionName: LOG.UPDATE_APPROVER_RULE, details: {...nameSubject(rule.after), ...approvers}};
            }),
    ];
}

/** What people are told themselves: that they are no admin any more, or that others' reports no longer come to them. */
function tellThoseConcerned({after: {name: policyName}}: Change<Policy>, kept: readonly KeptMember[], store: RecordStore): Entry[] {
    const isDemoted = ({before, after}: KeptMember) => before.role === ROLE.ADMIN && after.role === ROLE.USER;
    const demotions = kept
        .filter(isDemoted)
        .map(({name, before}): Entry => ({actionName: DEMOTED_FROM_WORKSPACE, details: {policyName, oldRole: before.role}, toldTo: name}));
    // Admins see all reports and chats, whoever approves.
    const isPlainMember = (email: string) => kept.some(({name, after}) => name === email && after.role === ROLE.USER);
    const left = groupMoves(kept, ({submitsTo}) => submitsTo).filter(({from}) => isPlainMember(from));
    const submittersOf = Map.groupBy(left, ({from}) => from);
    return [
        ...demotions,
        ...[...submittersOf].map(([toldTo, moves]): Entry => {
            const submittersAccountIDs = moves.flatMap(({members}) => members.map(({email}) => store.accounts.ensure(email).accountID));
            return {actionName: REMOVED_FROM_APPROVAL_CHAIN, details: {submittersAccountIDs}, toldTo};
        }),
    ];
}

export function describeMembers(change: Change<Policy>, store: RecordStore, actorID: number): Entry[] {
    const isActor = (email: string) => findPerson(store, email, actorID)?.accountID === actorID;
    const {added, kept, removed} = compareLists({before: change.before.employeeList, after: change.after.employeeList});
    return [
        ...removed.map(([email, {role}]) => ({actionName: isActor(email) ? LOG.LEAVE_POLICY : LOG.DELETE_EMPLOYEE, details: {email, role}})),
        ...added.map(([email, {role}]) => ({actionName: LOG.ADD_EMPLOYEE, details: {email, role}})),
        ...kept.flatMap(describeMember),
        ...describeWorkflow(change, kept),
        ...describeApprovalRules(change, store, actorID),
        ...tellThoseConcerned(change, kept, store),
    ];
}
