/**
 * Checks which way imports go in src/ and server/, which folders use which packages, that no files load each other in a circle, and that the
 * files exist which the READMEs name.
 */
import {existsSync, readdirSync, readFileSync} from 'node:fs';
import {join, relative} from 'node:path';
import {findCircles} from './imports/findCircles';
import {importsOf, root, sourcesUnder} from './imports/readImports';
import {checkImport, checkIndex, checkPackage, checkPlace} from './imports/rules';

const nameOf = (path: string) => relative(root, path).replaceAll('\\', '/');
const isTest = (path: string) => /\.test\.tsx?$|[\\/]testing[\\/]/.test(path);

const paths = ['src', 'server'].flatMap((folder) => sourcesUnder(join(root, folder))).filter((path) => !isTest(path));
const problems: string[] = [];
const graph = new Map<string, string[]>();

function note(subject: string, problem: string | undefined) {
    if (problem) {
        problems.push(`${subject}: ${problem}.`);
    }
}

for (const path of paths) {
    const file = nameOf(path);
    const {imports, packages} = importsOf(path);
    note(file, checkPlace(file));
    note(file, checkIndex(file, readFileSync(path, 'utf8')));
    // The bundler tries every ".ts" before any ".tsx".
    if (path.endsWith('.web.tsx') && existsSync(path.replace(/\.web\.tsx$/, '.ts'))) {
        note(file, `never reaches a browser, which gets the phones' ".ts" file beside it. Let that one end in ".tsx" too`);
    }
    for (const {target, isType} of imports) {
        note(`${file} imports ${nameOf(target)}`, checkImport(file, nameOf(target), isType));
    }
    for (const name of packages) {
        note(`${file} imports the package ${name}`, checkPackage(file, name));
    }
    graph.set(
        file,
        imports.filter((one) => !one.isType && !one.isLate).map((one) => nameOf(one.target)),
    );
}

for (const circle of findCircles(graph)) {
    problems.push(`These files load each other in a circle; move what two of them need to a third: ${circle.join(', ')}`);
}

const below = (folder: string) => readdirSync(join(root, folder), {encoding: 'utf8', recursive: true}).map((name) => join(folder, name));
const files = [...readdirSync(root), ...['gallery', 'scripts', 'server', 'src', 'tests'].flatMap(below)].map((name) => `/${name.replaceAll('\\', '/')}`);
for (const readme of files.filter((file) => file.endsWith('.md'))) {
    for (const [, name = ''] of readFileSync(join(root, readme), 'utf8').matchAll(/`[./]*([\w./-]+\.tsx?)`/g)) {
        note(readme.slice(1), files.some((file) => file.endsWith(`/${name}`)) ? undefined : `names ${name}, which is not there`);
    }
}

console.log(problems.length ? problems.join('\n') : `${paths.length} files import the right way.`);
process.exit(problems.length ? 1 : 0);
