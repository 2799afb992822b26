/*
 * Reads what source files import by matching their text, without a compiler. `sourcesUnder` walks
 * a folder for its TypeScript files, and `importsOf` sorts what one file names into project files
 * and packages. Project names go through `resolveImport`, which looks on the disk, so the outcome
 * depends on which files exist.
 */
import {existsSync, readdirSync, readFileSync, statSync} from 'node:fs';
import {dirname, join} from 'node:path';
import {fileURLToPath} from 'node:url';

export const root = join(dirname(fileURLToPath(import.meta.url)), '..', '..');
const src = join(root, 'src');

export function sourcesUnder(folder: string): string[] {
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
    // The bare path comes first, for names that already carry their ending. `isFile` passes over a
    // folder, so `./kit` can still lead to `./kit/index.ts`.
    return [base, ...ENDINGS.map((ending) => base + ending)].find((path) => existsSync(path) && statSync(path).isFile());
}

type Import = {target: string; isType: boolean; isLate: boolean};

/** "react-native-svg/css" is of the package "react-native-svg", "@scope/name/file" of "@scope/name". */
const packageOf = (name: string) => /^(@[^/]+\/)?[^/]+/.exec(name)?.[0] ?? name;

export function importsOf(file: string): {imports: Import[]; packages: Set<string>} {
    const text = readFileSync(file, 'utf8').replace(/\/\*[\s\S]*?\*\//g, '');
    const found: Import[] = [];
    const packages = new Set<string>();
    const add = (name: string | undefined, isType: boolean, isLate: boolean) => {
        if (name && !name.startsWith('.') && !name.startsWith('@/')) {
            packages.add(packageOf(name));
        }
        // A package resolves to nothing and stands only in `packages`. A project name that matches
        // no file is dropped without an error.
        const target = name && resolveImport(file, name);
        if (target) {
            found.push({target, isType, isLate});
        }
    };
    for (const match of text.matchAll(/^\s*(?:import|export)\s+(type\s+)?([^'";]*?from\s*)?['"]([^'"]+)['"]/gm)) {
        const names = /\{([^}]*)\}/.exec(match[2] ?? '')?.[1];
        // `{type A, type B}` counts as a type import. `{type A, b}` doesn't, nor does a default
        // name before the brace, since both bring in a value.
        const onlyTypes =
            names !== undefined && !/^\s*\w/.test(match[2] ?? '') && names.split(',').every((part) => !part.trim() || part.trim().startsWith('type '));
        add(match[3], Boolean(match[1]) || onlyTypes, false);
    }
    // These calls are marked late wherever they stand, even at the top of a file.
    for (const match of text.matchAll(/\b(?:import|require)\(\s*['"]([^'"]+)['"]/g)) {
        add(match[1], false, true);
    }
    return {imports: found, packages};
}
