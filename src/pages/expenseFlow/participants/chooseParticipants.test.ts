/*
 * Checks the destination that chooseParticipants returns and what it writes to the draft in the
 * store. Each test starts with a signed-in user, one workspace that can send invoices, a report of
 * each kind and a fresh manual draft of 1000. Some tests choose several times on that draft and
 * merge entered values in between, to see what a later choice keeps and what it clears.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {draftKey, getDraftTransaction, type IOUType, initMoneyRequest} from '@/libs/actions/IOU';
import type {TransactionParticipant} from '@/types';
import {aDM, anExpenseChat, anExpenseReport, anInvoiceRoom, aSelfDM, aWorkspace, BEN, MAYA, signInWith, TOM, WORKSPACE_ID} from '../../../../tests/builders';
import {chooseParticipants} from './chooseParticipants';

const {ACTION, OPTIMISTIC_TRANSACTION_ID: DRAFT, REQUEST_TYPE, TYPE} = CONST.IOU;
/**
 * The report on which the flow starts. Finding it on the draft afterwards means that the choice
 * did not move the expense.
 */
const BEGUN_ON = '999';

const [dm, chat, space, room, report] = [aDM(), anExpenseChat(), aSelfDM(), anInvoiceRoom(), anExpenseReport()];
const ben = {accountID: BEN.accountID, login: BEN.login, reportID: dm.reportID};
/**
 * Tom has no reportID, unlike Ben, so choosing him alone makes a new report ID necessary.
 */
const tom = {accountID: TOM.accountID, login: TOM.login};
const workspace = {accountID: 0, isPolicyExpenseChat: true, reportID: chat.reportID, policyID: WORKSPACE_ID};

const choose = (iouType: IOUType, ...receivers: TransactionParticipant[]) =>
    chooseParticipants({action: ACTION.CREATE, iouType, transactionID: DRAFT, reportID: BEGUN_ON}, receivers);
const readShares = () => Object.fromEntries(Object.entries(getDraftTransaction()?.splitShares ?? {}).map(([id, share]) => [id, share?.amount]));

Korund.init({keys: KORUNDKEYS});

beforeEach(async () => {
    await signInWith({workspaces: [aWorkspace({role: 'admin', employeeList: {}, areInvoicesEnabled: true})], reports: [dm, chat, space, room, report]});
    initMoneyRequest({reportID: BEGUN_ON, isFromGlobalCreate: true, newIouRequestType: REQUEST_TYPE.MANUAL});
    // Needed for the split test, since shares are worked out only for a draft with an amount.
    await Korund.merge(draftKey(DRAFT), {amount: 1000});
});

// Each row gives the type, the receivers, the expected destination and the report expected on the
// draft. The last two can differ: for Ben the flow goes on to his chat while the draft stays on
// '999'.
test.each([
    ['a person with a chat', TYPE.CREATE, [ben], {iouType: TYPE.SUBMIT, reportID: dm.reportID}, BEGUN_ON],
    ['a workspace, in place of the personal space', TYPE.TRACK, [workspace], {iouType: TYPE.SUBMIT, reportID: chat.reportID}, BEGUN_ON],
    ['the personal space', TYPE.CREATE, [{isSelfDM: true, reportID: space.reportID}], {iouType: TYPE.TRACK, reportID: space.reportID}, '0'],
    ['two people', TYPE.SPLIT, [ben, tom], {iouType: TYPE.SPLIT, reportID: BEGUN_ON}, BEGUN_ON],
])('choosing %s', (_whom, iouType, receivers, destination, draftReportID) => {
    expect([choose(iouType, ...receivers), getDraftTransaction()?.reportID]).toEqual([destination, draftReportID]);
});

test('category, tag, tax and report stay with the same workspace, and never follow the expense to a person', async () => {
    const entered = {category: 'Meals', tag: 'North', taxCode: 'VAT', reportID: report.reportID};
    choose(TYPE.CREATE, workspace);
    await Korund.merge(draftKey(DRAFT), entered);
    // The same workspace again, so nothing is cleared and the picked report stays.
    choose(TYPE.SUBMIT, workspace);
    expect(getDraftTransaction()).toMatchObject(entered);
    // Ben is not in that workspace, and the draft lies on an expense report picked for somebody
    // else, so it moves to his chat.
    choose(TYPE.SUBMIT, ben);
    expect(getDraftTransaction()).toMatchObject({category: '', tag: '', taxCode: '', reportID: dm.reportID});
});

test('a bill is shared evenly, and typed shares stay while the same people share', async () => {
    choose(TYPE.SPLIT, ben, tom);
    // 1000 does not divide by three, and the odd unit goes to Maya, who shares without being a
    // receiver.
    expect(readShares()).toEqual({[MAYA.accountID]: 334, [BEN.accountID]: 333, [TOM.accountID]: 333});
    await Korund.merge(draftKey(DRAFT), {splitShares: {[BEN.accountID]: {amount: 100, isModified: true}}});
    // Another order is no change: three sharers match two receivers plus the user.
    choose(TYPE.SPLIT, tom, ben);
    expect(readShares()[BEN.accountID]).toBe(100);
    // Three sharers no longer match one receiver plus the user, so the typed 100 gives way to 500
    // each.
    choose(TYPE.SPLIT, ben);
    expect(readShares()).toEqual({[MAYA.accountID]: 500, [BEN.accountID]: 500});
});

test('an invoice gets its sender, and somebody without a chat a report of their own', () => {
    const {reportID} = choose(TYPE.INVOICE, tom);
    expect(reportID).not.toBe(BEGUN_ON);
    expect(getDraftTransaction()).toMatchObject({reportID, participants: [tom, {policyID: WORKSPACE_ID, isSender: true, selected: false}]});
});
