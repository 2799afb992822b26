/*
 * Reads a sheet of members into a workspace and writes one out. The import first brings addresses
 * to the form under which members are listed and checks the approvers; after that it adds
 * newcomers, changes roles and merges the approvers, in this order. The export uses the same
 * columns and replaces the approvers where a single person approves for everybody, so that a later
 * import doesn't bring unused ones to life.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {getDefaultApprover} from '@/libs/model/PolicyUtils/facts/workflow';
import {writeCSV} from '../../files/csv';
import {describePeople} from '../../records/views';
import {addMembers} from '../../records/workspaces/workspace';
import {getLocale, getWords} from '../../words';
import {command} from '../command';
import {id, listOf, login, oneOf, optional, record} from '../parameters';
import {Refusal} from '../Refusal';
import {changeRoles} from './members';

const {ADVANCED, BASIC} = CONST.POLICY.APPROVAL_MODE;

export const memberSheetCommands = [
    /** All lines of the sheet, or none. */
    command({
        name: WRITE_COMMANDS.IMPORT_MEMBERS_SPREADSHEET,
        isDecision: true,
        changesAccess: true,
        parameters: {
            policyID: id,
            employees: listOf(
                record({email: login, role: optional(oneOf(...Object.values(CONST.POLICY.ROLE))), submitsTo: optional(login), forwardsTo: optional(login)}),
            ),
        },
        run: (call, {policyID, employees: rows}) => {
            const {accounts, now, records, store} = call;
            const policy = records.policyToManage(policyID);
            // The members as they were before the sheet. The checks below tell newcomers from
            // members by it, even after addMembers has run.
            const before = policy.employeeList ?? {};
            // Object.hasOwn looks at the record's own entries, so a name that each object
            // inherits, such as "constructor", isn't taken for a member.
            const isKnown = (email: string) => Object.hasOwn(before, email);
            // Members stand under the first of their addresses. A sheet may name another one.
            const toLogin = (email: string) => (isKnown(email) ? email : (accounts.findByLogin(email)?.login ?? email));
            // Approvers are translated just like members, otherwise an approver named by a second
            // address would look like a stranger. Missing ones stay undefined.
            const employees = rows.map(({email, role, submitsTo, forwardsTo}) => ({
                email: toLogin(email),
                role,
                submitsTo: submitsTo && toLogin(submitsTo),
                forwardsTo: forwardsTo && toLogin(forwardsTo),
            }));
            // The map keeps one row per address, and the last one wins: if a new address stands in
            // the sheet as "user" and again as "admin", one person is added, as an admin.
            const newcomers = [...new Map(employees.filter(({email}) => !isKnown(email)).map((employee) => [employee.email, employee])).values()];
            // An approver may be a newcomer of the same sheet, in whichever row. The check comes
            // before the first write, so a refusal here leaves the workspace untouched.
            const stranger = employees
                .flatMap(({submitsTo, forwardsTo}) => [submitsTo, forwardsTo])
                .find((approver) => approver && !isKnown(approver) && !newcomers.some(({email}) => email === approver));
            if (stranger) {
                throw new Refusal(`"${stranger}" approves in this sheet and is no member of the workspace.`);
            }
            addMembers(
                records,
                policy,
                newcomers.map(({email, role}) => ({...accounts.ensure(email), role})),
                now,
            );
            // The owner and whoever imports keep their roles. Their rows aren't refused: the role
            // is skipped, and approvers named there still count.
            const isFixed = (email: string) => email === policy.owner || email === call.account.login;
            // Newcomers have received their role from addMembers. What remains are members whose
            // row names a role other than their present one.
            const promoted = employees.flatMap(({email, role}) =>
                role && isKnown(email) && !isFixed(email) && before[email]?.role !== role ? [{email, role}] : [],
            );
            changeRoles(call, policyID, promoted);
            // An approver that the row leaves out is left out here too, so the merge keeps the
            // present one. A row with forwardsTo alone doesn't touch submitsTo.
            const approvers = employees.map(
                ({email, submitsTo, forwardsTo}) => [email, {...(submitsTo && {submitsTo}), ...(forwardsTo && {forwardsTo})}] as const,
            );
            // Naming the default approver in submitsTo isn't a deviation and leaves the approval
            // mode alone. Another person there, or anybody in forwardsTo, is one.
            const hasOwnApprovers = employees.some(({submitsTo, forwardsTo}) => (submitsTo && submitsTo !== getDefaultApprover(policy)) || forwardsTo);
            records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), {
                employeeList: Object.fromEntries(approvers),
                // One approver for all would leave those of the sheet without work.
                ...(hasOwnApprovers && policy.approvalMode === BASIC && {approvalMode: ADVANCED}),
            });
            // Described after the writes, so that the newcomers are among the people sent back.
            return {korundData: [describePeople(store, store.listPolicyMembers(policyID))]};
        },
    }),

    /** The importer knows these headings. */
    command({
        name: WRITE_COMMANDS.EXPORT_MEMBERS_CSV,
        parameters: {policyID: id},
        run: ({accountID, records, store}, {policyID}) => {
            const words = getWords(store, accountID).sheet;
            const policy = records.policyToManage(policyID);
            // While one person approves for everybody, nobody looks at who else is named. An import would.
            const onlyApprovers = policy.approvalMode === BASIC ? [getDefaultApprover(policy), ''] : undefined;
            // The row follows the order of the headings below, and both have to change together.
            // In basic mode the two approver columns hold the default approver and nothing,
            // whatever is stored for the member.
            const rows = Object.entries(policy.employeeList ?? {}).map(
                ([email, {role = '', submitsTo = '', forwardsTo = '', employeeUserID = '', employeePayrollID = ''}]) => [
                    ...[Str.removeSMSDomain(email), role],
                    ...(onlyApprovers ?? [submitsTo, forwardsTo]).map(Str.removeSMSDomain),
                    ...[employeeUserID, employeePayrollID],
                ],
            );
            const heads = [words.email, words.role, words.submitsTo, words.approvesTo, words.customField1, words.customField2];
            // The file is written for the locale of whoever exports, as are the headings.
            return {csv: writeCSV([heads, ...rows], getLocale(store, accountID))};
        },
    }),
];
