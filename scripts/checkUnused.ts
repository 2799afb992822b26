/**
 * Finds files and exports that nobody uses. Names that were agreed upon stay although nothing calls them yet: they stand in `unused/agreedNames.json`,
 * by their files, and are marked as deprecated where they are declared. A row there that is used by now, or gone, has to go too.
 */
import {spawnSync} from 'node:child_process';
import {readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {root} from './imports/readImports';

type Found = {issues: Array<Record<'file', string> & Partial<Record<'exports' | 'files' | 'types', ReadonlyArray<{name: string}>>>>};
type Names = Record<string, string[]>;

const LIST = join(root, 'scripts', 'unused', 'agreedNames.json');
/** A file that nobody imports. */
const WHOLE_FILE = '*';

function findUnused(): Names {
    const program = join(root, 'node_modules', 'knip', 'bin', 'knip.js');
    const {stdout, stderr, status} = spawnSync(process.execPath, [program, '--no-exit-code', '--reporter', 'json', '--include', 'files,exports,types'], {
        cwd: root,
        encoding: 'utf8',
        maxBuffer: 50_000_000,
    });
    if (status !== 0) {
        throw new Error(stderr || stdout);
    }
    const {issues} = JSON.parse(stdout) as Found;
    const rows = issues.map(({file, files = [], exports = [], types = []}): [string, string[]] => {
        const names = [...exports, ...types].map(({name}) => name).sort();
        return [file, files.length > 0 ? [WHOLE_FILE] : names];
    });
    return Object.fromEntries(rows.filter(([, names]) => names.length > 0).sort(([one], [other]) => (one < other ? -1 : 1)));
}

const unused = findUnused();
if (process.argv.includes('--write')) {
    writeFileSync(LIST, `${JSON.stringify(unused, undefined, 4)}\n`);
}
const agreed = JSON.parse(readFileSync(LIST, 'utf8')) as Names;
const compare = (some: Names, others: Names, advice: string) =>
    Object.entries(some).flatMap(([file, names]) =>
        names.filter((name) => !others[file]?.includes(name)).map((name) => `Error: ${file}${name === WHOLE_FILE ? '' : `: ${name}`} ${advice}`),
    );
const problems = [
    ...compare(unused, agreed, 'is used by nobody: take it away, or the word "export" before it.'),
    ...compare(agreed, unused, 'is used by now, or gone: take it off scripts/unused/agreedNames.json, and the mark off its declaration.'),
];
console.log(problems.length > 0 ? problems.join('\n') : `Nothing is unused but ${Object.values(agreed).flat().length} agreed names.`);
process.exit(problems.length > 0 ? 1 : 0);
