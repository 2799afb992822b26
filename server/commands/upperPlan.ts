import {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {isTavrinPolicy} from '@/libs/model/PolicyUtils/facts/plans';
import type {Records} from '../records/Records';
import type {CommandName} from './command';
import {Refusal} from './Refusal';

type Sent = Readonly<Record<string, unknown>>;

const always = () => true;
/** Whoever has moved to the lower plan can still switch off what is left of the upper one. */
const whenSwitchedOn = ({enabled}: Sent) => enabled === true;

/** What workspaces have on the upper plan only. */
const FEATURES: ReadonlyMap<CommandName, (sent: Sent) => boolean> = new Map<CommandName, (sent: Sent) => boolean>([
    [WRITE_COMMANDS.ENABLE_POLICY_REPORT_FIELDS, whenSwitchedOn],
    [WRITE_COMMANDS.SET_POLICY_RULES_ENABLED, whenSwitchedOn],
    [WRITE_COMMANDS.TOGGLE_POLICY_PER_DIEM, whenSwitchedOn],
    [WRITE_COMMANDS.UPDATE_POLICY_CATEGORY_GL_CODE, always],
    [WRITE_COMMANDS.UPDATE_POLICY_CATEGORY_PAYROLL_CODE, always],
    [WRITE_COMMANDS.UPDATE_POLICY_TAG_GL_CODE, always],
    [WRITE_COMMANDS.UPDATE_POLICY_TAX_CODE, always],
    [WRITE_COMMANDS.IMPORT_MULTI_LEVEL_TAGS, always],
    [WRITE_COMMANDS.CONNECT_POLICY_TO_NETSUITE, always],
    [WRITE_COMMANDS.CONNECT_POLICY_TO_SAGE_INTACCT, always],
    [SIDE_EFFECT_REQUEST_COMMANDS.CONNECT_POLICY_TO_QUICKBOOKS_DESKTOP, always],
    [READ_COMMANDS.SYNC_POLICY_TO_QUICKBOOKS_DESKTOP, always],
]);

/** Refuses what the plan of a workspace lacks. The app offers the upper plan first, and another admin may have gone back to the lower one meanwhile. */
export function requirePlan(records: Records, name: CommandName, sent: Sent): void {
    const policyID = typeof sent.policyID === 'string' ? sent.policyID : '';
    // Others are not even told that there is such a workspace.
    if (FEATURES.get(name)?.(sent) && isTavrinPolicy(records.store.getPolicy(policyID)) && records.isAdminOf(policyID)) {
        throw Refusal.notAllowed(`${name} needs the upper plan.`, CONST.REFUSAL_REASON.NEEDS_UPPER_PLAN);
    }
}
