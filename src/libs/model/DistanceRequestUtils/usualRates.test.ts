import {CONST} from '@/CONST';
import {convert} from '../../../../server/records/reports/exchangeRates';
import {getRateForP2P} from '.';

const KILOMETERS_IN_MILE = 1.609;

test('a drive is worth about as much in every currency', () => {
    const unusual = Object.keys(CONST.CURRENCY).flatMap((code) => {
        const {rate, unit} = getRateForP2P(code, undefined);
        // For a thousand, as small change gets lost.
        const perMile = (convert(rate * 1000, code, 'USD') / 1000) * (unit === CONST.CUSTOM_UNITS.DISTANCE_UNIT_KILOMETERS ? KILOMETERS_IN_MILE : 1);
        return perMile > 35 && perMile < 170 ? [] : [`${code}: ${perMile / 100} dollars a mile`];
    });
    // There the tax office counts the wear of the car alone.
    expect(unusual).toEqual([expect.stringMatching('HUF')]);
});
