/*
 * Checks how texts are looked up, how plural forms are chosen, what happens when a text is
 * missing, how lists are joined and how zone offsets are worked out without the platform. The
 * tests share the state of IntlStore: a table stays usable by its locale's name once loaded, and
 * the locale loaded last is the current one. Some tests therefore put their own loader into
 * LANGUAGES, load that locale and then load English again. The replaced loaders stay in place for
 * the tests after them.
 */
import {enUS} from 'date-fns/locale/en-US';
import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {IntlStore} from '@/languages';
import {en} from '@/languages/en';
import {LANGUAGES} from '@/languages/languages';
import {Log} from '@/libs/base/Log';
import {withZoneOffsets} from '@/libs/text/intlPolyfill';
import type {Locale} from '@/types';
import {formatList, formatMessageElementList, translate, translateLocal} from '.';

beforeAll(async () => {
    Korund.init({keys: KORUNDKEYS});
    // Has to come before the first load: as long as there is no language, the key itself is
    // returned instead of an error.
    expect(translateLocal('common.yes')).toBe('common.yes');
    await IntlStore.load('en');
});

describe('translate', () => {
    it('gives texts, and composed texts with the values as they were passed', () => {
        expect(translate('en', 'common.yes')).toBe('Yes');
        expect(translate('en', 'iou.submitsTo', {name: 'Ann'})).toBe('Submits to Ann');
        expect(translate('en', 'common.error.characterLimitExceedCounter', 12, 10)).toBe('Character limit exceeded (12/10)');
        expect(translate('en', 'delegate.role')).toBe('');
    });

    // The texts are the English ones, since no other table is loaded yet, but the rules are those
    // of the row's language. French and Brazilian Portuguese count 0 as singular, and the singular
    // text has a fixed "1". Japanese has only "other", and the Polish "few" for 3 is missing here,
    // so "other" takes its place.
    it.each<[Locale, number, string]>([
        ['en', 1, '1 UDD added'],
        ['en', 0, '0 UDDs added'],
        ['en', 2, '2 UDDs added'],
        ['fr', 0, '1 UDD added'],
        ['pt-BR', 0, '1 UDD added'],
        ['ja', 1, '1 UDDs added'],
        ['pl', 3, '3 UDDs added'],
    ])('chooses the plural form of %s for %d', (locale, count, text) => {
        expect(translate(locale, 'workspace.intacct.userDimensionsAdded', {count})).toBe(text);
    });

    it('takes the further forms of a language that has them, and the last one for those it leaves out', async () => {
        // Polish puts 5 into "many", which is empty here, so the form "other" has to step in and
        // gives "5 dni".
        const dayCount = () => ({one: '1 dzień', few: (count: number) => `${count} doby`, many: '', other: (count: number) => `${count} dni`});
        LANGUAGES.pl = async () => ({table: {...en, common: {...en.common, dayCount}}, dates: enUS});
        await IntlStore.load('pl');
        await IntlStore.load('en');
        expect([1, 3, 5].map((count) => translate('pl', 'common.dayCount', {count}))).toEqual(['1 dzień', '3 doby', '5 dni']);
    });

    it('refuses a plural without a number', () => {
        // What a caller without types could pass.
        const untyped = translate as unknown as (locale: Locale, key: string, ...values: unknown[]) => string;
        // Without a count there is nothing to choose a form by. A count given as text is refused
        // as well, not converted.
        expect(() => untyped('en', 'workspace.people.makeAdmin')).toThrow("Invalid plural form for 'workspace.people.makeAdmin'");
        expect(() => untyped('en', 'workspace.people.makeAdmin', {count: '2'})).toThrow("Invalid plural form for 'workspace.people.makeAdmin'");
    });

    describe('with a text that the language lacks', () => {
        beforeAll(async () => {
            // An empty text counts as missing.
            LANGUAGES.es = async () => ({table: {...en, common: {...en.common, yes: ''}}, dates: enUS});
            await IntlStore.load('es');
            await IntlStore.load('en');
        });

        it('throws while the app is being made', () => {
            expect(() => translate('es', 'common.yes')).toThrow('common.yes was not found in the es locale');
        });

        it('shows the key to people who use the app, marks it for staff, and reports it', async () => {
            // Outside production a missing text throws, as in the test above. This switch leads to
            // the gentler way.
            jest.replaceProperty(CONFIG, 'IS_IN_PRODUCTION', true);
            const alert = jest.spyOn(Log, 'alert').mockImplementation(() => {});
            // The email of the session decides who is looking: others see the key, staff see the
            // marker.
            await Korund.merge(KORUNDKEYS.SESSION, {email: 'ann@example.com'});
            expect(translate('es', 'common.yes')).toBe('common.yes');
            await Korund.merge(KORUNDKEYS.SESSION, {email: `bo${CONST.EMAIL.LEDGERRA_EMAIL_DOMAIN}`});
            expect(translate('es', 'common.yes')).toBe(CONST.MISSING_TRANSLATION);
            expect(alert).toHaveBeenCalledWith('common.yes was not found in the es locale');
        });
    });
});

describe('lists', () => {
    it('joins texts as the language does', () => {
        expect([[], ['A'], ['A', 'B'], ['A', 'B', 'C']].map(formatList)).toEqual(['', 'A', 'A and B', 'A, B, and C']);
    });

    it('keeps elements as they are and puts texts between them', () => {
        const ann = {kind: 'userMention', content: 'Ann', accountID: 1};
        const bo = {kind: 'userMention', content: 'Bo', accountID: 2};
        // The elements go back in by position, not by their text, so they keep fields such as
        // accountID.
        expect(formatMessageElementList([ann, bo])).toEqual([ann, {kind: 'text', content: ' and '}, bo]);
        expect(formatMessageElementList([])).toEqual([]);
    });
});

describe('what phones lack', () => {
    it('tells how far time zones are from UTC like the browser', () => {
        const options = {timeZone: '', timeZoneName: 'longOffset'} as const;
        // The wrapped constructor is used beside the platform's own, so both can be asked the same
        // questions.
        const own = withZoneOffsets(Intl.DateTimeFormat);
        // Winter, summer, and the minutes around the European change of clocks at 01:00 UTC on 29
        // March, when Berlin goes from +01:00 to +02:00.
        const dates = ['2026-01-01T00:00:00Z', '2026-07-01T23:59:59.999Z', '2026-03-29T00:59:00Z', '2026-03-29T01:00:00Z'].map((time) => new Date(time));
        // Includes offsets that are not whole hours, such as +05:45 in Kathmandu, and +14:00,
        // where the date differs from that of UTC for most of the day.
        for (const timeZone of ['Europe/Berlin', 'America/Los_Angeles', 'Asia/Kolkata', 'Asia/Kathmandu', 'Pacific/Kiritimati', 'America/St_Johns']) {
            const [browserFormat, ownFormat] = [Intl.DateTimeFormat, own].map((Format) => new Format('en-US', {...options, timeZone}));
            const offsets = (format?: Intl.DateTimeFormat) => dates.map((date) => format?.format(date).split('GMT')[1]);
            expect(offsets(ownFormat)).toEqual(offsets(browserFormat));
        }
        // Options that don't ask for an offset have to give the platform's usual result.
        expect(new own('de', {dateStyle: 'long', timeZone: 'UTC'}).format(dates[0])).toBe('1. Januar 2026');
    });
});
