import {IntlStore} from '@/languages';
import {formatAddress} from './addresses';
import {translateLocal} from './Localize';

beforeAll(() => IntlStore.load('en'));

test.each([
    [
        {street: '12 Canal Street\nFloor 2', city: 'Boston', state: 'MA', zip: '02110', country: 'US'},
        '12 Canal Street, Floor 2, Boston, MA 02110, United States',
    ],
    [{street: 'Hauptstraße 12\n', city: 'München', state: 'Bayern', zip: '80331', country: 'DE'}, 'Hauptstraße 12, 80331 München, Germany'],
    [{street: '3 Wharf Road', city: 'Exeter', state: 'Devon', zip: 'EX1 1AA', country: 'GB'}, '3 Wharf Road, Exeter, Devon EX1 1AA, United Kingdom'],
    [{city: 'Nowhere', country: 'Freeland'}, 'Nowhere, Freeland'],
])('%j is written in the order of its country', (address, expected) => {
    expect(formatAddress(address, translateLocal)).toBe(expected);
});
