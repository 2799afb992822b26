/** Keeps out of the phones' files what their script engine lacks. Node and the browser have all of it, and the types allow it. */
import {readFileSync} from 'node:fs';
import {join, relative} from 'node:path';
import {root, sourcesUnder} from './imports/readImports';

const LACKING: ReadonlyArray<[pattern: RegExp, advice: string]> = [
    [/\.toSorted\(/, 'sort a copy'],
    [/\bArray\.fromAsync\b|\bRegExp\.escape\b|\.(fromBase64|toBase64|fromHex|toHex)\(/, 'write it out'],
    [/\bIntl\.Segmenter\b/, 'use unicode-segmenter'],
    [/\bnew Intl\.(PluralRules|ListFormat)\b/, 'use src/platform/pluralsAndLists'],
    [/\bIntl\.(RelativeTimeFormat|DisplayNames|DurationFormat|Locale|supportedValuesOf)\b/, 'take it from the texts or the tables'],
    [/(?<![\w.'/-])crypto\.\w|\b(globalThis|window)\.crypto\b/, 'use src/platform/randomBytes'],
    [/\b(Dec|C)ompressionStream\b|\bWebAssembly\b/, 'use fflate, or give it a place in a ".web" file'],
    [/\bsetImmediate\(/, 'it is a microtask there and lets nobody in: use a timer'],
    [/\(\?[ims]+(-[ims]+)?:|\/[dgimsy]*v[dgimsy]*\.(test|exec)\(|= \/.*\/[dgimsy]*v[dgimsy]*;/, 'patterns know neither the "v" flag nor flags for a group'],
];

/** Never loaded on a phone, or what fills the gap there. */
const EXEMPT = /\.web\.tsx?$|\.test\.tsx?$|[\\/]pluralsAndLists[\\/]/;
const COMMENT = /^\s*(\/\/|\/?\*)/;

const files = sourcesUnder(join(root, 'src')).filter((file) => !EXEMPT.test(file));
const problems = files.flatMap((file) =>
    readFileSync(file, 'utf8')
        .split('\n')
        .flatMap((line, index) =>
            LACKING.filter(([pattern]) => pattern.test(line) && !COMMENT.test(line)).map(
                ([pattern, advice]) => `Error: ${relative(root, file)}:${index + 1}: phones lack "${pattern.exec(line)?.[0]}": ${advice}.`,
            ),
        ),
);

console.log(problems.length ? problems.join('\n') : `${files.length} files use only what phones have.`);
process.exit(problems.length ? 1 : 0);
