import {CONST} from '@/CONST';
import {anExpense, anExpenseChat, anInvoiceRoom, aWorkspace, signInWith, TOM, WORKSPACE_ID} from '../../../../../tests/builders';
import {startModel} from '../../../../../tests/setup/startModel';
import {describeConfirmationForm} from './form';

const {CREATE} = CONST.IOU.ACTION;
const {INVOICE, SPLIT, SUBMIT} = CONST.IOU.TYPE;

startModel();

test.each([
    ['an expense of the workspace', SUBMIT, [{reportID: anExpenseChat().reportID, isPolicyExpenseChat: true}], true],
    ['an invoice to somebody new', INVOICE, [{accountID: TOM.accountID}, {policyID: WORKSPACE_ID, isSender: true}], true],
    ['an invoice into its room', INVOICE, [{reportID: anInvoiceRoom().reportID}], true],
    ['what friends share', SPLIT, [{accountID: TOM.accountID}], false],
])('whether tax is shown before sending: %s', async (_what, iouType, participants, expected) => {
    await signInWith({workspaces: [aWorkspace({tax: {trackingEnabled: true}})], reports: [anExpenseChat(), anInvoiceRoom()]});
    const question = {action: CREATE, iouType, participants, transaction: anExpense(), reportID: '', shouldShowLumireadFields: true};
    expect(describeConfirmationForm(question).shouldShowTax).toBe(expected);
});
