/*
 * Draws the pages under settings and expects no faults.
 */
import {drawPages, isOfSettings} from './drawPages';
import {setUpPhoneApp} from './phoneApp';

const app = setUpPhoneApp();

test('pages of the settings draw on a phone', async () => {
    const {count, faults} = await drawPages(app, isOfSettings);
    // An empty selection would pass the next check unnoticed.
    expect(count).toBeGreaterThan(20);
    expect(faults).toEqual([]);
});
