import {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {isTavrinPolicy} from '@/libs/model/PolicyUtils/facts/plans';
import {addsApprovalLevel} from '@/libs/model/WorkflowUtils/facts/approvalMode';
import type {Maybe, Policy, PolicyEmployee} from '@/types';
import type {Records} from '../records/Records';
import type {CommandName} from './command';
import {Refusal} from './Refusal';

type Sent = Readonly<Record<string, unknown>>;
type Need = (sent: Sent, policy: Maybe<Policy>) => boolean;
type SentEmployee = PolicyEmployee & {email: string};

const always = () => true;
/** Whoever has moved to the lower plan can still switch off what is left of the upper one. */
const whenSwitchedOn = ({enabled}: Sent) => enabled === true;

/** What stands already stays on the lower plan, so only new auditors and levels count. */
const whenPeopleNeedIt: Need = ({employees}, policy) => {
    const before = policy?.employeeList ?? {};
    const people = employees as SentEmployee[];
    const {AUDITOR} = CONST.POLICY.ROLE;
    return people.some(({email, role}) => role === AUDITOR && before[email]?.role !== AUDITOR) || addsApprovalLevel(before, people);
};

/** What workspaces have on the upper plan only. */
const FEATURES: ReadonlyMap<CommandName, Need> = new Map<CommandName, Need>([
    [WRITE_COMMANDS.ENABLE_POLICY_REPORT_FIELDS, whenSwitchedOn],
    [WRITE_COMMANDS.SET_POLICY_RULES_ENABLED, whenSwitchedOn],
    [WRITE_COMMANDS.TOGGLE_POLICY_PER_DIEM, whenSwitchedOn],
    [WRITE_COMMANDS.UPDATE_POLICY_CATEGORY_GL_CODE, always],
    [WRITE_COMMANDS.UPDATE_POLICY_CATEGORY_PAYROLL_CODE, always],
    [WRITE_COMMANDS.UPDATE_POLICY_TAG_GL_CODE, always],
    [WRITE_COMMANDS.UPDATE_POLICY_TAX_CODE, always],
    [WRITE_COMMANDS.IMPORT_MULTI_LEVEL_TAGS, always],
    [WRITE_COMMANDS.ADD_MEMBERS_TO_WORKSPACE, whenPeopleNeedIt],
    [WRITE_COMMANDS.UPDATE_WORKSPACE_MEMBERS_ROLE, whenPeopleNeedIt],
    [WRITE_COMMANDS.IMPORT_MEMBERS_SPREADSHEET, whenPeopleNeedIt],
    [WRITE_COMMANDS.CREATE_WORKSPACE_APPROVAL, whenPeopleNeedIt],
    [WRITE_COMMANDS.UPDATE_WORKSPACE_APPROVAL, whenPeopleNeedIt],
    [WRITE_COMMANDS.CONNECT_POLICY_TO_NETSUITE, always],
    [WRITE_COMMANDS.CONNECT_POLICY_TO_SAGE_INTACCT, always],
    [SIDE_EFFECT_REQUEST_COMMANDS.CONNECT_POLICY_TO_QUICKBOOKS_DESKTOP, always],
    [READ_COMMANDS.SYNC_POLICY_TO_QUICKBOOKS_DESKTOP, always],
]);

/** Refuses what the plan of a workspace lacks. The app offers the upper plan first, and another admin may have gone back to the lower one meanwhile. */
export function requirePlan(records: Records, name: CommandName, sent: Sent): void {
    const needsIt = FEATURES.get(name);
    if (!needsIt) {
        return;
    }
    const policyID = typeof sent.policyID === 'string' ? sent.policyID : '';
    const policy = records.store.getPolicy(policyID);
    // Others are not even told that there is such a workspace.
    if (isTavrinPolicy(policy) && records.isAdminOf(policyID) && needsIt(sent, policy)) {
        throw Refusal.notAllowed(`${name} needs the upper plan.`, CONST.REFUSAL_REASON.NEEDS_UPPER_PLAN);
    }
}
