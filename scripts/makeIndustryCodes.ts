// Writes the table of industry codes from the official list, a CSV file of codes and titles: tsx scripts/makeIndustryCodes.ts FILE
import {readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';

const [, , source] = process.argv;
if (!source) {
    throw new Error('Name the CSV file with the official list.');
}
const TABLE = join(__dirname, '../src/libs/model/IndustryCodes/facts/table.generated.ts');

/**
 * The first line is dropped unread. Trimming keeps a line break at the end from counting as an
 * industry.
 */
const [, ...lines] = readFileSync(source, 'utf8').trim().split(/\r?\n/);
const rows = lines.map((line) => {
    // A code has two to six digits or is a range such as 31-33. A title with a comma must be
    // quoted. One line that doesn't fit ends the run before the table is written.
    const [, code, quoted, plain = ''] = /^(\d{2,6}|\d\d-\d\d),(?:"(.+)"|([^",]+))$/.exec(line) ?? [];
    if (!code) {
        throw new Error(`This is no industry: ${line}`);
    }
    // Inside quotes a doubled quote stands for one.
    return [code, (quoted?.replaceAll('""', '"') ?? plain).trim()];
});
writeFileSync(
    TABLE,
    `// Written by scripts/makeIndustryCodes.ts. The data is the North American Industry Classification System of 2022.\nexport const rows: Array<[id: string, value: string]> = [\n${rows.map((row) => JSON.stringify(row)).join(',\n')}\n];\n`,
);
console.log(`${rows.length} industries are in ${TABLE}.`);
