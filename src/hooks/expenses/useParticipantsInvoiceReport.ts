import {useMemo} from 'react';
import {CONST} from '@/CONST';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, memberKey} from '@/korund';
import {isArchivedNonExpenseReport, isArchivedReport, isInvoiceRoom} from '@/libs/model/ReportUtils';
import {createReportNameValuePairsSelector, mapKorundCollectionItems} from '@/libs/model/selectors';
import type {InvoiceReceiver, Report, ReportNameValuePairs} from '@/types';

/** Search results bring their type along; those of other kinds of reports say nothing about a room. */
function selectArchivedState(nameValuePairs: ReportNameValuePairs & {type?: string}): Pick<ReportNameValuePairs, 'private_isArchived'> | undefined {
    if (nameValuePairs.type !== undefined && nameValuePairs.type !== CONST.REPORT.TYPE.CHAT) {
        return undefined;
    }
    return {private_isArchived: nameValuePairs.private_isArchived};
}

const READ_ROOMS = {
    canBeMissing: true,
    selector: (reports: Collection<Report> | undefined) => mapKorundCollectionItems(reports, (report) => (isInvoiceRoom(report) ? report : undefined)),
};
const READ_ARCHIVED = {
    canBeMissing: true,
    selector: (nameValuePairs: Collection<ReportNameValuePairs> | undefined) => createReportNameValuePairsSelector(nameValuePairs, selectArchivedState),
};

/** The room in which a workspace sends invoices to a person or another workspace. */
export function useParticipantsInvoiceReport(
    receiverID: string | number | undefined,
    receiverType: InvoiceReceiver['type'],
    policyID: string | undefined,
): Report | undefined {
    const [rooms] = useKorundWithSnapshot(KORUNDKEYS.COLLECTION.REPORT, READ_ROOMS);
    const [archivedStates] = useKorundWithSnapshot(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, READ_ARCHIVED);
    return useMemo(
        () =>
            Object.values(rooms ?? {}).find((room) => {
                const {invoiceReceiver} = room ?? {};
                if (!room || !archivedStates || !invoiceReceiver || invoiceReceiver.type !== receiverType || room.policyID !== policyID) {
                    return false;
                }
                const isArchived = isArchivedReport(archivedStates[memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, room.reportID)]);
                const ownReceiverID = 'accountID' in invoiceReceiver ? invoiceReceiver.accountID : invoiceReceiver.policyID;
                return !isArchivedNonExpenseReport(room, isArchived) && ownReceiverID === receiverID;
            }),
        [rooms, archivedStates, receiverID, receiverType, policyID],
    );
}
