/**
 * The phone's script engine formats numbers and dates, but it knows no plural rules, cannot join lists and doesn't tell how far
 * a time zone is from UTC. These are the rules of the app's languages and the missing offsets, in the form of the platform's own
 * formatters, reduced to what is asked of them.
 */

const languageOf = (locale: string) => locale.split('-')[0] ?? locale;

/** The words around the last item: of two items, and of more. */
const CONJUNCTIONS: Record<string, {pair: string; last: string; others?: string}> = {
    en: {pair: ' and ', last: ', and '},
    es: {pair: ' y ', last: ' y '},
    de: {pair: ' und ', last: ' und '},
    fr: {pair: ' et ', last: ' et '},
    it: {pair: ' e ', last: ' e '},
    ja: {pair: '、', last: '、', others: '、'},
    nl: {pair: ' en ', last: ' en '},
    pl: {pair: ' i ', last: ' i '},
    pt: {pair: ' e ', last: ' e '},
    zh: {pair: '和', last: '和', others: '、'},
};

/** In Spanish "y" becomes "e" before the sound that it makes itself: "Ana e Isabel". */
function inSpanish(conjunction: string, nextItem: string): string {
    return /^(i|hi(?!e))/i.test(nextItem) ? conjunction.replace('y', 'e') : conjunction;
}

type ListPart = {type: 'element' | 'literal'; value: string};

export class LongConjunctionFormat {
    private readonly language: string;

    constructor(locales?: string | string[]) {
        this.language = languageOf((Array.isArray(locales) ? locales[0] : locales) ?? 'en');
    }

    formatToParts(items: Iterable<string>): ListPart[] {
        const texts = [...items];
        const {pair, last, others = ', '} = CONJUNCTIONS[this.language] ?? {pair: ', ', last: ', '};
        return texts.flatMap((value, index): ListPart[] => {
            if (index === 0) {
                return [{type: 'element', value}];
            }
            const isLast = index === texts.length - 1;
            const conjunction = isLast && texts.length === 2 ? pair : isLast ? last : others;
            const literal = this.language === 'es' && isLast ? inSpanish(conjunction, value) : conjunction;
            return [
                {type: 'literal', value: literal},
                {type: 'element', value},
            ];
        });
    }

    format(items: Iterable<string>): string {
        return this.formatToParts(items)
            .map(({value}) => value)
            .join('');
    }
}

function selectPolish(count: number): string {
    if (!Number.isInteger(count)) {
        return 'other';
    }
    const [unit, ten] = [count % 10, count % 100];
    return unit >= 2 && unit <= 4 && (ten < 12 || ten > 14) ? 'few' : 'many';
}

export class CardinalPluralRules {
    private readonly language: string;

    constructor(locales?: string | string[]) {
        this.language = languageOf((Array.isArray(locales) ? locales[0] : locales) ?? 'en');
    }

    select(signedCount: number): string {
        const count = Math.abs(signedCount);
        switch (this.language) {
            case 'ja':
            case 'zh':
                return 'other';
            case 'fr':
            case 'pt':
                return count < 2 ? 'one' : 'other';
            case 'pl':
                return count === 1 ? 'one' : selectPolish(count);
            default:
                return count === 1 ? 'one' : 'other';
        }
    }
}

const MINUTE_MS = 60_000;
const twoDigits = (number: number) => String(number).padStart(2, '0');

/** "-05:00", worked out from what a clock in the zone shows. */
function readOffset(clock: Intl.DateTimeFormat, date: Date): string {
    const [month = 1, day = 1, year = 0, hour = 0, minute = 0, second = 0] = (clock.format(date).match(/\d+/g) ?? []).map(Number);
    // Some engines call midnight 24 o'clock.
    const shown = Date.UTC(year, month - 1, day, hour % 24, minute, second);
    const offset = Math.round((shown - date.getTime()) / MINUTE_MS);
    const distance = Math.abs(offset);
    return `${offset < 0 ? '-' : '+'}${twoDigits(Math.floor(distance / 60))}:${twoDigits(distance % 60)}`;
}

/** The platform's date formatter, which also understands `timeZoneName: 'longOffset'`. The library of time zones lives on it. */
export function withZoneOffsets(PlatformFormat: typeof Intl.DateTimeFormat): typeof Intl.DateTimeFormat {
    return new Proxy(PlatformFormat, {
        construct(target, [locales, options]: [string | undefined, Intl.DateTimeFormatOptions | undefined]) {
            if (options?.timeZoneName !== 'longOffset') {
                return new target(locales, options);
            }
            const clock = new target('en-US', {
                timeZone: options.timeZone,
                hour12: false,
                year: 'numeric',
                month: 'numeric',
                day: 'numeric',
                hour: 'numeric',
                minute: 'numeric',
                second: 'numeric',
            });
            return {format: (date: Date) => `GMT${readOffset(clock, date)}`};
        },
    });
}

function canTellZoneOffsets(): boolean {
    // Every browser can. Its first formatter takes so long that even this question would hold up the start.
    if (typeof document !== 'undefined') {
        return true;
    }
    try {
        const format = new Intl.DateTimeFormat('en-US', {timeZone: 'America/New_York', timeZoneName: 'longOffset'});
        return format.format(new Date(Date.UTC(2026, 0, 1))).endsWith('GMT-05:00');
    } catch {
        return false;
    }
}

function install(name: string, formatter: unknown): void {
    if (!(name in Intl)) {
        Object.defineProperty(Intl, name, {value: formatter, configurable: true, writable: true});
    }
}

/** Makes lists joinable where the platform cannot do it. */
export function polyfillListFormat(): void {
    install('ListFormat', LongConjunctionFormat);
}

/** Adds the locale formatting that the platform lacks, and leaves alone what it has. */
export function intlPolyfill(): void {
    polyfillListFormat();
    install('PluralRules', CardinalPluralRules);
    if (!canTellZoneOffsets()) {
        Intl.DateTimeFormat = withZoneOffsets(Intl.DateTimeFormat);
    }
}
