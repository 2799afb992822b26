import {CONST} from '@/CONST';
import type {Step} from '../scene';

/** Many texts name people and workspaces. */
export const nameSteps: Record<string, Step> = {
    'take another name':
        ({device, dice}) =>
        () =>
            device.actions.updateDisplayName(`Kim ${dice.roll(1e6)}`, 'Sand'),
    'rename the workspace': ({device, dice, policy}) =>
        policy.role === CONST.POLICY.ROLE.ADMIN && (() => device.actions.updateGeneralSettings(policy.id, `Studio ${dice.roll(1e6)}`)),
};
