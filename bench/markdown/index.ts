// Markdown to HTML beside two well-known converters: typical messages, and texts that are made to keep a parser busy.
import {createRequire} from 'node:module';
import {Scrivora} from '@/common/Scrivora';
import {createRandom, getHostileTexts} from '../../tests/text/generateTexts';
import {compare, formatMs, median, printTable} from '../table';

type Convert = (text: string) => string;

const load = createRequire(__filename);
const MarkdownIt = load('markdown-it');
const markdownIt = new (MarkdownIt.default ?? MarkdownIt)({linkify: true, breaks: true});
const {marked} = load('marked');
const scrivora = new Scrivora();

const ours: Convert = (text) => scrivora.replace(text);
const withLinkify: Convert = (text) => markdownIt.render(text);
const CONVERTERS: Readonly<Record<string, Convert>> = {ours, 'markdown-it': withLinkify, marked: (text) => marked.parse(text, {breaks: true})};

const WORDS = "the taxi from airport was paid by card and I'll send a receipt for hotel tomorrow, thanks. Can you approve this report today?".split(' ');
const FORMATTED = [
    '*very important*',
    '_by Friday_ and ~Monday~',
    '`INV-204`',
    'https://example.com/reports/204?tab=receipts',
    '[the rules](https://example.com/rules)',
    '@maya@example.com',
    'leo@example.com in #travel',
    '👍🏽 🎉',
    '\n> as you wrote\n',
    '\n```\ntotal = 3 * 120\n```\n',
];

/** Six in ten are plain. */
function createMessages(count: number): string[] {
    const random = createRandom(7);
    const pick = (list: readonly string[]) => list[Math.floor(random() * list.length)];
    const words = () => Array.from({length: 2 + Math.floor(random() * 10)}, () => pick(WORDS)).join(' ');
    return Array.from({length: count}, (_, index) => (index % 10 < 6 ? `${words()} ${words()}` : `${words()} ${pick(FORMATTED)} ${words()}`));
}

function time(convert: Convert, texts: readonly string[]): number {
    const start = performance.now();
    for (const text of texts) {
        convert(text);
    }
    return performance.now() - start;
}

function describeWorst(convert: Convert, texts: readonly string[]): string[] {
    const times = texts.map((text) => median([1, 2, 3].map(() => time(convert, [text]))));
    const worst = Math.max(...times);
    return [formatMs(worst), JSON.stringify(texts[times.indexOf(worst)]?.slice(0, 24))];
}

async function main() {
    const messages = createMessages(10_000);
    const rounds = Object.entries(CONVERTERS).map(([name, convert]) => [name, async () => ({'10,000 messages': time(convert, messages)})]);
    await compare('Markdown to HTML', Object.fromEntries(rounds), 9, ['Ours should take no longer than markdown-it, which runs with linkify.']);

    const hostile = getHostileTexts(10_000);
    printTable({
        title: `The slowest of ${hostile.length} hostile texts of 10,000 characters`,
        columns: ['time', 'begins with'],
        rows: [
            {name: 'ours', values: describeWorst(ours, hostile)},
            {name: 'markdown-it', values: describeWorst(withLinkify, hostile)},
        ],
        notes: ["Ours should take at most three times markdown-it's."],
    });

    const links = (count: number) => '<a href="https://example.com/a">a</a> '.repeat(count);
    const toMarkdown = (count: number) => formatMs(median([1, 2, 3].map(() => time((html) => new Scrivora().htmlToMarkdown(html), [links(count)]))));
    printTable({
        title: 'HTML with many links on one line, to Markdown',
        columns: ['time'],
        rows: [4000, 40_000].map((count) => ({name: `${count} links`, values: [toMarkdown(count)]})),
        notes: ['Ten times as many should take about ten times as long.'],
    });
}

main();
