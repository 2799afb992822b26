import {CONST} from '@/CONST';
import {isPaid} from '@/libs/model/ReportUtils/facts/states';
import type {Report} from '@/types';
import type {Records} from '../../records/Records';
import {removePreview} from '../../records/reports/reportPlaces';
import {tellTravelers} from '../../records/reports/trips';
import {removeExpense, removeReport, tellOfDeletion} from '../expenses/changeSteps';

/**
 * What was spent on a cancelled booking is paid back, so nobody claims it any more, on whichever report it lies by now. What has been repaid or is in
 * the books stays, and its report says that the booking has gone.
 */
export function cancelPurchase(records: Records, room: Report, bookingID: string, words: string, now: string): void {
    const {accountID, store} = records;
    const step = {accountID, now, records, store};
    for (const transactionID of store.listTransactionsOfOwner(room.ownerAccountID ?? accountID)) {
        const transaction = store.getTransaction(transactionID);
        if (transaction?.receipt?.reservationList?.[0]?.reservationID !== bookingID) {
            continue;
        }
        const report = store.getReport(transaction.reportID ?? '');
        if (report && (isPaid(report) || report.isExportedToIntegration)) {
            tellTravelers(records, report.reportID, words, now);
            continue;
        }
        removeExpense(step, transactionID, report);
        tellOfDeletion(step, report, transaction);
        // Each booking begins with a report of its own. Others may have joined it there.
        const isOfBooking = report?.chatReportID === room.reportID && (report.statusNum ?? 0) <= CONST.REPORT.STATUS_NUM.SUBMITTED;
        if (isOfBooking && store.listTransactionsOfReport(report.reportID).length === 0) {
            removePreview(records, report);
            removeReport(step, report.reportID);
        }
    }
}
