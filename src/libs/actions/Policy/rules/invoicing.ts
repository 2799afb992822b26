import {WRITE_COMMANDS} from '@/COMMANDS';
import {inWorkspacePart} from '@/libs/actions/settings/workspacePlaces';
import {write} from '@/libs/network/API';
import {getAuthToken} from '@/libs/network/NetworkStore';
import {buildSilentUpdates} from './silentUpdates';

// What invoices say of the company. These settings have no place for an error.

export function updateInvoiceCompanyName(policyID: string, companyName: string): void {
    if (getAuthToken()) {
        write(WRITE_COMMANDS.UPDATE_INVOICE_COMPANY_NAME, {policyID, companyName}, buildSilentUpdates(inWorkspacePart(policyID, 'invoice'), {companyName}));
    }
}

export function updateInvoiceCompanyWebsite(policyID: string, companyWebsite: string): void {
    if (getAuthToken()) {
        const lists = buildSilentUpdates(inWorkspacePart(policyID, 'invoice'), {companyWebsite});
        write(WRITE_COMMANDS.UPDATE_INVOICE_COMPANY_WEBSITE, {policyID, companyWebsite}, lists);
    }
}
