import type {TranslationLeaf} from '../../src/languages/types';
import {showSamples} from './samples';

/** Tags with what they lead to, values, and links of chat markdown: what a translation has to keep. */
const PARTS_TO_KEEP = /<[^<>]+>|⟪[^⟫]+⟫|\]\([^()]*\)/g;

const findParts = (text: string) => [...new Set(text.match(PARTS_TO_KEEP) ?? [])].sort().join(' ');

/** Names that are the same everywhere, and what is no word. */
const NO_WORDS =
    /⟪[^⟫]+⟫|<[^<>]+>|\]\([^()]*\)|https?:\S+|\S+@\S+|\b(Ledgerra|Dovetta|Vorrant|Tavrin|QuickBooks|Desktop|Online|NetSuite|Xero|Sage|Intacct|Stripe|Plaid|Uber|Card|Wallet|Classic|Travel|PDF|CSV|JSON|GBR|RBR|OK|ID|URL|IBAN|SWIFT|BIC|[A-Z]{2,5})\b|[^\p{L}]/gu;

const hasWords = (text: string) => text.replace(NO_WORDS, '').length > 1;

/** What is wrong with a text, held against the English one of the same key. Names and words that both languages share may be the same. */
export function compareTexts(locale: string, leaf: TranslationLeaf, english: TranslationLeaf, sameAsEnglish: readonly string[]): string[] {
    const [samples, englishSamples] = [showSamples(leaf, locale), showSamples(english, 'en')];
    const problems = new Set<string>();
    for (const [title, wanted] of englishSamples) {
        const text = samples.get(title);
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
        if (count && /\d/.test(wanted.replace(/⟪[^⟫]+⟫/g, '')) && count !== '1' && !text.includes(count)) {
            problems.add(`doesn't say ${count}: ${text}`);
        }
        if (text === wanted && hasWords(text) && !sameAsEnglish.includes(text.replace(/⟪[^⟫]+⟫/g, '').trim())) {
            problems.add(`is the English text: ${text}`);
        }
    }
    return [...problems];
}
