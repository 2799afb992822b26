/*
 * Holds random changes that a workspace's admin makes to its approval workflow and spending rules.
 * Every entry is wrapped by byAdmin, which looks at the role and the dice first and hands back
 * either false or a function. The change itself, and the dice it needs, wait until that function
 * is called.
 */
import {CONST} from '@/CONST';
import type {Policy} from '@/types';
import type {Scene, Step} from '../scene';

const {ADVANCED, BASIC, OPTIONAL} = CONST.POLICY.APPROVAL_MODE;

/** Reports are under way meanwhile. Who may change the rules does it now and then. */
const byAdmin =
    (act: (scene: Scene, policy: Policy) => unknown): Step =>
    (scene) =>
        scene.policy.role === CONST.POLICY.ROLE.ADMIN && scene.dice.roll(3) === 0 && (() => act(scene, scene.policy));

const toPerson = (email: string) => ({email, displayName: email});

/** What a workspace's admins change on its pages of workflows and rules. */
export const settingSteps: Record<string, Step> = {
    'change a workflow': byAdmin(({device, dice}, policy) => {
        // Employees with errors or a pending action are left out, so a workflow names only members
        // whose entry is settled.
        const logins = Object.entries(policy.employeeList ?? {}).flatMap(([login, {errors, pendingAction}]) => (errors || pendingAction ? [] : [login]));
        const [member, first, second] = [dice.pick(logins), dice.pick(logins), dice.pick(logins)];
        if (member && first && second) {
            // The same login may be drawn twice. The chain then has one approver, not the same
            // person at two levels.
            const approvers = (first === second ? [first] : [first, second]).map(toPerson);
            device.actions.settings.updateApprovalWorkflow({members: [toPerson(member)], approvers, isDefault: false}, [], [], policy);
        }
    }),
    'switch approvals': byAdmin(({device, dice}, {id, approver, owner}) =>
        device.actions.settings.setWorkspaceApprovalMode(id, approver || owner, dice.pick([ADVANCED, BASIC, OPTIONAL]) ?? ADVANCED),
    ),
    'approve small reports by itself': byAdmin(({device, dice}, {id}) => {
        // The limit is sent whichever way the switch was rolled, so it is also set while the
        // option is off.
        device.actions.settings.enableAutoApprovalOptions(id, dice.roll(2) === 0);
        device.actions.settings.setPolicyAutomaticApprovalLimit(id, String(dice.roll(100)));
    }),
    'change the highest amount': byAdmin(({device, dice}, {id}) =>
        device.actions.settings.setPolicyMaxExpenseAmount(id, dice.roll(3) ? String(dice.roll(100)) : ''),
    ),
};
