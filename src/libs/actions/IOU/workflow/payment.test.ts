import '../../../../../tests/network/serverAddress';
import {CONST} from '@/CONST';
import {IntlStore} from '@/languages/IntlStore';
import {ADA, anInvoice, anInvoiceRoom, aWorkspace, signInWith, TOM, WORKSPACE_ID} from '../../../../../tests/builders';
import {server, settle, setUpTestApp} from '../../../../../tests/network/testApp';
import {payInvoice} from './payment';

const {BUSINESS_BANK_ACCOUNT, DEBIT_CARD, PERSONAL_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;

setUpTestApp();
beforeAll(() => IntlStore.load('en'));

const pay = async (options: Partial<Parameters<typeof payInvoice>[0]>) => {
    payInvoice({paymentMethodType: CONST.IOU.PAYMENT_TYPE.LEDGERRA, chatReport: anInvoiceRoom(), invoiceReport: anInvoice(), ...options});
    await settle();
    return server.requests.find(({command}) => command === 'PayInvoice')?.parameters;
};

test.each([
    [PERSONAL_BANK_ACCOUNT, {bankAccountID: '7'}],
    [BUSINESS_BANK_ACCOUNT, {bankAccountID: '7'}],
    [DEBIT_CARD, {fundID: '7'}],
])('an invoice is paid from the %s that was chosen', async (paymentMethod, expected) => {
    await signInWith({reports: [anInvoiceRoom(), anInvoice()]}, TOM);
    const {bankAccountID, fundID} = (await pay({methodID: 7, paymentMethod})) ?? {};
    expect({bankAccountID, fundID}).toEqual(expected);
});

test.each([
    ['their own company pays', 'B2', undefined],
    ['the company that has sent it does not pay itself', WORKSPACE_ID, expect.any(String)],
])('when somebody pays as a business, %s', async (_what, id, made) => {
    const activePolicy = aWorkspace({id, role: 'admin', employeeList: {}});
    await signInWith({workspaces: [activePolicy], reports: [anInvoiceRoom(), anInvoice()]}, id === WORKSPACE_ID ? ADA : TOM);
    const receiver = id === WORKSPACE_ID ? ADA : TOM;
    const chatReport = anInvoiceRoom({invoiceReceiver: {type: 'individual', accountID: receiver.accountID}});
    expect((await pay({payAsBusiness: true, activePolicy, chatReport}))?.policyID).toEqual(made);
});
