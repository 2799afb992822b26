import {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund/types';
import {getUpperPlanSettings, LOWER_PLAN_SETTINGS} from '@/libs/model/PolicyUtils/facts/planChanges';
import {isVorrantPolicy} from '@/libs/model/PolicyUtils/facts/plans';
import {formatMoney} from '../../records/reports/moneyReports';
import {describePolicy} from '../../records/views';
import {findFinalBill, sendBill} from '../../records/workspaces/billing';
import {findPayer} from '../../records/workspaces/domains';
import {type Bill, getSubscription, listPaidWorkspaces} from '../../records/workspaces/subscriptions';
import {changeWorkspace} from '../../records/workspaces/workspaceRules';
import {disconnect} from '../accounting/disconnect';
import {command} from '../command';
import {id, optional, text} from '../parameters';
import {Refusal} from '../Refusal';
import {deleteWorkspace, requireNoBalance} from './deletion';

/** The accounting systems of the upper plan. */
const {NETSUITE, QBD, SAGE_INTACCT} = CONST.POLICY.CONNECTIONS.NAME;
const {BILLING_RECEIPT_DETAILS, SHOULD_BILL_WHEN_DOWNGRADING} = KORUNDKEYS;

const describeBill = ({currency, lines, month, total}: Bill) =>
    mergeUpdate(BILLING_RECEIPT_DETAILS, {
        receipts: lines.map(({description, amount}) => ({description, formattedAmount: formatMoney(amount, currency)})),
        formattedAmount: formatMoney(total, currency),
        billingMonth: month,
    });

export const planCommands = [
    command({
        name: READ_COMMANDS.OPEN_WORKSPACE_PLAN_PAGE,
        parameters: {policyID: id},
        run: ({accountID, records, store}, {policyID}) => {
            records.policyToManage(policyID);
            const subscription = getSubscription(store, accountID);
            return {
                korundData: [
                    ...describePolicy(store, accountID, policyID),
                    ...(subscription ? [mergeUpdate(KORUNDKEYS.NVP_PRIVATE_SUBSCRIPTION, subscription)] : []),
                ],
            };
        },
    }),

    command({
        name: WRITE_COMMANDS.UPGRADE_TO_CORPORATE,
        movesMoney: true,
        parameters: {policyID: id, featureName: optional(text)},
        run: ({now, records}, {policyID}) => {
            const policy = records.policyToManage(policyID);
            // Another admin was quicker, and may have set limits of their own by now.
            if (!isVorrantPolicy(policy)) {
                changeWorkspace(records, policyID, getUpperPlanSettings(policy), now);
            }
        },
    }),

    command({
        name: WRITE_COMMANDS.DOWNGRADE_TO_TEAM,
        movesMoney: true,
        parameters: {policyID: id},
        run: ({now, records, store}, {policyID}) => {
            const {ownerAccountID} = records.policyToManage(policyID);
            if (store.getOwn(ownerAccountID ?? 0, KORUNDKEYS.ACCOUNT)?.canDowngrade === false) {
                throw Refusal.notAllowed('Its owner has committed to the upper plan for a year.');
            }
            changeWorkspace(records, policyID, LOWER_PLAN_SETTINGS, now);
            for (const name of [NETSUITE, QBD, SAGE_INTACCT]) {
                disconnect(records, records.policy(policyID), name, now);
            }
        },
    }),

    command({
        name: SIDE_EFFECT_REQUEST_COMMANDS.CALCULATE_BILL_NUVO,
        parameters: {},
        run: ({now, records}) => {
            const bill = findFinalBill(records, now);
            return {korundData: [mergeUpdate(SHOULD_BILL_WHEN_DOWNGRADING, !!bill), ...(bill ? [describeBill(bill)] : [])]};
        },
    }),

    /** Ends the subscription, and with it the last workspace. */
    command({
        name: WRITE_COMMANDS.PAY_AND_DOWNGRADE,
        movesMoney: true,
        changesAccess: true,
        parameters: {},
        run: (call) => {
            const {accountID, now, records, store} = call;
            const bill = findFinalBill(records, now);
            if (!bill) {
                throw new Refusal('Nothing is due.');
            }
            const paid = listPaidWorkspaces(store, accountID);
            // Before the card is charged for the last time.
            for (const policy of paid) {
                requireNoBalance(policy);
            }
            sendBill(call, records.as(findPayer(store, accountID)), bill, now);
            for (const {id: policyID} of paid) {
                deleteWorkspace(call, policyID);
            }
            return {korundData: [mergeUpdate(SHOULD_BILL_WHEN_DOWNGRADING, false), describeBill(bill)]};
        },
    }),
];
