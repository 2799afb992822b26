import type {TranslationLeaf} from '../../src/languages/types';
import {isRecordOfValues, showSamples} from './samples';

/** Tags with what they lead to, values, and links of chat markdown: what a translation has to keep. */
const PARTS_TO_KEEP = /<[^<>]+>|⟪[^⟫]+⟫|\]\([^()]*\)/g;

const findParts = (text: string) => [...new Set(text.match(PARTS_TO_KEEP) ?? [])].sort().join(' ');

/** Names that are the same everywhere, and what is no word. */
const NO_WORDS =
    /⟪[^⟫]+⟫|<[^<>]+>|\]\([^()]*\)|https?:\S+|\S+@\S+|\b(Ledgerra|Dovetta|Vorrant|Tavrin|QuickBooks|Desktop|Online|NetSuite|Xero|Sage|Intacct|Stripe|Plaid|Uber|Card|Wallet|Classic|Travel|PDF|CSV|JSON|GBR|RBR|OK|ID|URL|IBAN|SWIFT|BIC|[A-Z]{2,5})\b|[^\p{L}]/gu;

const hasWords = (text: string) => text.replace(NO_WORDS, '').length > 1;

/** What values look like in the texts of `showSamples`. */
const VALUES = /⟪[^⟫]+⟫(,⟪[^⟫]+⟫)?|\b([012]|true|undefined)\b/g;

/** What is wrong with a text, held against the English one of the same key. Names and words that both languages share may be the same. */
export function compareTexts(locale: string, leaf: TranslationLeaf, english: TranslationLeaf, sameAsEnglish: readonly string[]): string[] {
    const takesRecord = [leaf, english].some(isRecordOfValues);
    const [samples, englishSamples] = [showSamples(leaf, locale, takesRecord), showSamples(english, 'en', takesRecord)];
    const problems = new Set<string>();
    /** French and Portuguese speak of 0 things as of one, so that is what their texts for 0 are held against. */
    const isZeroSingular = new Intl.PluralRules(locale).select(0) === 'one';
    /** Japanese and Chinese have no words of their own for one thing. */
    const hasSingular = new Intl.PluralRules(locale).select(1) === 'one';
    for (const [title, englishText] of englishSamples) {
        const text = samples.get(title);
        const countOfEnglish = isZeroSingular ? title.replace(/, count 0$/, ', count 1') : hasSingular ? title : title.replace(/, count 1$/, ', count 2');
        const wanted = englishSamples.get(countOfEnglish) ?? englishText;
        if (typeof wanted !== 'string' || text === undefined) {
            continue;
        }
        if (typeof text !== 'string') {
            problems.add(`fails when called with ${title}: ${text.message}`);
            continue;
        }
        const [parts, wantedParts] = [findParts(text), findParts(wanted)];
        if (parts !== wantedParts) {
            problems.add(`has ${parts || 'no values or tags'}, and in English ${wantedParts || 'none'} (${title})`);
        }
        const count = title.match(/, count (\d+)$/)?.[1];
        // A digit can also be a value that was passed.
        const isAnyDigit = isZeroSingular && count === '0' && title.includes('of each');
        if (count && !isAnyDigit && /\d/.test(wanted.replace(/⟪[^⟫]+⟫/g, '')) && count !== '1' && !text.includes(count)) {
            problems.add(`doesn't say ${count}: ${text}`);
        }
        if (text === wanted && hasWords(text) && !sameAsEnglish.includes(text) && !sameAsEnglish.includes(text.replace(VALUES, '').trim())) {
            problems.add(`is the English text: ${text}`);
        }
    }
    return [...problems];
}
