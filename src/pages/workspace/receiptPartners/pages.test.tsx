/*
 * Runs three of the receipt partner pages through the shared testPages with the same starting
 * records. Each case gives a title, a page, the controls to use, the requests to expect, an
 * address and what the partner's record holds in the end.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {aWorkspace, WORKSPACE_ID} from '../../../../tests/builders';
import {ADA, BEN} from '../../../../tests/builders/people';
import {testPages} from '../../../../tests/pages/testPages';
import {ChangeReceiptBillingAccountPage, InviteReceiptPartnerPolicyPage, WorkspaceReceiptPartnersPage} from '.';

/**
 * One member is linked and one has never been invited, so the invite case can show both sides: the
 * first keeps LINKED, the second becomes INVITED. Its button counts three, because workspace
 * members without an entry here count as not invited too.
 */
const employees = {[ADA.login]: {status: 'LINKED'}, [BEN.login]: {status: 'NONE'}} as const;

testPages(
    {
        records: () => ({workspaces: [aWorkspace({receiptPartners: {enabled: true, uber: {enabled: true, organizationName: 'Studio', employees}}})]}),
        // A function, so the store is read when it is called and not when the table of cases is
        // built.
        read: () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID))?.receiptPartners?.uber,
        params: {integration: 'uber'},
    },
    [
        [
            'new members are invited by themselves',
            WorkspaceReceiptPartnersPage,
            ['switch Invite new members automatically'],
            [['ToggleWorkspaceUberAutoInvite', {enabled: true}]],
            '',
            {autoInvite: true},
        ],
        [
            "everybody who isn't there yet is invited",
            InviteReceiptPartnerPolicyPage,
            ['button Invite 3 members', 'button Got it'],
            ['InviteWorkspaceEmployeesToUber'],
            /^back to .*receipt-partners$/,
            {employees: {[ADA.login]: {status: 'LINKED'}, [BEN.login]: {status: 'INVITED'}}},
        ],
        [
            'another account pays',
            ChangeReceiptBillingAccountPage,
            [`option ${BEN.displayName}`],
            [['SetWorkspaceUberCentralBill', {email: BEN.login}]],
            /^back/,
            {centralBillingAccountEmail: BEN.login},
        ],
    ],
);
