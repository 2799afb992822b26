import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {getNextSettlement} from '../records/banks/bankDays';
import {openReviewedAccounts} from '../records/banks/bankSetUps';
import {completeTransfer, isUnchanged, listDueTransfers, listUnreceived, returnTransfer} from '../records/banks/transfers';
import {askForAccount} from '../records/banks/waitingPayments';
import {reopenPayment} from '../records/reports/unpaidReports';
import type {Services} from '../Services';
import {meets, type OutsideSystem} from './system';

const {LEDGERRA, VBBA} = CONST.IOU.PAYMENT_TYPE;
const {STATE_NUM} = CONST.REPORT;

/** Money between banks is done once a day. Each transfer by itself: what fails with one must not hold up the others. */
export function settleTransfers(services: Services, time: number = services.clock.now()): void {
    const {clock, store} = services;
    const unreceived = listUnreceived(store, clock.now());
    for (const transfer of [...unreceived, ...listDueTransfers(store, time)]) {
        services.later(0, (recordsOf, now) => {
            if (!isUnchanged(store, transfer)) {
                return;
            }
            const records = recordsOf(transfer.payerID);
            const isUnreceived = unreceived.includes(transfer);
            const isReturned = isUnreceived || meets(services, bank, 'returnedPayment');
            const report = transfer.reportID ? store.getReport(transfer.reportID) : undefined;
            if (isReturned) {
                returnTransfer(records, transfer, now);
                if (report) {
                    reopenPayment(records, report, transfer.payerID, now, isUnreceived);
                }
            } else if (!completeTransfer(records, transfer, now)) {
                if (report && !report.isWaitingOnBankAccount) {
                    // They have removed their account since.
                    askForAccount(records, report.reportID, transfer.payerID, transfer.isToWallet ? LEDGERRA : VBBA, now);
                }
            } else if (report?.stateNum === STATE_NUM.BILLING) {
                records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, report.reportID), {stateNum: STATE_NUM.AUTOREIMBURSED});
            }
        });
    }
}

function settleEachDay(services: Services): void {
    const {clock} = services;
    clock.after(getNextSettlement(clock.now()) - clock.now(), () => {
        settleEachDay(services);
        settleTransfers(services);
        services.later(0, (recordsOf, now) => openReviewedAccounts(services.store, recordsOf, clock.now(), now));
    });
}

/** Where people and workspaces have their accounts. */
export const bank: OutsideSystem<'returnedPayment' | 'unknownAccount' | 'unknownCompany' | 'unknownOwner' | 'unknownPerson'> = {
    name: 'bank',
    troubles: ['returnedPayment', 'unknownAccount', 'unknownCompany', 'unknownOwner', 'unknownPerson'],
    resume: settleEachDay,
};
