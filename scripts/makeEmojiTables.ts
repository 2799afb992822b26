// Writes the emoji tables from the package emojibase-data. Run it after an update of that package: tsx scripts/makeEmojiTables.ts
import {mkdirSync, readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';

type SourceEmoji = {emoji: string; hexcode: string; group?: number; order?: number; tags?: string[]; skins?: Array<{emoji: string; tone: number | number[]}>};
type Shortcodes = Record<string, string | string[] | undefined>;

const ROOT = join(__dirname, '..');
const FOLDER = join(ROOT, 'src/libs/text/EmojiUtils/tables');

/** By the number of their Unicode group. Group 2 holds parts of emoji, such as hair. */
const CATEGORIES = new Map([
    [0, 'smileysAndEmotion'],
    [1, 'peopleAndBody'],
    [3, 'animalsAndNature'],
    [4, 'foodAndDrink'],
    [5, 'travelAndPlaces'],
    [6, 'activities'],
    [7, 'objects'],
    [8, 'symbols'],
    [9, 'flags'],
]);
/** The package counts from light to dark, the app the other way. */
const TONES = [5, 4, 3, 2, 1];

const read = <Content>(path: string): Content => JSON.parse(readFileSync(join(ROOT, 'node_modules/emojibase-data', path), 'utf8'));

/** The package asks for the picture also of characters that are always pictures. Keyboards don't, and the two forms would not be equal. */
const toStandardForm = (emoji: string) => emoji.replace(/^(\p{Emoji_Presentation})\uFE0F$/u, '$1');

/** What can be typed between two colons. */
const toWord = (text: string) =>
    text
        .toLowerCase()
        .replace(/[\s:]+/g, '_')
        .replace(/[^\p{L}\p{N}_+-]/gu, '');

const emojis = read<SourceEmoji[]>('en/data.json')
    .filter(({group = -1}) => CATEGORIES.has(group))
    .sort((first, second) => (first.order ?? 0) - (second.order ?? 0));

/** One name for each emoji, and for no other: the first free one of the lists. Its other names become keywords. */
function describe(locale: string, lists: string[]) {
    const shortcodes = lists.map((list) => read<Shortcodes>(`${locale}/shortcodes/${list}.json`));
    const tags = new Map(read<SourceEmoji[]>(`${locale}/data.json`).map((emoji) => [emoji.hexcode, emoji.tags ?? []]));
    const names = new Map<string, string>();
    const taken = new Set<string>();
    for (const list of shortcodes) {
        for (const {hexcode} of emojis.filter((emoji) => !names.has(emoji.hexcode))) {
            const name = [list[hexcode] ?? []]
                .flat()
                .map(toWord)
                .find((word) => !taken.has(word));
            if (name) {
                names.set(hexcode, name);
                taken.add(name);
            }
        }
    }
    return ({hexcode}: SourceEmoji) => {
        const name = names.get(hexcode);
        const words = [...shortcodes.flatMap((list) => list[hexcode] ?? []), ...(tags.get(hexcode) ?? [])].map(toWord);
        return {name, keywords: [...new Set(words)].filter((word) => word && word !== name).join(' ')};
    };
}

function writeTable(name: string, declaration: string, content: string) {
    writeFileSync(
        join(FOLDER, `${name}.generated.ts`),
        `// Written by scripts/makeEmojiTables.ts. The data is Unicode's, by way of emojibase-data (MIT).\n${declaration} = ${content};\n`,
    );
}

const writeRows = (rows: unknown[]) => `[\n${rows.map((row) => JSON.stringify(row)).join(',\n')}\n]`;

const inEnglish = describe('en', ['github', 'cldr']);

/** By the app's name for a language, what the package calls it. */
const LOCALES = {de: 'de', es: 'es', fr: 'fr', it: 'it', ja: 'ja', nl: 'nl', pl: 'pl', 'pt-BR': 'pt', 'zh-hans': 'zh'};

function toListRow(emoji: SourceEmoji): string[] {
    const {name} = inEnglish(emoji);
    if (!name) {
        throw new Error(`${emoji.emoji} (${emoji.hexcode}) has no English name of its own. Add a list of shortcodes that knows it.`);
    }
    const variants = TONES.flatMap((tone) => emoji.skins?.find((skin) => skin.tone === tone)?.emoji ?? []);
    return [name, toStandardForm(emoji.emoji), ...(variants.length === TONES.length ? variants : [])];
}

mkdirSync(FOLDER, {recursive: true});
const categories = [...CATEGORIES].map(([group, category]) => `${category}: ${writeRows(emojis.filter((emoji) => emoji.group === group).map(toListRow))}`);
writeTable('list', 'export const categories: Record<string, Array<[name: string, code: string, ...types: string[]]>>', `{\n${categories.join(',\n')}\n}`);

const LOCALE_ROWS = 'export const rows: Array<[code: string, keywords: string, name?: string]>';
writeTable('en', LOCALE_ROWS, writeRows(emojis.map((emoji) => [toStandardForm(emoji.emoji), inEnglish(emoji).keywords])));
for (const [locale, folder] of Object.entries(LOCALES)) {
    const describeHere = describe(folder, ['cldr-native', 'cldr']);
    const rows = emojis.map((emoji) => {
        const {name, keywords} = describeHere(emoji);
        return [toStandardForm(emoji.emoji), keywords, ...(name ? [name] : [])];
    });
    writeTable(locale, LOCALE_ROWS, writeRows(rows));
}
console.log(`${emojis.length} emoji are in ${FOLDER}.`);
