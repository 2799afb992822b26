/*
 * Builds the sentences about a workspace's people: who joined, left or changed role, who approves
 * for whom, and who asks to join. The functions read an action's change data or original message,
 * turn roles, approvers and member lists into display text with small shared helpers, and fill in
 * a translation. When the data doesn't suffice, some return an empty string and others the text
 * stored with the action, so a caller must know which it is dealing with. Updates of many members
 * at once are left to `describeManyChanges`.
 */
import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {Str} from '@/common/Str';
import {getPersonalDetailsByIDs} from '@/libs/model/PersonalDetailsUtils/relations/lookups';
import {getPersonalDetail, getPersonalDetailByLogin} from '@/libs/records/people';
import {getPolicy} from '@/libs/records/policies';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {formatList, joinByColon, translateLocal, writeInSentence} from '@/libs/text/Localize';
import type {Maybe, ReportAction} from '@/types';
import {getOriginalMessageOfType} from '../facts/accessors';
import {
    isLeavePolicyAction,
    isPolicyChangeLogAddEmployeeMessage,
    isPolicyChangeLogChangeRoleMessage,
    isPolicyChangeLogDeleteMemberMessage,
} from '../facts/kinds';
import {getPolicyChange} from '../facts/policyChange';
import {getReportActionText} from '../relations/plainText';
import {nameField} from './fieldNames';
import {describeManyChanges} from './workspaceLists';

type Action = Maybe<ReportAction>;

const {TYPE} = CONST.REPORT.ACTIONS;

/**
 * The default covers `undefined` only, so that a missing role still gives the translation a string
 * to work with.
 */
const nameRole = (role = '') => writeInSentence(translateLocal('workspace.common.roleName', {role}));
/**
 * `undefined` means that there is no approver. Callers turn it into an empty string for a current
 * approver, but pass it on for a previous one, which may not have existed.
 */
const nameApprover = (approver: Maybe<{email: string}>) => (approver ? formatPhoneNumber(approver.email) : undefined);
const textOrEmpty = (value: unknown) => (typeof value === 'string' ? value : '');

export function formatMemberListWithAnd(members: ReadonlyArray<{email: string}>): string {
    // Logins made from phone numbers carry a domain for SMS, which is cut off before the list is
    // joined in the current language.
    return formatList(members.map(({email}) => Str.removeSMSDomain(email ?? '')));
}

export function getPolicyChangeLogAddEmployeeMessage(action: Action): string {
    const {email = '', role} = getPolicyChange(action);
    // The kind of action decides, not the data: another kind gives an empty string and not its
    // stored text. The removal below works alike.
    return isPolicyChangeLogAddEmployeeMessage(action) ? translateLocal('report.actions.type.addEmployee', formatPhoneNumber(email), nameRole(role)) : '';
}

export function getPolicyChangeLogDeleteMemberMessage(action: Action): string {
    const {email = '', role} = getPolicyChange(action);
    return isPolicyChangeLogDeleteMemberMessage(action) ? translateLocal('report.actions.type.removeMember', formatPhoneNumber(email), nameRole(role)) : '';
}

/** Any field but the two free ones is the member's role. */
export function buildPolicyChangeLogUpdateEmployeeSingleFieldMessage(field: string | undefined, oldValue: unknown, newValue: unknown, login: string): string {
    // Without a field's name the default case would report a change of role. The empty result is
    // filtered out by `getPolicyChangeLogUpdateEmployee`.
    if (!field) {
        return '';
    }
    // Values that aren't strings are emptied, so a custom field set for the first time has an
    // empty previous value.
    const change = {email: formatPhoneNumber(login), newValue: textOrEmpty(newValue), previousValue: textOrEmpty(oldValue)};
    switch (field) {
        case CONST.CUSTOM_FIELD_KEYS.customField1:
            return translateLocal('report.actions.type.updatedCustomField1', change);
        case CONST.CUSTOM_FIELD_KEYS.customField2:
            return translateLocal('report.actions.type.updatedCustomField2', change);
        default:
            return translateLocal('report.actions.type.updateRole', {
                email: change.email,
                newRole: nameRole(change.newValue),
                currentRole: nameRole(change.previousValue),
            });
    }
}

export function getPolicyChangeLogUpdateEmployee(action: Action): string {
    if (!isPolicyChangeLogChangeRoleMessage(action)) {
        return '';
    }
    const change = getPolicyChange(action);
    // An entry with a count stands for many members and has to be caught before the details are
    // read, as the sentences below speak of one login.
    if (change.count) {
        return describeManyChanges(action);
    }
    // An entry carries either a list of changed fields or a single change in its own `field`,
    // `oldValue` and `newValue`, so the entry itself serves as a list of one. Two entries in
    // `fields` give two sentences joined by a comma. Items that aren't records or name no field
    // turn falsy and are dropped, and the login always comes from the entry as a whole.
    return (Array.isArray(change.fields) && change.fields.length > 0 ? change.fields : [change])
        .map(
            (entry) => isRecord(entry) && buildPolicyChangeLogUpdateEmployeeSingleFieldMessage(entry.field, entry.oldValue, entry.newValue, change.email ?? ''),
        )
        .filter(Boolean)
        .join(', ');
}

/** A preview begins with the first name and a colon, as that of any message does. */
export function getPolicyChangeLogEmployeeLeftMessage(action: Action, shouldUseFirstName = false): string {
    if (!isLeavePolicyAction(action)) {
        return '';
    }
    const actor = getPersonalDetail(action.actorAccountID);
    // The first name is used only if asked for and known. Otherwise the email in the entry comes
    // first and the actor's login second; `||` makes an empty email count as missing too.
    const nameOrEmail = shouldUseFirstName && actor?.firstName ? joinByColon(actor.firstName, '').trim() : getPolicyChange(action).email || actor?.login;
    return translateLocal('report.actions.type.leftWorkspace', {nameOrEmail: formatPhoneNumber(nameOrEmail)});
}

function getApprovalRuleMessage(action: Action, key: 'workspaceActions.addApprovalRule' | 'workspaceActions.deleteApprovalRule'): string {
    const {name, approverAccountID, approverEmail, field, approverName} = getPolicyChange(action);
    // All five fields must be there, even `approverAccountID`, which the sentence doesn't show.
    // The translation takes them by position, so keep the order: email, name, field, rule.
    return name && approverAccountID && approverEmail && field && approverName
        ? translateLocal(key, approverEmail, approverName, nameField(field), name)
        : getReportActionText(action);
}

export function getAddedApprovalRuleMessage(action: Action): string {
    return getApprovalRuleMessage(action, 'workspaceActions.addApprovalRule');
}

export function getDeletedApprovalRuleMessage(action: Action): string {
    return getApprovalRuleMessage(action, 'workspaceActions.deleteApprovalRule');
}

export function getUpdatedApprovalRuleMessage(action: Action): string {
    const {field, name, oldApproverEmail, oldApproverName, newApproverEmail, newApproverName} = getPolicyChange(action);
    // The emails of both approvers are required but their names are not, so a name may go in as
    // `undefined`.
    return field && name && oldApproverEmail && newApproverEmail
        ? translateLocal('workspaceActions.updateApprovalRule', {
              field: nameField(field),
              name,
              newApproverEmail,
              newApproverName,
              oldApproverEmail,
              oldApproverName,
          })
        : getReportActionText(action);
}

export function getDefaultApproverUpdateMessage(action: Action): string {
    const {approver, previousApprover} = getPolicyChange(action);
    // The test is for the original message alone. If it exists without an approver, the sentence
    // is still built, with an empty new approver.
    return action?.originalMessage
        ? translateLocal('workspaceActions.changedDefaultApprover', {
              newApprover: nameApprover(approver) ?? '',
              previousApprover: nameApprover(previousApprover),
          })
        : getReportActionText(action);
}

export function getSubmitsToUpdateMessage(action: Action): string {
    if (!action?.originalMessage) {
        return getReportActionText(action);
    }
    const {members, approver, previousApprover, isDefaultApprover, wasDefaultApprover = false} = getPolicyChange(action);
    // `isDefaultApprover` picks the wording for the new approver, while `wasDefaultApprover` only
    // tells the translation about the previous one and counts as `false` when absent.
    return translateLocal(isDefaultApprover ? 'workspaceActions.changedSubmitsToDefault' : 'workspaceActions.changedSubmitsToApprover', {
        members: formatMemberListWithAnd(members ?? []),
        approver: nameApprover(approver) ?? '',
        previousApprover: nameApprover(previousApprover),
        wasDefaultApprover,
    });
}

export function getForwardsToUpdateMessage(action: Action): string {
    if (!action?.originalMessage) {
        return getReportActionText(action);
    }
    const change = getPolicyChange(action);
    // The result doubles as the test below: no new approver to forward to means that forwarding
    // was removed, so this case doesn't lead to the stored text.
    const forwardsTo = nameApprover(change.forwardsTo);
    const before = {approver: formatMemberListWithAnd(change.approvers ?? []), previousForwardsTo: nameApprover(change.previousForwardsTo)};
    return forwardsTo
        ? translateLocal('workspaceActions.changedForwardsTo', {...before, forwardsTo})
        : translateLocal('workspaceActions.removedForwardsTo', before);
}

export function getDemotedFromWorkspaceMessage(action: Action): string {
    const demotion = getOriginalMessageOfType(action, TYPE.DEMOTED_FROM_WORKSPACE);
    // There is no fallback to the stored text here. A missing workspace name is replaced by the
    // general word for a workspace, and a missing role goes through the default in `nameRole`.
    return translateLocal('workspaceActions.demotedFromWorkspace', {
        policyName: demotion?.policyName ?? translateLocal('workspace.common.workspace'),
        oldRole: nameRole(demotion?.oldRole),
    });
}

export function getRemovedFromApprovalChainMessage(action: Action): string {
    const accountIDs = getOriginalMessageOfType(action, TYPE.REMOVED_FROM_APPROVAL_CHAIN)?.submittersAccountIDs ?? [];
    // A submitter is shown by display name, then by login, then as unknown. Because `??` is used,
    // an empty display name is kept and not skipped.
    const submittersNames = getPersonalDetailsByIDs({accountIDs}).map(
        ({displayName, login}) => displayName ?? login ?? translateLocal('reportEvents.workspace.unknownSubmitter'),
    );
    // The count is that of the people found, not of the IDs sent, so it agrees with the names
    // listed.
    return submittersNames.length > 0
        ? translateLocal('workspaceActions.removedFromApprovalWorkflow', {submittersNames, count: submittersNames.length})
        : getReportActionText(action);
}

export function getJoinRequestMessage(action: Action): string {
    const request = getOriginalMessageOfType(action, TYPE.ACTIONABLE_JOIN_REQUEST);
    const person = getPersonalDetailByLogin(request?.email);
    // With a known first name the person appears as the display name followed by the login in
    // brackets. Otherwise the login is used, and the email from the request if no such person is
    // on record.
    return translateLocal('workspace.inviteMessage.joinRequest', {
        user: person?.firstName ? `${person.displayName} (${person.login})` : (person?.login ?? request?.email ?? ''),
        workspaceName: getPolicy(request?.policyID)?.name ?? '',
    });
}

/** Markup: it mentions the new approver. */
export function getChangedApproverActionMessage(action: Action): string {
    // The first mentioned account is taken as the new approver. When nobody is mentioned, the
    // actor is, which suits someone taking control. With neither, the result is empty.
    const approverID = getOriginalMessageOfType(action, TYPE.REROUTE, TYPE.TAKE_CONTROL)?.mentionedAccountIDs?.[0] ?? action?.actorAccountID;
    return approverID ? translateLocal('iou.changeApprover.changedApproverMessage', approverID) : '';
}
