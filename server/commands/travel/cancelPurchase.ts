import {CONST} from '@/CONST';
import type {Report} from '@/types';
import type {Records} from '../../records/Records';
import {removePreview} from '../../records/reports/reportPlaces';
import {listTripTransactions} from '../../records/reports/trips';
import {removeExpense, removeReport} from '../expenses/changeSteps';

/** What was spent on a cancelled booking is paid back, unless somebody is already looking at it. */
export function cancelPurchase(records: Records, room: Report, bookingID: string, now: string): void {
    const {accountID, store} = records;
    for (const transactionID of listTripTransactions(records, room.reportID)) {
        const transaction = store.getTransaction(transactionID);
        const report = store.getReport(transaction?.reportID ?? '');
        if (report?.statusNum === CONST.REPORT.STATUS_NUM.OPEN && transaction?.receipt?.reservationList?.[0]?.reservationID === bookingID) {
            removeExpense({accountID, now, records, store}, transactionID, report);
            removePreview(records, report);
            removeReport({accountID, now, records, store}, report.reportID);
        }
    }
}
