/*
 * Compares the decimals that the app decides and shows with the server's own currency list, while
 * Intl.NumberFormat is made to disagree. The reader and the language are set once; after each test
 * the real formatter returns and the stored list is cleared, so that no test inherits either.
 */
import {CONST} from '@/CONST';
import {getSmallestStoredAmount, setCurrencyListReader} from '@/common/currency';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {IntlStore} from '@/languages';
import {getCurrencies} from '../../../../server/commands/currencies';
import {
    convertToDisplayString,
    convertToDisplayStringWithoutCurrency,
    convertToFrontendAmountAsString,
    describeNewDecimals,
    getCurrencyDecimals,
    getListedDecimals,
} from '.';

const currencies = getCurrencies();
const NodeNumberFormat = Intl.NumberFormat;

/**
 * Group separators go first, with their three digits: "1,234.50" becomes "1.50" and counts 2. A
 * lone "1,234" would count 3, so the amounts counted here stay small.
 */
const countDecimals = (text: string) => /[.,](\d+)\D*$/.exec(text.replace(/[.,]\d{3}(?=[.,])/g, ''))?.[1]?.length ?? 0;

beforeAll(async () => {
    Korund.init();
    setCurrencyListReader(getListedDecimals);
    await IntlStore.load('en');
});

afterEach(async () => {
    Intl.NumberFormat = NodeNumberFormat;
    await Korund.set(KORUNDKEYS.CURRENCY_LIST, null);
});

/** A device whose own table gives every currency these decimals. */
function useDeviceWith(decimals: number) {
    Intl.NumberFormat = new Proxy(NodeNumberFormat, {
        // The caller's options are spread last: fraction digits that the app passes win, and a
        // currency format without them shows the device's wrong ones.
        construct: (target, [locales, options]: [string, Intl.NumberFormatOptions | undefined]) =>
            new target(locales, {...(options?.style === 'currency' && {minimumFractionDigits: decimals, maximumFractionDigits: decimals}), ...options}),
    });
}

/** Every currency: what the server says, and what the app decides and shows. */
function compareWithServer() {
    // Two decimals give "2 2 2 2 1", none "0 0 0 0 100". A currency without listed decimals gets
    // -1, which no count can equal, so it fails.
    const rows = Object.entries(currencies).map(([code, {decimals = -1}]) => ({
        code,
        server: [decimals, decimals, decimals, decimals, decimals > 0 ? 1 : 100].join(' '),
        app: [
            getCurrencyDecimals(code),
            countDecimals(convertToDisplayString(1200, code)),
            countDecimals(convertToDisplayStringWithoutCurrency(1200, code)),
            countDecimals(convertToFrontendAmountAsString(1200, code)),
            getSmallestStoredAmount(code),
        ].join(' '),
    }));
    // An empty list would pass the next check without comparing anything.
    expect(rows.length).toBeGreaterThan(150);
    expect(rows.filter(({server, app}) => server !== app)).toEqual([]);
}

describe('the decimals of every currency', () => {
    it.each([0, 2, 4])('are those of the server on a device that thinks there are %i, before its list has come and after', async (decimals) => {
        useDeviceWith(decimals);
        compareWithServer();
        await Korund.set(KORUNDKEYS.CURRENCY_LIST, currencies);
        compareWithServer();
        expect(describeNewDecimals()).toBe('');
    });

    it('follow a server that has learned better', async () => {
        // Formatters may put a no-break space after the code, hence the replacement. 1250 is 12.5
        // units, which rounds to 13 without decimals.
        const texts = () => [convertToDisplayString(1250, 'HUF'), convertToDisplayString(1250, 'USD'), describeNewDecimals()].join(' ').replace(/\s/g, ' ');
        expect(texts()).toBe('HUF 13 $12.50 ');
        await Korund.set(KORUNDKEYS.CURRENCY_LIST, {...currencies, HUF: {name: 'Forint', symbol: 'Ft', decimals: 2}});
        expect(texts()).toBe('HUF 12.50 $12.50 HUF2');
    });

    it('are known for every currency that the app names', () => {
        expect(Object.keys(CONST.CURRENCY).filter((code) => currencies[code]?.decimals === undefined)).toEqual([]);
    });
});
