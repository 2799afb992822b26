import {CONST} from '@/CONST';
import type {Report, Transaction} from '@/types';
import type {RecordStore} from '../../../server/records/RecordStore';
import {findDifferences} from '../compareRecords';
import type {World} from './scene';
import {type Charge, listCharges, listPaidWith} from './steps/cards';

const {ACTIONS, STATUS_NUM, TYPE, UNREPORTED_REPORT_ID} = CONST.REPORT;
const {SMART} = CONST.LEDGERRA_CARD.LIMIT_TYPES;

const add = (amounts: number[]) => amounts.reduce((sum, amount) => sum + amount, 0);
const amountOf = ({amount, modifiedAmount}: Transaction) => 0 - Number(modifiedAmount ?? amount);

/** The company still has each of its charges, as it was, in its own books or in nobody's. */
function auditCard(store: RecordStore, charges: Charge[]): string[] {
    const [{card}] = charges as [Charge];
    const expenses = listPaidWith(store, card);
    const days = new Set(charges.map(({created}) => created.slice(0, 10)));
    const strayed = expenses.filter(({created, modifiedCreated, reimbursable, reportID = ''}) => {
        const report = store.getReport(reportID);
        const isAtHome = reportID === UNREPORTED_REPORT_ID || (report?.type === TYPE.EXPENSE && report.policyID === expenses[0]?.payingPolicyID);
        return !isAtHome || reimbursable !== false || !days.has((modifiedCreated || created).slice(0, 10));
    });
    const {limitType, unapprovedExpenseLimit = 0} = card.nameValuePairs ?? {};
    // A smart limit opens again with each approval.
    const spent = limitType === SMART ? Math.max(...charges.map(({unapprovedAfter}) => unapprovedAfter)) : add(charges.map(({amount}) => amount));
    return [
        ...findDifferences(add(expenses.map(amountOf)), add(charges.map(({amount}) => amount)), `paid with card ${card.cardID}`),
        ...strayed.map(({transactionID}) => `expense ${transactionID} of card ${card.cardID} has strayed`),
        ...(spent > unapprovedExpenseLimit ? [`card ${card.cardID} has spent ${spent}`] : []),
    ];
}

/** No more is due, or has been paid, than the last approver has seen. */
function auditDue(store: RecordStore, {reportID, statusNum, total = 0, nonReimbursableTotal = 0}: Report, seen: ReadonlyMap<string, number>): string[] {
    const isApproved = statusNum === STATUS_NUM.APPROVED || statusNum === STATUS_NUM.REIMBURSED;
    const approval = store.actions
        .listNamed(reportID, ACTIONS.TYPE.APPROVED)
        .toSorted((one, other) => one.created.localeCompare(other.created))
        .at(-1);
    const approved = seen.get(approval?.reportActionID ?? '');
    const due = nonReimbursableTotal - total;
    return isApproved && approved !== undefined && due > approved ? [`report ${reportID} repays ${due}, and ${approved} was approved`] : [];
}

/** @param seen by the action of an approval, what the approver's device has shown as due */
export function auditCompanyMoney(world: World, reports: Report[], seen: ReadonlyMap<string, number>): string[] {
    const {store} = world.server.services;
    const byCard = Map.groupBy(listCharges(world), ({card}) => card.cardID);
    return [...[...byCard.values()].flatMap((charges) => auditCard(store, charges)), ...reports.flatMap((report) => auditDue(store, report, seen))];
}
