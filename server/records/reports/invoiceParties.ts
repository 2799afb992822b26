import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import type {KorundKey} from '@/korund/types';
import type {Report} from '@/types';
import type {RecordStore} from '../RecordStore';
import {policyOf} from './moneyReports';

// An invoice is a document: it names both sides as they were called at the time, whatever has become of them.

/** A name, with an address below it. */
export type Party = {text: string; note?: string};

export type Parties = {sender: Party; customer: Party};

/** No device has a record under this key. */
const keyOf = (reportID: string) => `partiesOfInvoice_${reportID}` as KorundKey<Parties>;

/** People write a phone number without the domain that makes it a login. */
const getAddress = (store: RecordStore, accountID: number | null | undefined) => Str.removeSMSDomain(store.getDetails(accountID || 0).login ?? '');

export function describePerson(store: RecordStore, accountID: number | null | undefined): Party {
    const [{displayName}, address] = [store.getDetails(accountID || 0), getAddress(store, accountID)];
    return displayName && displayName !== address ? {text: displayName, note: address} : {text: address};
}

function describeSender(store: RecordStore, invoice: Report): Party {
    const policy = policyOf({store}, invoice);
    const {companyName, companyWebsite} = policy?.invoice ?? {};
    return {text: companyName || policy?.name || invoice.policyName || '', note: companyWebsite};
}

/** Invoices lie in a room that is kept for their customer. */
function describeCustomer(store: RecordStore, {chatReportID = ''}: Report): Party {
    const receiver = store.getReport(chatReportID)?.invoiceReceiver;
    if (receiver?.type !== CONST.REPORT.INVOICE_RECEIVER_TYPE.BUSINESS) {
        return describePerson(store, receiver?.accountID);
    }
    const business = store.getPolicy(receiver.policyID);
    return {text: business?.name ?? receiver.policyName ?? '', note: getAddress(store, business?.ownerAccountID)};
}

export const getParties = (store: RecordStore, invoice: Report): Parties =>
    store.get(keyOf(invoice.reportID)) ?? {sender: describeSender(store, invoice), customer: describeCustomer(store, invoice)};

/** When it is sent, and when it is paid: that may be by somebody else than it was meant for. */
export function noteParties(store: RecordStore, invoice: Report): void {
    store.set(keyOf(invoice.reportID), {...getParties(store, invoice), customer: describeCustomer(store, invoice)});
}
