// Writes the names of countries and currencies in each language but English, from Unicode's data that Node.js carries along.
// Run it after a country was added, or for a new language: tsx scripts/makeLocalNames.ts
import {mkdirSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {getCurrencies} from '../server/commands/currencies';
import {CONST} from '../src/CONST';

const CURRENCIES = Object.entries(getCurrencies()).flatMap(([code, currency]) => (currency?.retired ? [] : code));
const LANGUAGES = ['de', 'es', 'fr', 'it', 'ja', 'nl', 'pl', 'pt-BR', 'zh-hans'];

function write(language: string, type: 'region' | 'currency', codes: string[], declaration: string, path: string): void {
    const names = new Intl.DisplayNames(language, {type, style: type === 'region' ? 'short' : 'long'});
    const upperFirst = (text: string) => text.charAt(0).toLocaleUpperCase(language) + text.slice(1);
    const lines = codes.map((code) => `    ${code}: ${JSON.stringify(upperFirst(names.of(code) ?? code))},`);
    const file = join(__dirname, '../src/languages', language, path);
    mkdirSync(join(file, '..'), {recursive: true});
    writeFileSync(file, `// Written by scripts/makeLocalNames.ts.\n${declaration} = {\n${lines.join('\n')}\n};\n`);
}

for (const language of LANGUAGES) {
    write(language, 'region', Object.keys(CONST.ALL_COUNTRIES), 'export const allCountries', 'common/allCountries.generated.ts');
    write(language, 'currency', CURRENCIES, 'export const currencies: Readonly<Record<string, string>>', 'currencies.generated.ts');
}
