/*
 * Checks that a computation which asked for a number too early follows the library's arrival and
 * then gives the formatted number.
 */
import {Computation} from '@/korund';
import {loadPhoneNumbers, parsePhoneNumber} from './index.web';

test('in a browser, what was computed before the numbering plans came is computed again', async () => {
    const national = new Computation(() => parsePhoneNumber('+14155550100').number?.national);
    expect(national.get()).toBeUndefined();
    await loadPhoneNumbers();
    expect(national.get()).toBe('(415) 555-0100');
});
