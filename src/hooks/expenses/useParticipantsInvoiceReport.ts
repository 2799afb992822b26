/*
 * Searches the invoice rooms for the first that has the given receiver and sending workspace and
 * is not archived. The result is undefined when no room fits.
 */
import {CONST} from '@/CONST';
import {useComputed} from '@/hooks/store/useComputed';
import {isArchivedNonExpenseReport, isArchivedReport} from '@/libs/model/ReportUtils';
import {getReportNameValuePairs, getReportsOfChatType} from '@/libs/records/reports';
import type {InvoiceReceiver, Report} from '@/types';

/** The room in which a workspace sends invoices to a person or another workspace. */
export function useParticipantsInvoiceReport(
    receiverID: string | number | undefined,
    receiverType: InvoiceReceiver['type'],
    policyID: string | undefined,
): Report | undefined {
    return useComputed(
        () =>
            getReportsOfChatType(CONST.REPORT.CHAT_TYPE.INVOICE).find((room) => {
                const {invoiceReceiver} = room;
                // A room without a receiver drops out here too, so the `in` below has an object to
                // look into.
                if (invoiceReceiver?.type !== receiverType || room.policyID !== policyID) {
                    return false;
                }
                // A receiver is known by an account or by a workspace. The latter's `policyID` is
                // not the room's own, which belongs to the sender.
                const ownReceiverID = 'accountID' in invoiceReceiver ? invoiceReceiver.accountID : invoiceReceiver.policyID;
                // The comparison is strict: an account ID of 7 is not found by the text '7'.
                return ownReceiverID === receiverID && !isArchivedNonExpenseReport(room, isArchivedReport(getReportNameValuePairs(room.reportID)));
            }),
        [receiverID, receiverType, policyID],
    );
}
