// Runs twice: with the locale formatting of a browser, and with the little that phones have (jest.config.js).
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {IntlStore} from '@/languages';
import * as CurrencyUtils from '@/libs/text/CurrencyUtils';
import * as DateUtils from '@/libs/text/DateUtils';
import {intlPolyfill} from '@/libs/text/intlPolyfill';
import {fromLocaleDigit, toLocaleDecimal, toLocaleDigit, toLocaleOrdinal} from '@/libs/text/LocaleDigitUtils';
import {addSMSDomainIfPhoneNumber, formatPhoneNumber, parsePhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {format, formatToParts} from '@/libs/text/NumberFormatUtils';
import {formatList, translateLocal} from '.';

/** Some languages put blanks that don't break between a number and what belongs to it. */
const plain = (text: string) => text.replace(/[\u00A0\u202F]/g, ' ');

/**
 * A Saturday, and 18:05 in Berlin, which is one hour ahead of UTC in January. The expected texts
 * below are worked out from this moment: "yesterday" is 30 January, and in Auckland it is already
 * Sunday, 1 February.
 */
const NOW = new Date('2026-01-31T17:05:00Z');
const ZONE = 'Europe/Berlin';

// getLocaleDigits and the list formats keep what they have once worked out, so the polyfill has to
// be in place before the first test formats anything.
beforeAll(async () => {
    intlPolyfill();
    Korund.init({keys: KORUNDKEYS});
});

beforeEach(() => {
    // Dates and timers stand still at NOW, so "Today" and "3 days ago" don't depend on the day of
    // the run. The three functions that stay real let queued asynchronous work go on, which tests
    // that await a locale or a Korund write could otherwise wait for in vain.
    jest.useFakeTimers({now: NOW, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask']});
});

// Real timers are back before the beforeAll of the next block runs, so the locales loaded there
// don't meet a clock that stands still.
afterEach(() => {
    jest.useRealTimers();
});

// One row of expected texts per locale, with ordinary blanks, because the tests pass their results
// through plain() where a language may put others. The entries of "dates" and "times" stand in the
// order of the patterns and datetimes in the tests that use them. Spanish, Italian and Polish
// group digits only from five on: 1234,50 has no separator, but the million in "number" has two.
describe.each([
    {
        locale: CONST.LOCALES.EN,
        dollars: '$1,234.50',
        yen: '¥1,235',
        euros: '€1,234.50',
        noSymbol: '1,234.50',
        short: '$50 $50.25',
        rate: '$0.725',
        number: '-1,000,000.5',
        dates: ['Jan 5', 'Jan 5, 2026', 'Monday, January 5, 2026', '2026-01-05'],
        times: ['Today at 6:05 PM', 'yesterday at 8:00 PM', 'Jan 5, 9:15 AM', 'Dec 24, 2025, 10:15 AM'],
        ago: '3 days ago',
        list: 'Ann, Bo, and Cy',
    },
    {
        locale: CONST.LOCALES.DE,
        dollars: '1.234,50 $',
        yen: '1.235 ¥',
        euros: '1.234,50 €',
        noSymbol: '1.234,50',
        short: '50 $ 50,25 $',
        rate: '0,725 $',
        number: '-1.000.000,5',
        dates: ['5. Jan.', '5. Jan. 2026', 'Montag, 5. Januar 2026', '2026-01-05'],
        times: ['Heute um 18:05', 'gestern um 20:00', '5. Jan., 09:15', '24. Dez. 2025, 10:15'],
        ago: 'vor 3 Tagen',
        list: 'Ann, Bo und Cy',
    },
    {
        locale: CONST.LOCALES.JA,
        dollars: '$1,234.50',
        yen: '￥1,235',
        euros: '€1,234.50',
        noSymbol: '1,234.50',
        short: '$50 $50.25',
        rate: '$0.725',
        number: '-1,000,000.5',
        dates: ['1月5日', '2026年1月5日', '2026年1月5日月曜日', '2026-01-05'],
        times: ['今日の18:05', '昨日の20:00', '1月5日 09:15', '2025年12月24日 10:15'],
        ago: '3日前',
        list: 'Ann、Bo、Cy',
    },
    {
        locale: CONST.LOCALES.PT_BR,
        dollars: 'US$ 1.234,50',
        yen: 'JP¥ 1.235',
        euros: '€ 1.234,50',
        noSymbol: '1.234,50',
        short: 'US$ 50 US$ 50,25',
        rate: 'US$ 0,725',
        number: '-1.000.000,5',
        dates: ['5 de jan.', '5 de jan. de 2026', 'segunda-feira, 5 de janeiro de 2026', '2026-01-05'],
        times: ['Hoje às 18:05', 'ontem às 20:00', '5 de jan., 09:15', '24 de dez. de 2025, 10:15'],
        ago: 'há 3 dias',
        list: 'Ann, Bo e Cy',
    },
    {
        locale: CONST.LOCALES.ES,
        dollars: '1234,50 US$',
        yen: '1235 JPY',
        euros: '1234,50 €',
        noSymbol: '1234,50',
        short: '50 US$ 50,25 US$',
        rate: '0,725 US$',
        number: '-1.000.000,5',
        dates: ['5 ene', '5 ene 2026', 'lunes, 5 de enero de 2026', '2026-01-05'],
        times: ['Hoy a las 18:05', 'ayer a las 20:00', '5 ene, 09:15', '24 dic 2025, 10:15'],
        ago: 'hace 3 días',
        list: 'Ann, Bo y Cy',
    },
    {
        locale: CONST.LOCALES.FR,
        dollars: '1 234,50 $US',
        yen: '1 235 JPY',
        euros: '1 234,50 €',
        noSymbol: '1 234,50',
        short: '50 $US 50,25 $US',
        rate: '0,725 $US',
        number: '-1 000 000,5',
        dates: ['5 janv.', '5 janv. 2026', 'lundi 5 janvier 2026', '2026-01-05'],
        times: ['Aujourd’hui à 18:05', 'hier à 20:00', '5 janv., 09:15', '24 déc. 2025, 10:15'],
        ago: 'il y a 3 jours',
        list: 'Ann, Bo et Cy',
    },
    {
        locale: CONST.LOCALES.IT,
        dollars: '1234,50 USD',
        yen: '1235 JPY',
        euros: '1234,50 €',
        noSymbol: '1234,50',
        short: '50 USD 50,25 USD',
        rate: '0,725 USD',
        number: '-1.000.000,5',
        dates: ['5 gen', '5 gen 2026', 'lunedì 5 gennaio 2026', '2026-01-05'],
        times: ['Oggi alle 18:05', 'ieri alle 20:00', '5 gen, 09:15', '24 dic 2025, 10:15'],
        ago: '3 giorni fa',
        list: 'Ann, Bo e Cy',
    },
    {
        locale: CONST.LOCALES.NL,
        dollars: 'US$ 1.234,50',
        yen: 'JP¥ 1.235',
        euros: '€ 1.234,50',
        noSymbol: '1.234,50',
        short: 'US$ 50 US$ 50,25',
        rate: 'US$ 0,725',
        number: '-1.000.000,5',
        dates: ['5 jan', '5 jan 2026', 'maandag 5 januari 2026', '2026-01-05'],
        times: ['Vandaag om 18:05', 'gisteren om 20:00', '5 jan, 09:15', '24 dec 2025, 10:15'],
        ago: '3 dagen geleden',
        list: 'Ann, Bo en Cy',
    },
    {
        locale: CONST.LOCALES.PL,
        dollars: '1234,50 USD',
        yen: '1235 JPY',
        euros: '1234,50 €',
        noSymbol: '1234,50',
        short: '50 USD 50,25 USD',
        rate: '0,725 USD',
        number: '-1 000 000,5',
        dates: ['5 sty', '5 sty 2026', 'poniedziałek, 5 stycznia 2026', '2026-01-05'],
        times: ['Dzisiaj o 18:05', 'wczoraj o 20:00', '5 sty, 09:15', '24 gru 2025, 10:15'],
        ago: '3 dni temu',
        list: 'Ann, Bo i Cy',
    },
    {
        locale: CONST.LOCALES.ZH_HANS,
        dollars: 'US$1,234.50',
        yen: 'JP¥1,235',
        euros: '€1,234.50',
        noSymbol: '1,234.50',
        short: 'US$50 US$50.25',
        rate: 'US$0.725',
        number: '-1,000,000.5',
        dates: ['1月5日', '2026年1月5日', '2026年1月5日星期一', '2026-01-05'],
        times: ['今天 下午 6:05', '昨天 下午 8:00', '1月5日 09:15', '2025年12月24日 10:15'],
        ago: '3 天前',
        list: 'Ann、Bo和Cy',
    },
])('$locale', ({locale, dollars, yen, euros, noSymbol, short, rate, number, dates, times, ago, list}) => {
    beforeAll(async () => {
        // The amount, date and list functions take no locale and write in the one loaded last, so
        // this has to happen before the row's tests.
        await IntlStore.load(locale);
    });

    it('writes amounts', () => {
        // Amounts are hundredths whatever the currency: 123450 is 1,234.50 dollars. Yen have no
        // smaller unit, so the same amount is 1234.5 yen and is rounded up to 1,235.
        expect(plain(CurrencyUtils.convertToDisplayString(123450, 'USD'))).toBe(dollars);
        expect(plain(CurrencyUtils.convertToDisplayString(123450, 'JPY'))).toBe(yen);
        expect(plain(CurrencyUtils.convertToDisplayString(123450, 'EUR'))).toBe(euros);
        expect(plain(CurrencyUtils.convertToDisplayStringWithoutCurrency(123450, 'USD'))).toBe(noSymbol);
        // The short form leaves out a fraction of zero and keeps any other: 5000 gives "$50", 5025
        // gives "$50.25".
        expect(plain(`${CurrencyUtils.convertToShortDisplayString(5000, 'USD')} ${CurrencyUtils.convertToShortDisplayString(5025, 'USD')}`)).toBe(short);
        // A rate may hold fractions of a cent. 72.5 hundredths are 0.725, and the third decimal
        // must not be rounded away.
        expect(plain(CurrencyUtils.convertAmountToDisplayString(72.5, 'USD'))).toBe(rate);
    });

    // JavaScript reads a text like "2026-01-05" as midnight in UTC. Written in a zone west of it,
    // the day would become 4 January.
    it('writes days without moving them into a zone', () => {
        const {MONTH_DAY_ABBR_FORMAT, MONTH_DAY_YEAR_ABBR_FORMAT, LONG_DATE_FORMAT_WITH_WEEKDAY, FNS_FORMAT_STRING} = CONST.DATE;
        const patterns = [MONTH_DAY_ABBR_FORMAT, MONTH_DAY_YEAR_ABBR_FORMAT, LONG_DATE_FORMAT_WITH_WEEKDAY, FNS_FORMAT_STRING];
        // The last pattern is the form for storing, so it gives the same text in every row, while
        // the others follow the language.
        expect(patterns.map((pattern) => DateUtils.formatWithUTCTimeZone('2026-01-05', pattern))).toEqual(dates);
    });

    it("writes times in the reader's zone", () => {
        // Berlin adds an hour to each: 17:05 today becomes 18:05, and 19:00 on 30 January becomes
        // 20:00 yesterday. The last one lies in another year than NOW, which is why its expected
        // text names the year.
        const datetimes = ['2026-01-31 17:05:00.000', '2026-01-30 19:00:00.000', '2026-01-05 08:15:00.000', '2025-12-24 09:15:00.000'];
        // The last argument asks for the form within a sentence. Only the second entry has it,
        // hence "yesterday" in small letters next to "Today".
        const written = datetimes.map((datetime, index) => plain(DateUtils.datetimeToCalendarTime(datetime, ZONE, false, index === 1)));
        expect(written).toEqual(times);
        // Exactly three days before NOW, to the minute, so no rounding is involved.
        expect(DateUtils.datetimeToRelative('2026-01-28 17:05:00.000')).toBe(ago);
    });

    it('joins lists', () => {
        expect(formatList(['Ann', 'Bo', 'Cy'])).toBe(list);
    });

    it('knows its digits and signs, there and back', () => {
        // Symbols are turned one at a time, so the result has the locale's sign and decimal mark
        // but no group separators.
        const written = [...'-1000000.5'].map((symbol) => toLocaleDigit(locale, symbol)).join('');
        expect(plain(format(locale, -1000000.5))).toBe(number);
        // Takes the group separators out of the expected number: a mark between a digit and three
        // more digits goes, the decimal mark stays because a single digit follows it. German
        // "-1.000.000,5" becomes "-1000000,5".
        expect(written).toBe(number.replace(/(?<=\d)[., ](?=\d{3})/g, ''));
        expect([...written].map((symbol) => fromLocaleDigit(locale, symbol)).join('')).toBe('-1000000.5');
        // toLocaleDecimal has no locale parameter and uses the current one, so this holds only
        // because the row's locale was loaded. The percent sign passes through untouched.
        expect(toLocaleDecimal('19.5%')).toBe(`19${toLocaleDigit(locale, '.')}5%`);
        // Characters without a counterpart are refused instead of being passed on. The message
        // lists the ASCII symbols, so it is the same in each locale.
        expect(() => toLocaleDigit(locale, 'a')).toThrow('"a" must be in ["0","1","2","3","4","5","6","7","8","9",".","-",","]');
    });

    // Two kinds of platform that don't tell the parts: one lacks the function, the other has it
    // but returns the whole number as one integer part. formatToParts has to work out the parts
    // itself in both.
    it.each([
        ['has no parts', undefined],
        ['gives the bare number as its only part', (number: number) => [{type: 'integer', value: String(number)}]],
    ])('tells the parts of a number where the platform %s', (_case, value) => {
        // Taken before the platform's function is replaced, as the measure for the parts that are
        // worked out without it.
        const withParts = formatToParts(locale, -1000000.5);
        const {formatToParts: platformFunction} = Intl.NumberFormat.prototype;
        // The property has to stay writable, or the assignment that puts the platform's function
        // back would throw.
        Object.defineProperty(Intl.NumberFormat.prototype, 'formatToParts', {value, configurable: true, writable: true});
        const ownParts = formatToParts(locale, -1000000.5);
        // Put back before the expectations, so that one that fails doesn't leave later tests with
        // the replaced function.
        Intl.NumberFormat.prototype.formatToParts = platformFunction;
        // These are the three types that getLocaleDigits looks up. Only the first part of each is
        // compared, as it also takes the first.
        for (const type of ['decimal', 'group', 'minusSign']) {
            expect(ownParts.find((part) => part.type === type)).toEqual(withParts.find((part) => part.type === type));
        }
    });
});

describe('phone numbers', () => {
    // The country code decides between the two forms: a number with the same code is written
    // without it, another one with "+" and its code. Emails and names hold neither the SMS domain
    // nor digits alone, so they are returned before any parsing.
    it.each([
        ['a login of the own country', 1, '+15005550006@sms.ledgerra.com', '(500) 555-0006'],
        ['an American number in Germany', 49, '+15005550006@sms.ledgerra.com', '+1 500-555-0006'],
        ['a German number in Germany', 49, '+4930901820', '030 901820'],
        ['a Brazilian number in Brazil', 55, '+5511961234567', '(11) 96123-4567'],
        ['a Japanese number in Japan', 81, '+81312345678', '03-1234-5678'],
        ['an email', 1, 'ann@example.com', 'ann@example.com'],
        ['a name', 1, 'Ann Lee', 'Ann Lee'],
        ['nothing', 1, '', ''],
    ])('shows %s', async (_case, countryCode, login, shown) => {
        // formatPhoneNumber reads the setting at the moment of the call, so the write has to be
        // awaited first.
        await Korund.set(KORUNDKEYS.COUNTRY_CODE, countryCode);
        // The blank in "Ann Lee" comes back as one that doesn't break, like those within numbers,
        // and plain() undoes that.
        expect(plain(formatPhoneNumber(login))).toBe(shown);
    });

    it('refuses a country code that was typed twice', () => {
        const parsed = parsePhoneNumber('+115005550006');
        // "+11" and ten digits match the pattern for a doubled code. Cutting off "+1" leaves
        // 15005550006 as the national part, so the international form shows the second 1, while
        // e164 keeps the text as it was typed.
        expect(parsed).toMatchObject({valid: false, possible: false, number: {international: '+1 15005550006', e164: '+115005550006'}});
        // Since the number is no longer possible, it gets no SMS domain and stays as it was typed.
        expect(addSMSDomainIfPhoneNumber('+115005550006')).toBe('+115005550006');
    });

    it('makes logins of numbers, and of numbers only', () => {
        // The login is built from the e164 form, so brackets, blanks and hyphens don't get into
        // it.
        expect(addSMSDomainIfPhoneNumber('+1 (500) 555-0006')).toBe('+15005550006@sms.ledgerra.com');
        expect(addSMSDomainIfPhoneNumber('ann@example.com')).toBe('ann@example.com');
        expect(addSMSDomainIfPhoneNumber('Ann')).toBe('Ann');
    });
});

describe('ordinals', () => {
    // The plural rules choose the ending, not the last digit alone: 21 and 101 count as "one", but
    // 11 and 111 as "other", and so get "th".
    it.each([
        [1, '1st'],
        [2, '2nd'],
        [3, '3rd'],
        [4, '4th'],
        [11, '11th'],
        [12, '12th'],
        [13, '13th'],
        [21, '21st'],
        [101, '101st'],
        [111, '111th'],
    ])('writes %d as %s', (number, written) => {
        expect(toLocaleOrdinal('en', number)).toBe(written);
    });

    it('has words up to ten', () => {
        // 11 has no word of its own, so it falls back to the number with its ending even though
        // words were asked for.
        expect([toLocaleOrdinal('en', 3, true), toLocaleOrdinal('en', 11, true)]).toEqual(['Third', '11th']);
    });

    it('end as the language has it', async () => {
        await IntlStore.load('fr');
        const written = {
            de: '1. 2. 21.',
            es: '1º 2º 21º',
            fr: '1er 2e 21e',
            it: '1º 2º 21º',
            ja: '1日 2日 21日',
            nl: '1e 2e 21e',
            pl: '1. 2. 21.',
            'pt-BR': '1º 2º 21º',
            'zh-hans': '1号 2号 21号',
        } as const;
        // English is left out because "written" has no entry for it.
        for (const locale of Object.values(CONST.LOCALES).filter((one) => one !== 'en')) {
            await IntlStore.load(locale);
            // 21 shows whether a language goes by the last digit, as English does with "21st".
            // French has "1er" but "21e", because only 1 itself is "one" there.
            expect([1, 2, 21].map((number) => toLocaleOrdinal(locale, number)).join(' ')).toBe(written[locale]);
        }
        // The tests that follow without loading a locale use the current one, so English is put
        // back.
        await IntlStore.load('en');
    });
});

describe('amounts as they are stored', () => {
    it('are hundredths, rounded as people expect', () => {
        // 1.005 times 100 is slightly less than 100.5 in floating point, and plain rounding would
        // give 100. The expected 101 is what a person gets on paper.
        expect([12.5, 1.005, 0.285, -3.1].map(CurrencyUtils.convertToBackendAmount)).toEqual([1250, 101, 29, -310]);
        expect(CurrencyUtils.convertToFrontendAmountAsString(1250, 'USD')).toBe('12.50');
        // Yen are stored as hundredths too, so 1200 is 12 yen, written without decimals.
        expect(CurrencyUtils.convertToFrontendAmountAsString(1200, 'JPY')).toBe('12');
        expect(CurrencyUtils.convertToFrontendAmountAsString(undefined)).toBe('');
        // A currency whose only sign is its code, like CHF, gives an empty text, and so does an
        // unknown code. The label then consists of the code alone.
        expect(['USD', 'EUR', 'JPY', 'CHF', 'nope'].map(CurrencyUtils.getCurrencySymbol)).toEqual(['$', '€', '¥', '', '']);
        expect(['USD', 'CHF'].map(CurrencyUtils.getCurrencyLabel)).toEqual(['USD - $', 'CHF']);
        expect(['USD', 'JPY'].map(CurrencyUtils.getCurrencyUnit)).toEqual([100, 1]);
    });
});

it("takes a currency's sign from the server, because not every phone has it", async () => {
    // Three cases: SEK takes the sign of the list, CHF has its own code as a sign, which the label
    // doesn't repeat, and EUR is not in the list and falls back to the platform's sign.
    await Korund.set(KORUNDKEYS.CURRENCY_LIST, {SEK: {name: 'Krona', symbol: 'Kr.'}, CHF: {name: 'Franc', symbol: 'CHF'}});
    expect(['SEK', 'CHF', 'EUR'].map(CurrencyUtils.getCurrencyLabel)).toEqual(['SEK - Kr.', 'CHF', 'EUR - €']);
    // Korund keeps its values between tests, so the list is taken out again.
    await Korund.set(KORUNDKEYS.CURRENCY_LIST, null);
});

describe('stored times', () => {
    it('move by milliseconds and keep their order as texts', () => {
        const time = '2026-01-01 00:00:00.000';
        const before = DateUtils.subtractMillisecondsFromDateTime(time, 1);
        // One millisecond back from midnight crosses day, month and year at once. A shift into a
        // local zone on the way would show in the hours.
        expect(before).toBe('2025-12-31 23:59:59.999');
        // Compares texts, not dates. That works because each field has a fixed width and the
        // largest unit comes first.
        expect(before < time).toBe(true);
        expect(DateUtils.addMillisecondsFromDateTime(before, 1)).toBe(time);
        // A time that is already in the stored form comes back unchanged.
        expect(DateUtils.getDBTime(time)).toBe(time);
    });
});

describe('times in English', () => {
    beforeAll(async () => {
        await IntlStore.load('en');
    });

    it("are those of another person's zone", () => {
        // Without a datetime the current moment is taken: 17:05 UTC is 6:05 on the next day in
        // Auckland, which is 13 hours ahead in its summer.
        const there = DateUtils.getLocalDateFromDatetime(undefined, 'Pacific/Auckland');
        expect(plain(`${DateUtils.formatToDayOfWeek(there)} ${DateUtils.formatToLocalTime(there)}`)).toBe('Sunday 6:05 AM');
        // The local getters of the returned Date give the wall clock of the other zone, which is
        // what the formatters above rely on.
        expect([there.getDate(), there.getHours()]).toEqual([1, 6]);
        expect(DateUtils.getZoneAbbreviation(NOW, 'America/Los_Angeles')).toBe('PST');
    });

    it.each(['', 'soon'])('are empty for a record that holds "%s"', (datetime) => {
        const {datetimeToCalendarTime, datetimeToRelative, formatToLongDateWithWeekday, formatWithUTCTimeZone} = DateUtils;
        // The first writer is wrapped because it needs a zone as well. The others are called with
        // the text alone.
        const writers = [(text: string) => datetimeToCalendarTime(text, ZONE), datetimeToRelative, formatToLongDateWithWeekday, formatWithUTCTimeZone];
        expect(writers.map((write) => write(datetime))).toEqual(['', '', '', '']);
    });

    it("are the device's own for a zone that it doesn't know", () => {
        // Intl throws a RangeError for a zone name it doesn't know, so these functions must not
        // hand one through.
        const [zone, datetime] = ['Mars/Olympus', '2026-01-05 09:15:00.000'];
        expect(DateUtils.datetimeToCalendarTime(datetime, zone, true)).toBe(DateUtils.datetimeToCalendarTime(datetime, undefined));
        expect(DateUtils.formatToLocalTime(DateUtils.getLocalDateFromDatetime(undefined, zone))).toBe(DateUtils.formatToLocalTime(NOW));
        expect(DateUtils.getZoneAbbreviation(NOW, zone)).toBe('');
    });

    // Parts that are zero are left out: a day and a minute have no "0 hours" between them. Days
    // are not gathered into months, so 12 March is 40 days away.
    it.each([
        ['2026-01-31T19:35:00Z', '2 hours, 30 minutes', 'en'],
        ['2026-02-01T17:06:00Z', '1 day, 1 minute', 'en'],
        ['2026-03-12T17:05:00Z', '40 days', 'en'],
        ['2026-01-31T19:35:00Z', '2時間 30分', 'ja'],
    ] as const)('last until %s: %s', async (end, duration, locale) => {
        await IntlStore.load(locale);
        // translateLocal writes in the current language, so the row's locale has to be loaded
        // before this call.
        expect(DateUtils.getFormattedDurationBetweenDates(translateLocal, NOW, new Date(end))).toBe(duration);
        await IntlStore.load('en');
    });
});

describe('local dates of forms', () => {
    // 12 AM is hour 0 and 12 PM is hour 12. Only the time is taken from the first text and only
    // the day from the second, so the 10:00 in the second row and the 31 January in the last are
    // dropped.
    it.each([
        ['09:30 PM', '2026-02-01', '2026-02-01 21:30:00'],
        ['12:05 AM', '2026-02-01 10:00:00', '2026-02-01 00:05:00'],
        ['12:05 PM', '2026-02-01', '2026-02-01 12:05:00'],
        ['2026-01-31 17:30:00', '2026-02-01', '2026-02-01 17:30:00'],
    ])('joins %s and %s', (time, date, joined) => {
        expect(DateUtils.combineDateAndTime(time, date)).toBe(joined);
    });

    it('tells what lies ahead', () => {
        // The clock stands still, so "soon" stays exactly one hour ahead through the whole test,
        // and both calls of getEndOfToday give the same text.
        const soon = DateUtils.getOneHourFromNow();
        expect(DateUtils.isTimeAtLeastOneMinuteInFuture({dateTimeString: soon})).toBe(true);
        expect(DateUtils.isValidStartEndTimeRange({startTime: DateUtils.getStartOfToday(), endTime: DateUtils.getEndOfToday()})).toBe(true);
        // A range without length is refused: the end has to come after the start.
        expect(DateUtils.isValidStartEndTimeRange({startTime: soon, endTime: soon})).toBe(false);
        expect(DateUtils.getDateFromStatusType(CONST.CUSTOM_STATUS_TYPES.AFTER_TODAY)).toBe(DateUtils.getEndOfToday());
    });
});

describe('time zones', () => {
    // Platforms may report a zone by an older name. It is replaced by the name in present use for
    // the same zone, and "automatic" is kept as it was.
    it.each([
        ['Europe/Berlin', 'Europe/Berlin'],
        ['Asia/Calcutta', 'Asia/Kolkata'],
        ['US/Pacific', 'America/Los_Angeles'],
    ])('offers %s as %s', (selected, supported) => {
        expect(DateUtils.formatToSupportedTimezone({automatic: true, selected})).toEqual({automatic: true, selected: supported});
    });
});
