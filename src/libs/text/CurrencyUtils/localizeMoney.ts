import {CONST} from '@/CONST';
import {STORED_UNITS} from '@/common/currency';
import {memoize} from '@/libs/base/memoize';
import {getDistinctCurrencySymbol} from './amounts';
import {convertAmountToDisplayString} from './display';

const ENGLISH_MONEY = /^([^\d\s.,-]+)\s?(\d[\d,]*(?:\.\d+)?)$/;

/** Another device, or the server, may have written the code where this one has a sign. */
const findCurrency = memoize(
    (symbol: string) => {
        const currencies = Object.values(CONST.CURRENCY);
        return currencies.find((currency) => currency === symbol) ?? currencies.find((currency) => getDistinctCurrencySymbol(currency) === symbol);
    },
    {monitoringName: 'findCurrency'},
);

/**
 * Money that is stored as an English text, "$1,075.50", as the user writes it: "1.075,50 $". The rate of a unit keeps its parts of a cent. Any other text
 * stays as it is.
 */
export function localizeMoney(text: string): string {
    const [, symbol = '', number = ''] = ENGLISH_MONEY.exec(text) ?? [];
    const currency = symbol && findCurrency(symbol);
    return currency ? convertAmountToDisplayString(Number(number.replaceAll(',', '')) * STORED_UNITS, currency) : text;
}
