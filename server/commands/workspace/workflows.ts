/*
 * Defines the commands that set how a workspace submits, approves and pays. Most are a
 * workspaceSetting: a name, its parameters, and a function that takes the parsed values and the
 * current policy and returns just the fields to change, or throws a Refusal. The approval commands
 * share readChanges, which checks members and builds a partial employee list, and withChanges,
 * which previews the merged list so that the approval mode can be worked out from it. Choosing the
 * account for reimbursement is a full command, because it also touches bank records.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {mergeValues} from '@/korund/merge';
import type {MergeInput} from '@/korund/types';
import {isUserPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import {getFrequencySettings, SETTINGS_WITHOUT_WORKFLOWS} from '@/libs/model/PolicyUtils/facts/submissionSettings';
import {getDefaultApprover, getPayer} from '@/libs/model/PolicyUtils/facts/workflow';
import {getModeAfterWorkflowRemoval, getModeAfterWorkflowUpdate} from '@/libs/model/WorkflowUtils/facts/approvalMode';
import type {Policy, PolicyEmployeeList} from '@/types';
import {leaveSetUp} from '../../records/banks/accountRemoval';
import {describeForWorkspace, getOwnAccount} from '../../records/banks/bankAccounts';
import {requireOwnersWill} from '../../records/banks/sharedAccounts';
import {changeWorkspace} from '../../records/workspaces/workspaceRules';
import {command} from '../command';
import {flag, id, listOf, login, number, oneOf, optional, type Parameter, record} from '../parameters';
import {Refusal} from '../Refusal';
import {aboutMoney, workspaceSetting} from '../settings';

const {APPROVAL_MODE, AUTO_REPORTING_FREQUENCIES, AUTO_REPORTING_OFFSET, REIMBURSEMENT_CHOICES} = CONST.POLICY;

/** Somebody, or nobody where the text is empty. */
const successor: Parameter<string | undefined> = {...login, read: (sent) => (sent === undefined || sent === '' ? sent : login.read(sent))};

const employees = listOf(record({email: login, submitsTo: successor, forwardsTo: successor}));

/**
 * A policy without an employee list counts as having no members, so everybody is refused. Only own
 * keys count, not names inherited from Object.
 */
function requireMember({employeeList = {}}: Policy, email: string): void {
    if (!Object.hasOwn(employeeList, email)) {
        throw Refusal.notFound('member', email);
    }
}

/** Another admin may have removed somebody meanwhile. A report must not go to who is gone. */
function readChanges(policy: Policy, sent: ReturnType<typeof employees.read>): PolicyEmployeeList {
    // Keyed by email, so when one is sent twice the last entry replaces the earlier one whole;
    // their fields are not combined.
    return Object.fromEntries(
        sent.map(({email, submitsTo, forwardsTo}) => {
            // The employee and both successors have to be members. Empty and absent successors are
            // skipped, as they name nobody.
            for (const named of [email, submitsTo, forwardsTo]) {
                if (named) {
                    requireMember(policy, named);
                }
            }
            // Only fields that were sent become keys. With forwardsTo '' and no submitsTo the
            // result is {forwardsTo: ''}, so a merge clears the one and leaves the other alone.
            return [email, {...(submitsTo !== undefined && {submitsTo}), ...(forwardsTo !== undefined && {forwardsTo})}];
        }),
    );
}

/**
 * The employee list as it will look after the change. The mode depends on everybody's approvers,
 * not only on those who were sent.
 */
const withChanges = ({employeeList = {}}: Policy, changes: PolicyEmployeeList) => mergeValues(employeeList, changes) as PolicyEmployeeList;

/** A day of the month, or one of its last. */
const offset: Parameter<number | string> = {
    example: 15,
    // Whole numbers from 1 to 31 pass, also as text: '15' becomes 15. Everything else, such as 0,
    // 32 or 1.5, has to be one of the named offsets or oneOf deals with it. An empty text counts
    // as 0 and takes that second way too.
    read: (sent) => {
        const day = Number(sent);
        return Number.isInteger(day) && day >= 1 && day <= 31 ? day : oneOf(...Object.values(AUTO_REPORTING_OFFSET)).read(sent);
    },
};

export const workflowCommands = aboutMoney([
    workspaceSetting(WRITE_COMMANDS.CREATE_WORKSPACE_APPROVAL, {employees}, (sent, policy): MergeInput<Policy> => {
        // An approval workflow of one's own needs the advanced mode, so it is set without looking
        // at the resulting list.
        return {employeeList: readChanges(policy, sent.employees), approvalMode: APPROVAL_MODE.ADVANCED};
    }),
    workspaceSetting(
        WRITE_COMMANDS.UPDATE_WORKSPACE_APPROVAL,
        {employees, defaultApprover: optional(login)},
        ({defaultApprover, ...sent}, policy): MergeInput<Policy> => {
            // Checked apart from the employees, because the default approver may be sent with an
            // empty list.
            if (defaultApprover) {
                requireMember(policy, defaultApprover);
            }
            const employeeList = readChanges(policy, sent.employees);
            // Gets the policy before the change and the list after it, as well as the new default
            // approver if there is one.
            const approvalMode = getModeAfterWorkflowUpdate(policy, withChanges(policy, employeeList), defaultApprover);
            // The approver key is left out when none was sent, so the present default approver is
            // not overwritten.
            return {employeeList, approvalMode, ...(defaultApprover && {approver: defaultApprover})};
        },
    ),
    /** Who is left without an approver goes back to the default one. */
    workspaceSetting(WRITE_COMMANDS.REMOVE_WORKSPACE_APPROVAL, {employees}, (sent, policy): MergeInput<Policy> => {
        // Taken from the policy as it stands, before the removal is applied.
        const approver = getDefaultApprover(policy);
        // Only an empty submitsTo is filled in. If Maya is the default, {submitsTo: ''} becomes
        // {submitsTo: Maya}, while an empty forwardsTo stays empty and ends the chain there.
        const employeeList = Object.fromEntries(
            Object.entries(readChanges(policy, sent.employees)).map(([email, change]) => [
                email,
                change.submitsTo === '' ? {...change, submitsTo: approver} : change,
            ]),
        );
        return {employeeList, approvalMode: getModeAfterWorkflowRemoval(withChanges(policy, employeeList), approver)};
    }),

    workspaceSetting(WRITE_COMMANDS.ENABLE_POLICY_WORKFLOWS, {enabled: flag}, ({enabled}) => {
        // Switching off also writes the settings that hold without workflows. Switching on writes
        // the flag alone, so earlier settings are not brought back.
        return {areWorkflowsEnabled: enabled, ...(!enabled && SETTINGS_WITHOUT_WORKFLOWS)};
    }),
    workspaceSetting(
        WRITE_COMMANDS.SET_WORKSPACE_AUTO_REPORTING_FREQUENCY,
        {frequency: oneOf(...Object.values(AUTO_REPORTING_FREQUENCIES))},
        ({frequency}, policy) => getFrequencySettings(policy, frequency),
    ),
    workspaceSetting(WRITE_COMMANDS.SET_WORKSPACE_AUTO_REPORTING_MONTHLY_OFFSET, {value: record({autoReportingOffset: offset})}, ({value}) => value),
    workspaceSetting(WRITE_COMMANDS.SET_WORKSPACE_AUTO_HARVESTING, {enabled: flag}, ({enabled}) => ({autoReporting: enabled, harvesting: {enabled}})),
    workspaceSetting(
        WRITE_COMMANDS.SET_WORKSPACE_APPROVAL_MODE,
        {value: record({approver: login, approvalMode: oneOf(...Object.values(APPROVAL_MODE))})},
        ({value}, policy) => {
            // The value can be returned as it is, since its two keys are the policy's own field
            // names. Only the approver needs a check against the members.
            requireMember(policy, value.approver);
            return value;
        },
    ),

    workspaceSetting(WRITE_COMMANDS.SET_WORKSPACE_PAYER, {reimburserEmail: login}, ({reimburserEmail: reimburser}, policy) => {
        if (!isUserPolicyAdmin(policy, reimburser)) {
            throw Refusal.notAllowed('Only an admin can pay for a workspace.');
        }
        // The payer is kept in two places, which have to change together.
        return {reimburser, achAccount: {reimburser}};
    }),
    command({
        name: WRITE_COMMANDS.SET_WORKSPACE_REIMBURSEMENT,
        parameters: {policyID: id, reimbursementChoice: oneOf(...Object.values(REIMBURSEMENT_CHOICES)), bankAccountID: optional(number)},
        run: ({now, records}, {policyID, reimbursementChoice, bankAccountID}) => {
            const policy = records.policyToManage(policyID);
            // Sending the account that the workspace already uses counts as no choice, so the
            // checks and bank steps below are skipped for it.
            const isChosen = bankAccountID !== undefined && bankAccountID !== policy.achAccount?.bankAccountID;
            const account = isChosen ? getOwnAccount(records, bankAccountID) : undefined;
            const {state, type} = account?.accountData ?? {};
            // Without a newly chosen account there is nothing to check, and a change of
            // reimbursementChoice alone goes through.
            if (account && (type !== CONST.BANK_ACCOUNT.TYPE.BUSINESS || state !== CONST.BANK_ACCOUNT.STATE.OPEN)) {
                throw Refusal.notAllowed('A workspace pays from an open business account.');
            }
            // Reached only with a new account that has passed the check above, so a refusal there
            // leaves the bank records as they were.
            if (account && bankAccountID) {
                leaveSetUp(records, policyID, now);
                requireOwnersWill(records, bankAccountID, policyID);
            }
            const reimburser = getPayer(policy);
            // Without a new account this holds the payer alone and says nothing about the bank
            // details.
            const achAccount = {...(account && describeForWorkspace(account)), reimburser};
            changeWorkspace(records, policyID, {reimbursementChoice, reimburser, achAccount}, now);
        },
    }),
]);
