import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {StringUtils} from '@/common/StringUtils';
import {removeTextMark} from '@/common/textMark';
import {type ImportedMember, importPolicyMembers, setImportedSpreadsheetMemberData} from '@/libs/actions/Policy/people';
import {isPolicyMemberWithoutPendingDelete, isVorrantPolicy} from '@/libs/model/PolicyUtils';
import type {Sheet} from '@/libs/model/SpreadsheetUtils';
import {addsApprovalLevel} from '@/libs/model/WorkflowUtils';
import {Navigation} from '@/libs/Navigation';
import {translateLocal} from '@/libs/text/Localize';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';
import type {ImportKind} from './types';

const {APPROVE_TO, EMAIL, ROLE, SUBMIT_TO} = CONST.CSV_IMPORT_COLUMNS;
const {AUDITOR} = CONST.POLICY.ROLE;
const KNOWN_ROLES = Object.values(CONST.POLICY.ROLE);

const getRole = ({employeeList}: Policy, email: string): string =>
    (employeeList && Object.hasOwn(employeeList, email) ? employeeList[email]?.role : undefined) ?? '';

const TYPED_PHONE = /^\+[\d\s()./-]+$/;

/** A cell as a login. One that begins like a formula was downloaded with a mark. */
function toLogin(cell: string): string {
    const typed = removeTextMark(cell).trim().toLowerCase();
    return TYPED_PHONE.test(typed) ? typed.replace(/[^\d+]/g, '') : typed;
}

const isLogin = (login: string) => Str.isValidEmail(login) || /^\+\d+$/.test(login);

/** A role by its name in the store, or by the one that the app shows. Empty for an empty cell, nothing for an unknown role. */
function readRole(cell: string): string | undefined {
    const name = StringUtils.normalize(cell.trim());
    return name && KNOWN_ROLES.find((role) => role === name || StringUtils.normalize(translateLocal('workspace.common.roleName', {role})) === name);
}

/** The people of a sheet, then the approvers that it names and nobody knows. Somebody has to say what role these get. */
export function readMembers(sheet: Sheet, policy: Policy): {members: ImportedMember[]; isRoleMissing: boolean} {
    const isMember = (email: string) => isPolicyMemberWithoutPendingDelete(email, policy);
    // Whoever is written in capitals, or by a number alone, is the member that the workspace has, and keeps their role.
    const logins = new Map(
        Object.keys(policy.employeeList ?? {})
            .filter(isMember)
            .map((login) => [Str.removeSMSDomain(login), login]),
    );
    const readLogin = (cell: string) => {
        const typed = toLogin(cell);
        return logins.get(Str.removeSMSDomain(typed)) ?? typed;
    };
    const [emails = [], submitsTo = [], forwardsTo = []] = [EMAIL, SUBMIT_TO, APPROVE_TO].map((role) => sheet.getCells(role).map(readLogin));
    const roles = sheet.getCells(ROLE);
    const members: ImportedMember[] = emails.map((email, row) => ({
        email,
        role: readRole(roles[row] ?? '') || (isMember(email) ? getRole(policy, email) : ''),
        submitsTo: submitsTo[row] ?? '',
        forwardsTo: forwardsTo[row] ?? '',
    }));
    let isRoleMissing = sheet.has(ROLE) && members.some(({role}) => !role);
    const listed = new Set(emails);
    const addApprover = (email: string | undefined, role: string) => {
        if (email && !listed.has(email) && !isMember(email)) {
            listed.add(email);
            members.push({email, role, submitsTo: '', forwardsTo: ''});
            isRoleMissing = true;
        }
    };
    for (const row of emails.keys()) {
        addApprover(submitsTo[row], '');
        addApprover(forwardsTo[row], getRole(policy, forwardsTo[row] ?? ''));
    }
    return {members, isRoleMissing};
}

export const MEMBERS: ImportKind = {
    testID: 'ImportedMembersPage',
    title: 'workspace.people.importMembers',
    articleLink: CONST.IMPORT_SPREADSHEET.MEMBERS_ARTICLE_LINK,
    options: [
        {role: EMAIL, text: 'common.email', isRequired: true, mustBeFilled: true},
        {role: ROLE, text: 'common.role'},
        {role: SUBMIT_TO, text: 'spreadsheet.columns.submitsTo'},
        {role: APPROVE_TO, text: 'spreadsheet.columns.approvesTo'},
    ],
    callsRolesByValue: true,
    findFault: (sheet, translate) => {
        for (const column of [EMAIL, SUBMIT_TO, APPROVE_TO]) {
            const cells = sheet.getCells(column);
            const wrong = cells.findIndex((cell) => !!cell.trim() && !isLogin(toLogin(cell)));
            if (wrong >= 0) {
                return {message: translate('spreadsheet.noLogin', {login: cells[wrong] ?? '', row: sheet.getRowNumber(wrong)}), columns: [column]};
            }
        }
        const roles = sheet.getCells(ROLE);
        const row = roles.findIndex((role) => readRole(role) === undefined);
        return row < 0 ? undefined : {message: translate('spreadsheet.noRole', {role: roles[row] ?? '', row: sheet.getRowNumber(row)}), columns: [ROLE]};
    },
    send: (sheet, policy) => {
        const {members, isRoleMissing} = readMembers(sheet, policy);
        const {auditor, multiApprovalLevels} = CONST.UPGRADE_FEATURE_INTRO_MAPPING;
        const isWithAuditor = sheet.getCells(ROLE).some((role) => readRole(role) === AUDITOR);
        // An empty cell changes nothing.
        const approvers = members.map(({email, forwardsTo}) => ({email, forwardsTo: forwardsTo || undefined}));
        if (!isVorrantPolicy(policy) && (isWithAuditor || addsApprovalLevel(policy.employeeList ?? {}, approvers))) {
            const {alias} = isWithAuditor ? auditor : multiApprovalLevels;
            return ROUTES.WORKSPACE_UPGRADE.getRoute(policy.id, alias, Navigation.getActiveRoute());
        }
        if (isRoleMissing) {
            setImportedSpreadsheetMemberData(members.map(({role = '', ...member}) => ({...member, role})));
            return ROUTES.WORKSPACE_MEMBERS_IMPORTED_CONFIRMATION.getRoute(policy.id);
        }
        importPolicyMembers(policy.id, members);
        return undefined;
    },
    getListRoute: ({params: {policyID}}) => ROUTES.WORKSPACE_MEMBERS.getRoute(policyID),
    getStartRoute: ({params: {policyID}}) => ROUTES.WORKSPACE_MEMBERS_IMPORT.getRoute(policyID),
};
