/*
 * Checks that listAnswers still offers a way to be paid when the report is archived. It signs in
 * with an archived expense report that waits for a bank account, and expects exactly one answer.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {createMemoryStorage} from '@/korund/storage/memory';
import * as build from '../../../../../tests/builders';
import {listAnswers} from './answers';

const {REIMBURSEMENT_QUEUED} = CONST.REPORT.ACTIONS.TYPE;

// The store must be ready before the test signs in and listAnswers reads from it; memory storage
// keeps the data within the run.
beforeAll(() => Korund.init({keys: KORUNDKEYS, storage: createMemoryStorage()}));

test('whoever is paid by a workspace that is gone can still say where the money goes', async () => {
    const report = build.anExpenseReport({...build.STATE.paid, isWaitingOnBankAccount: true});
    const action = build.anAction(REIMBURSEMENT_QUEUED, {paymentType: CONST.IOU.PAYMENT_TYPE.VBBA});
    await build.signInWith({reports: [report], actions: {[report.reportID]: [action]}, archived: [report]});
    expect(listAnswers(action, report.reportID).map(({value}) => value)).toEqual(['bankAccount']);
});
