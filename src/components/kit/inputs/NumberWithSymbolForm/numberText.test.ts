/*
 * Takes amounts as the app displays them, pastes them into an empty field and expects the same
 * number back, for each currency in each listed language.
 */
import {Korund} from '@/korund';
import {IntlStore} from '@/languages/IntlStore';
import {convertToDisplayString, getCurrencyDecimals, getDistinctCurrencySymbol} from '@/libs/text/CurrencyUtils';
import {toLocaleDigit} from '@/libs/text/LocaleDigitUtils';
import type {Locale} from '@/types';
import {getCurrencies} from '../../../../../server/commands/currencies';
import {changeNumber, readNumber} from './numberText';

const LANGUAGES = ['en', 'de', 'es', 'fr', 'it', 'ja', 'nl', 'pl', 'pt-BR', 'zh-hans'] as const satisfies readonly Locale[];

beforeAll(() => Korund.init());

test.each(LANGUAGES)('every amount that the app shows in %s can be pasted', async (locale) => {
    await IntlStore.load(locale);
    // Mismatches are gathered instead of failing at the first, so one run names every currency
    // that breaks.
    const wrong = Object.keys(getCurrencies()).flatMap((currency) => {
        const decimals = getCurrencyDecimals(currency);
        const rules = {decimals, keptDecimals: 2, maxLength: 8, decimalMark: toLocaleDigit(locale, '.'), symbol: getDistinctCurrencySymbol(currency)};
        // 123,400 stands for 1234, long enough for a group mark, and 1,200 for 12, which has none.
        return [123_400, 1_200].flatMap((amount) => {
            const shown = convertToDisplayString(amount, currency);
            const {text = ''} = changeNumber('', shown, rules);
            return Number(readNumber(text, rules)?.number) === amount / 100 ? [] : [`${shown} => ${text}`];
        });
    });
    expect(wrong).toEqual([]);
});
