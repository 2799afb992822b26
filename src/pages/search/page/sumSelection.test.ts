/*
 * Checks that ticked expenses add up to what was spent, whichever sign their kind of report
 * stores.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {anExpenseReport, anIOUReport, signInWith} from '../../../../tests/builders';
import {sumSelection} from './sumSelection';

const TRIP = anExpenseReport();
const DEBT = anIOUReport();
const NOWHERE = CONST.REPORT.UNREPORTED_REPORT_ID;

Korund.init({keys: KORUNDKEYS});

// First case: 900 + 300 + 200 = 1400, as only the IOU report keeps its sign. Second: 900 - 100 -
// 300 = 500, since a positive amount is a refund there.
test.each([
    [
        'purchases',
        [
            [TRIP.reportID, -900],
            [NOWHERE, -300],
            [DEBT.reportID, 200],
        ],
        1400,
    ],
    [
        'refunds, which lower it',
        [
            [TRIP.reportID, -900],
            [TRIP.reportID, 100],
            [NOWHERE, 300],
        ],
        500,
    ],
] as const)('the sum of %s', async (_what, expenses, total) => {
    await signInWith({reports: [TRIP, DEBT]});
    // The keys are 50, 51 and 52. An entry whose key equals its reportID would not be counted.
    const ticked = expenses.map(([reportID, amount], index) => [`5${index}`, {isSelected: true, reportID, amount, currency: 'USD'}]);
    expect(sumSelection(Object.fromEntries(ticked))).toEqual({count: 3, total, currency: 'USD'});
});
