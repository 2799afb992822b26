/*
 * Writes a small imitation of a bundled app into a temporary folder, joins its scripts for real
 * and checks the files that result. A build finds the first script through the page, since joining
 * renames it, and reads from it which scripts each late import now needs. Each test has a folder
 * of its own.
 */
import {mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';

const {joinScripts} = require('./joinScripts.cjs') as {joinScripts: (folder: string) => void};

const ADDRESS = '/_expo/static/js/web/';
let folder: string;

beforeEach(() => {
    folder = mkdtempSync(join(tmpdir(), 'built-'));
    mkdirSync(join(folder, ADDRESS), {recursive: true});
});

afterEach(() => rmSync(folder, {recursive: true}));

/**
 * The 32 letters are valid hex digits: joining swaps such a run for a new hash, and without one
 * the first script would keep its name.
 */
const nameOf = (module: string) => `${module}-${'a'.repeat(32)}.js`;

/** A script as the bundler writes it, with one module. `lists` names the modules that each of its late imports needs. */
function writeScript(module: string, size: number, lists: Record<string, string[]> = {}): void {
    const paths = Object.fromEntries(Object.entries(lists).map(([page, modules]) => [page, modules.map((name) => ADDRESS + nameOf(name))]));
    const path = join(folder, ADDRESS, nameOf(module));
    writeFileSync(path, `// ${'-'.repeat(size)}\n__d("${module}",{"paths":${JSON.stringify(paths)}})\n//# sourceMappingURL=${ADDRESS}${nameOf(module)}.map`);
    writeFileSync(`${path}.map`, JSON.stringify({version: 3, sections: [{offset: {line: 1, column: 0}, map: {sources: [module]}}]}));
}

const PAGES = {settings: ['forms', 'icons'], profile: ['icons', 'forms', 'dates'], trip: ['maps', 'icons', 'forms']};

/** Builds an app of a first script and four parts, and joins them. */
function build(sizes = {}) {
    writeScript('index', 10, PAGES);
    // Dates shares one page with the joined icons and forms and is a burden to two: 40,000 less 2
    // × about 1,100 is still a gain. Maps would cost 2 × 900,000.
    for (const [module, size] of Object.entries({icons: 2000, forms: 3000, dates: 1000, maps: 900_000, ...sizes})) {
        writeScript(module, size);
    }
    writeFileSync(join(folder, 'index.html'), `<script src="${ADDRESS}${nameOf('index')}" defer></script>`);
    joinScripts(folder);
    const first = /src="(.*?)"/.exec(readFileSync(join(folder, 'index.html'), 'utf8'))?.[1] ?? '';
    const read = (path: string) => readFileSync(join(folder, path), 'utf8');
    const paths = JSON.parse(/"paths":(\{.*?\})/.exec(read(first))?.[1] ?? '') as Record<string, string[]>;
    return {first, paths, read};
}

test('what pages need together comes as one script, and nobody gets a large one that they do not need', () => {
    const {paths, read} = build();
    const modulesOf = (path: string) => [...read(path).matchAll(/__d\("(\w+)"/g)].map(([, module]) => module);
    expect(Object.fromEntries(Object.entries(paths).map(([page, scripts]) => [page, scripts.map((path) => modulesOf(path).sort())]))).toEqual({
        settings: [['dates', 'forms', 'icons']],
        profile: [['dates', 'forms', 'icons']],
        trip: [['maps'], ['dates', 'forms', 'icons']],
    });
    // The first script, maps and the joined one; the old files are gone.
    expect(readdirSync(join(folder, ADDRESS)).filter((name) => name.endsWith('.js'))).toHaveLength(3);
});

test('source maps still name the module of each line', () => {
    const {paths, read} = build();
    const [path = ''] = paths.settings ?? [];
    const lines = read(path).split('\n');
    expect(lines.at(-1)).toBe(`//# sourceMappingURL=${path}.map`);
    const {sections} = JSON.parse(read(`${path}.map`)) as {sections: Array<{offset: {line: number}; map: {sources: string[]}}>};
    expect(sections).toHaveLength(3);
    for (const {offset, map} of sections) {
        expect(lines[offset.line]).toContain(`__d("${map.sources[0]}"`);
    }
});

test('a script that lists others has another name once they are joined in another way, as browsers never ask for it again', () => {
    const before = build();
    const after = build({dates: 900_000});
    // At this size dates costs far more than the 40,000 it saves, so it stays apart.
    expect(after.paths.profile).toHaveLength(2);
    expect(after.first).not.toBe(before.first);
});
