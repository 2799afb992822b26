/** Keeps out of the phones' files what their script engine lacks. Node and the browser have all of it, and the types allow it. */
import {readFileSync} from 'node:fs';
import {join, relative} from 'node:path';
import {importsOf, root, sourcesUnder} from './imports/readImports';

const LACKING: ReadonlyArray<[pattern: RegExp, advice: string]> = [
    [/\.toSorted\(/, 'sort a copy'],
    [/\bArray\.fromAsync\b|\bRegExp\.escape\b|\.(fromBase64|toBase64|fromHex|toHex)\(/, 'write it out'],
    [/\bIntl\.Segmenter\b/, 'use unicode-segmenter'],
    [/\bnew Intl\.(PluralRules|ListFormat)\b/, 'use src/platform/pluralsAndLists'],
    [/\bIntl\.(RelativeTimeFormat|DisplayNames|DurationFormat|Locale|supportedValuesOf)\b/, 'take it from the texts or the tables'],
    [/(?<![\w.'/-])crypto\.\w|\b(globalThis|window)\.crypto\b/, 'use src/platform/randomBytes'],
    [/\b(Dec|C)ompressionStream\b|\bWebAssembly\b/, 'use fflate, or give it a place in a ".web" file'],
    [/\bsetImmediate\(/, 'it is a microtask there and lets nobody in: use a timer'],
    [/\btypeof (HTMLElement|Element|Node)\b/, 'they have elements and no document, so ask for that'],
    [/\(\?[ims]+(-[ims]+)?:|\/[dgimsy]*v[dgimsy]*\.(test|exec)\(|= \/.*\/[dgimsy]*v[dgimsy]*;/, 'patterns know neither the "v" flag nor flags for a group'],
];

/** Never loaded on a phone, or what fills the gap there. */
const EXEMPT = /\.web\.tsx?$|\.test\.tsx?$|[\\/]pluralsAndLists[\\/]/;
const COMMENT = /^\s*(\/\/|\/?\*)/;

/** What only a browser's page has. A file that phones load too asks first where it is, and a file of the browser's own may do without. */
const PAGE =
    /(?<![\w.$'"`/-])((document|localStorage|sessionStorage)(?=\.\w)|getComputedStyle(?=\())|\binstanceof (HTML(?!Element)\w+|(Keyboard|Mouse|Pointer)Event)\b/;
const ASKS = /\btypeof document\b|\bPlatform\.OS\b/;
/** Comes along with the phones' focus trap, and only dialogs in a browser call it. */
const UNCALLED = /[\\/]listenToTabKey\.ts$/;

function listPhoneFiles(): string[] {
    const found = new Set([join(root, 'index.ts')]);
    for (const file of found) {
        for (const {target, isType} of importsOf(file).imports) {
            if (!isType && /(?<!\.web)\.tsx?$/.test(target)) {
                found.add(target);
            }
        }
    }
    return [...found];
}

type Fault = {file: string; line: number; name: string; advice: string};

function findFaults(file: string, patterns: typeof LACKING): Fault[] {
    const lines = readFileSync(file, 'utf8').split('\n');
    return lines.flatMap((text, index) =>
        COMMENT.test(text)
            ? []
            : patterns.flatMap(([pattern, advice]) => {
                  const name = pattern.exec(text)?.[0];
                  return name ? [{file, line: index + 1, name, advice}] : [];
              }),
    );
}

const files = sourcesUnder(join(root, 'src')).filter((file) => !EXEMPT.test(file));
const unasked = listPhoneFiles().filter((file) => !UNCALLED.test(file) && !ASKS.test(readFileSync(file, 'utf8')));
const problems = [
    ...files.flatMap((file) => findFaults(file, LACKING)),
    ...unasked.flatMap((file) => findFaults(file, [[PAGE, 'ask for `document` first, or give it a place in a ".web" file']])),
].map(({file, line, name, advice}) => `Error: ${relative(root, file)}:${line}: phones lack "${name}": ${advice}.`);

console.log(problems.length ? problems.join('\n') : `${files.length} files use only what phones have.`);
process.exit(problems.length ? 1 : 0);
