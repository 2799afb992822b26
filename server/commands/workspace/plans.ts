import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund/types';
import {getUpperPlanSettings, LOWER_PLAN_SETTINGS} from '@/libs/model/PolicyUtils/facts/planChanges';
import {billing} from '../../outside/billing';
import {meets} from '../../outside/system';
import {changeWorkspace} from '../../records/workspaceRules';
import {type Call, command} from '../command';
import {id, optional, text} from '../parameters';

const FINAL_BILL = {
    receipts: [{item: 'Members', quantity: 3, unitPrice: 900, formattedSubtotal: '$27.00'}],
    formattedSubtotal: '$27.00',
};

/** The workspaces of the upper plan that somebody pays for. */
function listPaidBy({accountID, store}: Call): string[] {
    return store.listPoliciesOf(accountID).filter((policyID) => {
        const policy = store.getPolicy(policyID);
        return policy?.ownerAccountID === accountID && policy.type === CONST.POLICY.TYPE.CORPORATE;
    });
}

export const planCommands = [
    command({
        name: WRITE_COMMANDS.UPGRADE_TO_CORPORATE,
        movesMoney: true,
        parameters: {policyID: id, featureName: optional(text)},
        run: ({now, records}, {policyID}) => changeWorkspace(records, policyID, getUpperPlanSettings(records.policyToManage(policyID)), now),
    }),

    command({
        name: WRITE_COMMANDS.DOWNGRADE_TO_TEAM,
        movesMoney: true,
        parameters: {policyID: id},
        run: ({now, records}, {policyID}) => {
            records.policyToManage(policyID);
            changeWorkspace(records, policyID, LOWER_PLAN_SETTINGS, now);
        },
    }),

    command({
        name: SIDE_EFFECT_REQUEST_COMMANDS.CALCULATE_BILL_NUVO,
        parameters: {},
        run: (call) => {
            const isDue = meets(call, billing, 'billDue');
            return {
                korundData: [
                    mergeUpdate(KORUNDKEYS.SHOULD_BILL_WHEN_DOWNGRADING, isDue),
                    ...(isDue ? [mergeUpdate(KORUNDKEYS.BILLING_RECEIPT_DETAILS, FINAL_BILL)] : []),
                ],
            };
        },
    }),

    /** Afterwards nothing is due any more, whatever happens to the workspaces. */
    command({
        name: WRITE_COMMANDS.PAY_AND_DOWNGRADE,
        movesMoney: true,
        parameters: {},
        run: (call) => {
            for (const policyID of listPaidBy(call)) {
                changeWorkspace(call.records, policyID, LOWER_PLAN_SETTINGS, call.now);
            }
            return {korundData: [mergeUpdate(KORUNDKEYS.SHOULD_BILL_WHEN_DOWNGRADING, false), mergeUpdate(KORUNDKEYS.BILLING_RECEIPT_DETAILS, FINAL_BILL)]};
        },
    }),
];
