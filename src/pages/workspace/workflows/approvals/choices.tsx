import {CONST} from '@/CONST';
import {getMemberRoleKey, MemberRightIcon} from '@/components/kit/lists/SelectionList';
import type {Translate} from '@/languages';
import {getDefaultApprover, getMemberAccountIDsForWorkspace} from '@/libs/model/PolicyUtils';
import {getPersonalDetail} from '@/libs/records/people';
import type {ApproverOption} from '@/pages/expenseReport/approver/ApproverSelectionList';
import {LedgerraIcons} from '@/styles';
import type {ApprovalWorkflowDraft, Policy} from '@/types';

type MemberChoice = Omit<ApproverOption, 'rightElement'> & {role?: string; ownLogin?: string};

/** The members with these logins as rows, without those who are leaving or could not be invited. */
export function listMemberChoices({employeeList}: Policy, logins: readonly string[], selected: readonly string[]): MemberChoice[] {
    const accountIDs = getMemberAccountIDsForWorkspace(employeeList, false, false);
    return logins.flatMap((email) => {
        const accountID = accountIDs[email];
        if (!accountID) {
            return [];
        }
        const {avatar = LedgerraIcons.FallbackAvatar, displayName, login} = getPersonalDetail(accountID) ?? {};
        const text = displayName || email;
        return {
            text,
            alternateText: email,
            keyForList: email,
            login: email,
            value: accountID,
            isSelected: selected.includes(email),
            icons: [{source: avatar, type: CONST.ICON_TYPE_AVATAR, name: text, id: accountID}],
            role: employeeList?.[email]?.role,
            ownLogin: login,
        };
    });
}

/** Who can approve on a level of a workflow. */
export function listApproverChoices(policy: Policy, draft: ApprovalWorkflowDraft, level: number): MemberChoice[] {
    const {approvers, isDefault, members} = draft;
    const current = approvers[level]?.email;
    const elsewhere = new Set(approvers.flatMap((approver, index) => (approver && index !== level ? approver.email : [])));
    const own = new Set(policy.preventSelfApproval && !isDefault ? members.map(({email}) => email) : []);
    const defaultApprover = getDefaultApprover(policy);
    const logins = Object.keys(policy.employeeList ?? {}).filter(
        (email) => !own.has(email) && (email === current || !elsewhere.has(email)) && (isDefault || level > 0 || email !== defaultApprover),
    );
    return listMemberChoices(policy, logins, current ? [current] : []);
}

export function addBadges({owner}: Policy, choices: readonly MemberChoice[], translate: Translate): ApproverOption[] {
    return choices.map(({role, ownLogin, ...choice}) => {
        const key = getMemberRoleKey({role, owner, login: ownLogin});
        return {...choice, rightElement: <MemberRightIcon role={role} owner={owner} login={ownLogin} />, rightLabel: key && translate(key)};
    });
}
