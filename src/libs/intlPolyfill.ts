/**
 * The phone's script engine formats numbers and dates but knows no plural rules and cannot join lists. These are the rules of
 * the app's languages, in the form of the platform's own formatters, reduced to what the app asks of them.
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
}
