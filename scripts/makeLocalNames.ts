// Writes the names of countries and currencies in each language but English, from Unicode's data that Node.js carries along.
// Run it after a country was added, or for a new language: tsx scripts/makeLocalNames.ts
import {mkdirSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {getCurrencies} from '../server/commands/currencies';
import {CONST} from '../src/CONST';

const CURRENCIES = Object.entries(getCurrencies()).flatMap(([code, currency]) => (currency?.retired ? [] : code));
const LANGUAGES = ['de', 'es', 'fr', 'it', 'ja', 'nl', 'pl', 'pt-BR', 'zh-hans'];

/** Countries whose full names tell whose they are, or are those of a region. Everybody else is looked for by the full name: "RU" is no United Kingdom. */
const KNOWN_BY_SHORT_NAMES = ['HK', 'MO', 'PS'];

function write(language: string, type: 'region' | 'currency', codes: string[], declaration: string, path: string): void {
    const [shortNames, fullNames] = (['short', 'long'] as const).map((style) => new Intl.DisplayNames(language, {type, style}));
    const getName = (code: string) => (KNOWN_BY_SHORT_NAMES.includes(code) ? shortNames : fullNames)?.of(code) ?? code;
    // French and Polish texts are set with curly apostrophes, those of the other languages with straight ones.
    const setApostrophes = (text: string) => (['fr', 'pl'].includes(language) ? text : text.replaceAll('’', "'"));
    const upperFirst = (text: string) => text.charAt(0).toLocaleUpperCase(language) + text.slice(1);
    const lines = codes.map((code) => `    ${code}: ${JSON.stringify(setApostrophes(upperFirst(getName(code))))},`);
    const file = join(__dirname, '../src/languages', language, path);
    mkdirSync(join(file, '..'), {recursive: true});
    writeFileSync(file, `// Written by scripts/makeLocalNames.ts.\n${declaration} = {\n${lines.join('\n')}\n};\n`);
}

for (const language of LANGUAGES) {
    write(language, 'region', Object.keys(CONST.ALL_COUNTRIES), 'export const allCountries', 'common/allCountries.generated.ts');
    write(language, 'currency', CURRENCIES, 'export const currencies: Readonly<Record<string, string>>', 'currencies.generated.ts');
}
