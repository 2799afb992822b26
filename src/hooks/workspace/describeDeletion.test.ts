import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {createMemoryStorage} from '@/korund/storage/memory';
import {IntlStore} from '@/languages/IntlStore';
import {getDomainNameForPolicy} from '@/libs/model/PolicyUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {Card, Report} from '@/types';
import {ADA, anExpenseReport, anInvoice, anInvoiceRoom, aWorkspace, BEN, STATE, signInWith} from '../../../tests/builders';
import {describeDeletion} from './describeDeletion';
import {describeOpenReportsOf} from './sumUpOpenReports';

beforeAll(async () => {
    Korund.init({keys: KORUNDKEYS, storage: createMemoryStorage()});
    await IntlStore.load('en');
});

const aCard = (cardID: number, bank: string): Card =>
    ({cardID, bank, accountID: BEN.accountID, state: CONST.LEDGERRA_CARD.STATE.OPEN, domainName: getDomainNameForPolicy(aWorkspace().id)}) as Card;

test.each<[what: string, reports: Partial<Report>[], banks: string[], expected: RegExp]>([
    [
        'what is owed in each currency',
        [STATE.submitted, STATE.approved, {...STATE.submitted, currency: 'EUR'}],
        [],
        /^3 reports with \$120\.00 and €60\.00 in total/,
    ],
    ['not what is still a draft, or paid', [STATE.open, STATE.paid], [], /^$/],
    [
        'the cards that end',
        [],
        [CONST.LEDGERRA_CARD.BANK, CONST.LEDGERRA_CARD.BANK, 'vcf'],
        /^2 Ledgerra Cards will be deactivated\. One company card will be unassigned/,
    ],
])('the question before a deletion names %s', async (_what, reports, banks, expected) => {
    const policy = aWorkspace({reimbursementChoice: CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_MANUAL});
    await signInWith({workspaces: [policy], reports: reports.map((fields, index) => anExpenseReport({reportID: `70${index}`, total: -6000, ...fields}))});
    await Korund.set(KORUNDKEYS.CARD_LIST, Object.fromEntries(banks.map((bank, index) => [index + 1, aCard(index + 1, bank)])));
    const [, ...rest] = describeDeletion(policy, translateLocal).split('\n\n');
    expect(rest.join('\n\n')).toMatch(expected);
});

test('the question before a deletion names what customers owe the workspace, and what it owes as a customer itself', async () => {
    const policy = aWorkspace();
    const [own, other] = [anInvoiceRoom(), anInvoiceRoom({reportID: '81', policyID: 'B2', invoiceReceiver: {type: 'business', policyID: policy.id}})];
    const invoices = [
        anInvoice({total: -6000}),
        anInvoice({reportID: '131', total: -6000, ...STATE.paid}),
        anInvoice({reportID: '132', total: -1000, policyID: 'B2', chatReportID: other.reportID}),
        anInvoice({reportID: '133', total: -500, policyID: 'B2', chatReportID: '82'}),
    ];
    await signInWith({workspaces: [policy], reports: [own, other, ...invoices]});
    const ask = () => describeDeletion(policy, translateLocal).split('\n\n').slice(1);
    expect(ask()).toEqual([expect.stringMatching(/^2 invoices for \$70\.00 in total haven't been paid/)]);
});

test('the question before somebody leaves names what is still to be paid to them', async () => {
    const policy = aWorkspace({reimbursementChoice: CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_MANUAL});
    const reports = [BEN, BEN, ADA].map(({accountID}, index) =>
        anExpenseReport({reportID: `70${index}`, total: -6000, ownerAccountID: accountID, ...(index ? STATE.approved : STATE.paid)}),
    );
    await signInWith({workspaces: [policy], reports});
    const ask = (accountID: number | undefined, workspace = policy) => describeOpenReportsOf([accountID], workspace, translateLocal);
    const without = {...policy, reimbursementChoice: CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO};
    expect([ask(BEN.accountID), ask(undefined), ask(BEN.accountID, without)]).toEqual([
        "One report with $60.00 hasn't been approved or paid yet.",
        undefined,
        undefined,
    ]);
});
