/*
 * Runs the invoices page and its two editing pages through the shared page test, each case with
 * its steps and what should come of them. The cases cover opening a detail, saving a name,
 * completing a website and refusing one, where no request is expected.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {setAuthToken} from '@/libs/network/NetworkStore';
import {aWorkspace, WORKSPACE_ID} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {WorkspaceInvoicesPage, WorkspaceInvoicingDetailsName, WorkspaceInvoicingDetailsWebsite} from '.';

beforeEach(() => setAuthToken('token'));

testPages(
    {
        // Invoices are switched on because the pages are guarded by that feature.
        records: () => ({workspaces: [aWorkspace({areInvoicesEnabled: true, invoice: {companyName: 'Acme'}})]}),
        // Returns just the invoice, so the last item of a case names only details such as
        // companyName.
        read: () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID))?.invoice,
    },
    [
        ['the details open', WorkspaceInvoicesPage, ['button Company website'], [], /company-website$/],
        [
            'a name',
            WorkspaceInvoicingDetailsName,
            ['textbox Company name = Acme & Sons', 'button Save'],
            ['UpdateInvoiceCompanyName'],
            /^back to .*invoices$/,
            {companyName: 'Acme & Sons'},
        ],
        [
            'a website is completed',
            WorkspaceInvoicingDetailsWebsite,
            ['textbox Company website = acme.dev', 'button Save'],
            ['UpdateInvoiceCompanyWebsite'],
            /^back/,
            {companyWebsite: 'http://acme.dev'},
        ],
        ['what is no website stays in the field', WorkspaceInvoicingDetailsWebsite, ['textbox Company website = acme', 'button Save'], [], ''],
    ],
);
