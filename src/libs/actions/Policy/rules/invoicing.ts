import {WRITE_COMMANDS} from '@/COMMANDS';
import {buildFieldUpdates, type Place} from '@/libs/actions/settings/buildFieldUpdates';
import {inWorkspace} from '@/libs/actions/settings/workspacePlaces';
import {write} from '@/libs/network/API';
import {getAuthToken} from '@/libs/network/NetworkStore';
import type {Policy} from '@/types';

/** What invoices say of the company. The workspace tells what is wrong with it, beside what is wrong with the account that invoices are paid to. */
function inInvoicingDetails(policyID: string): Place<NonNullable<Policy['invoice']>> {
    return (change, {errorFields, ...marks} = {}) => inWorkspace(policyID)({invoice: {...change, ...marks}}, errorFields ? {errorFields} : undefined);
}

export function updateInvoiceCompanyName(policyID: string, companyName: string): void {
    if (getAuthToken()) {
        write(WRITE_COMMANDS.UPDATE_INVOICE_COMPANY_NAME, {policyID, companyName}, buildFieldUpdates(inInvoicingDetails(policyID), {companyName}));
    }
}

export function updateInvoiceCompanyWebsite(policyID: string, companyWebsite: string): void {
    if (getAuthToken()) {
        const lists = buildFieldUpdates(inInvoicingDetails(policyID), {companyWebsite});
        write(WRITE_COMMANDS.UPDATE_INVOICE_COMPANY_WEBSITE, {policyID, companyWebsite}, lists);
    }
}
