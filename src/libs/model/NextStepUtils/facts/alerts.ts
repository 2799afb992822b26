/** Alerts are English in every language, like the steps that the server writes. */
import {CONST} from '@/CONST';
import type {NextStep} from '@/types';

export function buildOptimisticNextStepForPreventSelfApprovalsEnabled(): NextStep {
    return {
        type: 'alert',
        icon: CONST.NEXT_STEP.ICONS.HOURGLASS,
        message: [
            {text: "Oops! Looks like you're submitting to "},
            {text: 'yourself', type: 'next-step-email'},
            {text: '. Approving your own reports is '},
            {text: 'forbidden', type: 'next-step-email'},
            {text: ' by your workspace. Please submit this report to someone else or contact your admin to change the person you submit to.'},
        ],
    };
}

export function buildOptimisticNextStepForStrictPolicyRuleViolations(): NextStep {
    return {
        type: 'alert',
        icon: CONST.NEXT_STEP.ICONS.HOURGLASS,
        message: [{text: 'Waiting for you to fix the issues. Your admins have restricted submission of expenses with violations.'}],
    };
}
