/*
 * Draws the accounting pages of a workspace and expects no faults.
 */
import {drawPages, isOfAccounting} from './drawPages';
import {setUpPhoneApp} from './phoneApp';

const app = setUpPhoneApp();

test('pages of the accounting systems draw on a phone', async () => {
    const {count, faults} = await drawPages(app, isOfAccounting);
    // Without a minimum, a filter that matches nothing would pass.
    expect(count).toBeGreaterThan(20);
    expect(faults).toEqual([]);
});
