/** Checks which way imports go between the folders of src/, which of them use which packages, and that no files load each other in a circle. */
import {existsSync, readdirSync, readFileSync, statSync} from 'node:fs';
import {dirname, join, relative} from 'node:path';
import {fileURLToPath} from 'node:url';

const root = join(dirname(fileURLToPath(import.meta.url)), '..');
const src = join(root, 'src');

/** From low to high. A folder may import its own level and those above it in this list. */
const LEVELS: ReadonlyArray<{folders: readonly string[]; advice: string}> = [
    {folders: ['korund'], advice: 'the store knows nothing of the app: hand it what it needs'},
    {folders: ['types', 'CONST', 'KORUNDKEYS', 'COMMANDS', 'ROUTES', 'SCREENS', 'CONFIG', 'SECRETS'], advice: 'tables and types hold no logic'},
    {folders: ['common', 'platform'], advice: 'text helpers and capabilities of the device know nothing of chats and expenses: hand them what they need'},
    {folders: ['styles', 'languages'], advice: 'looks and texts need only the tables'},
    {folders: ['libs'], advice: 'return a result and let the caller act, or let the higher one register a function'},
    {folders: ['libs/actions'], advice: 'an action sends a command; let the screen navigate or draw'},
    {folders: ['libs/Navigation'], advice: 'navigation knows names of screens, not the screens'},
    {folders: ['hooks'], advice: 'a context and its hook live in hooks, its provider in components'},
    {folders: ['components'], advice: 'a shared component takes what it needs as props; what only one page needs lives with that page'},
    {folders: ['pages'], advice: 'pages do not know the navigators that hold them'},
    {folders: ['navigators'], advice: ''},
    {folders: ['setup'], advice: ''},
];

/** Every folder may import these. Whatever else talks to a device or a vendor has its one place in src/platform. */
const TOOLKIT =
    /^(react|react-dom|react-native|react-native-(reanimated|worklets|gesture-handler|safe-area-context|svg)|@react-navigation\/\w[\w-]*|date-fns|@date-fns\/tz|htmlparser2)$/;

/** What only one more folder needs. */
const OWN_PACKAGES: Readonly<Record<string, RegExp>> = {
    korund: /^(idb|node:\w+)$/,
    styles: /^(lucide-react-native|@expo-google-fonts\/[\w-]+)$/,
    setup: /^expo$/,
};

function mayImportPackage(file: string, name: string): boolean {
    const folder = relative(src, file).split(/[\\/]/)[0] ?? '';
    return folder === 'platform' || TOOLKIT.test(name) || !!OWN_PACKAGES[folder]?.test(name);
}

function levelOf(file: string): number {
    const path = relative(src, file).replaceAll('\\', '/');
    let found = -1;
    let length = 0;
    LEVELS.forEach(({folders}, level) => {
        for (const folder of folders) {
            if (path.startsWith(`${folder}/`) && folder.length > length) {
                found = level;
                length = folder.length;
            }
        }
    });
    return found;
}

function sourcesUnder(folder: string): string[] {
    return readdirSync(folder).flatMap((name) => {
        const path = join(folder, name);
        return statSync(path).isDirectory() ? sourcesUnder(path) : /\.tsx?$/.test(name) && !name.endsWith('.d.ts') ? [path] : [];
    });
}

const ENDINGS = ['.ts', '.tsx', '.web.ts', '.web.tsx', '/index.ts', '/index.tsx', '/index.web.ts', '/index.web.tsx'];

function resolveImport(from: string, name: string): string | undefined {
    const base = name.startsWith('@/') ? join(src, name.slice(2)) : name.startsWith('.') ? join(dirname(from), name) : undefined;
    if (!base) {
        return undefined;
    }
    return [base, ...ENDINGS.map((ending) => base + ending)].find((path) => existsSync(path) && statSync(path).isFile());
}

type Import = {target: string; isType: boolean; isLate: boolean};

/** "react-native-svg/css" is of the package "react-native-svg", "@scope/name/file" of "@scope/name". */
const packageOf = (name: string) => /^(@[^/]+\/)?[^/]+/.exec(name)?.[0] ?? name;

function importsOf(file: string): {imports: Import[]; packages: Set<string>} {
    const text = readFileSync(file, 'utf8').replace(/\/\*[\s\S]*?\*\//g, '');
    const found: Import[] = [];
    const packages = new Set<string>();
    const add = (name: string | undefined, isType: boolean, isLate: boolean) => {
        if (name && !name.startsWith('.') && !name.startsWith('@/')) {
            packages.add(packageOf(name));
        }
        const target = name && resolveImport(file, name);
        if (target) {
            found.push({target, isType, isLate});
        }
    };
    for (const match of text.matchAll(/^\s*(?:import|export)\s+(type\s+)?([^'";]*?from\s*)?['"]([^'"]+)['"]/gm)) {
        const names = /\{([^}]*)\}/.exec(match[2] ?? '')?.[1];
        const onlyTypes =
            names !== undefined && !/^\s*\w/.test(match[2] ?? '') && names.split(',').every((part) => !part.trim() || part.trim().startsWith('type '));
        add(match[3], Boolean(match[1]) || onlyTypes, false);
    }
    for (const match of text.matchAll(/\b(?:import|require)\(\s*['"]([^'"]+)['"]/g)) {
        add(match[1], false, true);
    }
    return {imports: found, packages};
}

const problems: string[] = [];
const files = sourcesUnder(src);
const graph = new Map<string, string[]>();
const name = (file: string) => relative(root, file).replaceAll('\\', '/');

for (const file of files) {
    const isTest = /\.test\.tsx?$|[\\/]testing[\\/]/.test(file);
    const {imports, packages} = importsOf(file);
    const level = levelOf(file);
    if (level < 0) {
        problems.push(`${name(file)} lies in no folder of the map. See ARCHITECTURE.md, or add its folder to scripts/checkImports.ts.`);
        continue;
    }
    if (isTest) {
        continue;
    }
    // The bundler tries every ".ts" before any ".tsx".
    if (file.endsWith('.web.tsx') && existsSync(file.replace(/\.web\.tsx$/, '.ts'))) {
        problems.push(`${name(file)} never reaches a browser, which gets the phones' ".ts" file beside it: let that one end in ".tsx" too.`);
    }
    for (const {target} of imports) {
        if (levelOf(target) > level) {
            problems.push(`${name(file)} imports ${name(target)}, which lies above it: ${LEVELS[level]?.advice}.`);
        }
    }
    for (const one of packages) {
        if (!mayImportPackage(file, one)) {
            problems.push(`${name(file)} imports the package ${one}: give what it does a place in src/platform and import that.`);
        }
    }
    graph.set(
        file,
        imports.filter((one) => !one.isType && !one.isLate).map((one) => one.target),
    );
}

/** Groups of files that reach one another, each a circle at load time. */
function findCircles(): string[][] {
    const order = new Map<string, number>();
    const lowest = new Map<string, number>();
    const stack: string[] = [];
    const onStack = new Set<string>();
    const circles: string[][] = [];
    const visit = (file: string) => {
        const index = order.size;
        order.set(file, index);
        lowest.set(file, index);
        stack.push(file);
        onStack.add(file);
        for (const next of graph.get(file) ?? []) {
            if (!order.has(next)) {
                visit(next);
                lowest.set(file, Math.min(lowest.get(file) ?? 0, lowest.get(next) ?? 0));
            } else if (onStack.has(next)) {
                lowest.set(file, Math.min(lowest.get(file) ?? 0, order.get(next) ?? 0));
            }
        }
        if (lowest.get(file) === order.get(file)) {
            const circle = stack.splice(stack.indexOf(file));
            for (const member of circle) {
                onStack.delete(member);
            }
            if (circle.length > 1) {
                circles.push(circle);
            }
        }
    };
    for (const file of graph.keys()) {
        if (!order.has(file)) {
            visit(file);
        }
    }
    return circles;
}

for (const circle of findCircles()) {
    problems.push(`These files load each other in a circle; move what two of them need to a third: ${circle.map(name).join(', ')}`);
}

console.log(problems.length ? problems.join('\n') : `${files.length} files import the right way.`);
process.exit(problems.length ? 1 : 0);
