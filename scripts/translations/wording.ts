import {existsSync, readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';

const LANGUAGES = join(__dirname, '../../src/languages');
/** Wordings that were agreed on to the letter, odd marks and blanks included. Nobody corrects them in passing. */
const WORDINGS = join(__dirname, '../../tests/wording');

/** All files of a language as one text, in which texts stand as they are shown. */
function readTexts(locale: string): string {
    return readdirSync(join(LANGUAGES, locale), {recursive: true, encoding: 'utf8'})
        .filter((file) => file.endsWith('.ts'))
        .map((file) => readFileSync(join(LANGUAGES, locale, file), 'utf8'))
        .join('\n')
        .replaceAll(/\\(['"`])/g, '$1');
}

export function readWordings(locale: string): readonly string[] {
    const path = join(WORDINGS, `${locale}.json`);
    return existsSync(path) ? (JSON.parse(readFileSync(path, 'utf8')) as string[]) : [];
}

/** Agreed wordings that a language's files don't have any more. */
export function findMissingWording(locale: string): string[] {
    const texts = readTexts(locale);
    return readWordings(locale)
        .filter((wording) => !texts.includes(wording))
        .map((wording) => `${locale}: nothing says ${JSON.stringify(wording)} any more`);
}

const COMMENT = /\/\*[\s\S]*?\*\/|\/\/ .*/g;
/** French and Polish texts are set with curly apostrophes, those of the other languages with straight ones. */
const findOtherApostrophes = (locale: string) => (['fr', 'pl'].includes(locale) ? /\p{L}+'\p{L}+/gu : /\p{L}+’\p{L}+/gu);

/** Words with another apostrophe than the language's other texts, but for those of agreed wordings. */
export function findOddApostrophes(locale: string): string[] {
    const agreed = readWordings(locale).join('\n');
    const words = readTexts(locale).replaceAll(COMMENT, '').match(findOtherApostrophes(locale)) ?? [];
    return words.filter((word) => !agreed.includes(word)).map((word) => `${locale}: ${word} has another apostrophe than other texts`);
}
