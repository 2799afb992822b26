/*
 * Parses the sources under `SOURCE` and fails when one of them reads the store or subscribes while
 * it is being loaded. `findCallsAtLoad` is first tried on a sample with two such calls, because an
 * empty result for the real files would otherwise prove little.
 */
import {readdirSync, readFileSync} from 'node:fs';
import {join, relative} from 'node:path';
import {parseSync, traverse} from '@babel/core';

const SOURCE = join(__dirname, '../..');

/** What reads or subscribes. `index` and `computeEach` do neither until they are used. */
const STORE_CALL = /^Korund\.(connect|connectWithoutView|get|getField|getAll|getSetting|load)$/;

/** Calls outside every function: of the store, or of a function of this file that subscribes. */
function findCallsAtLoad(file: string, text: string): string[] {
    // JSX is switched on only for names ending in x, since in a plain TypeScript file it would
    // clash with type assertions in angle brackets.
    const tree = parseSync(text, {filename: file, configFile: false, parserOpts: {plugins: file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript']}});
    const found: string[] = [];
    if (tree) {
        traverse(tree, {
            CallExpression(path) {
                const {start, end} = path.node.callee;
                const name = text.slice(start ?? 0, end ?? 0);
                const declaration = path.scope.getBinding(name)?.path.node;
                // The text `Korund.connect` also matches `Korund.connectWithoutView`.
                const subscribes = !!declaration && text.slice(declaration.start ?? 0, declaration.end ?? 0).includes('Korund.connect');
                // In the sample the `Korund.connect` inside `watch` is passed over, but the call
                // `watch()` outside is reported.
                if ((STORE_CALL.test(name) || subscribes) && !path.findParent((parent) => parent.isFunction() || parent.isClassProperty())) {
                    found.push(`${relative(SOURCE, file)}: ${name}`);
                }
            },
        });
    }
    return found;
}

test('no file reads the store or subscribes when it is loaded', () => {
    const sample = 'function watch() { Korund.connect({}); } watch(); const copy = {value: Korund.get(KEY)};';
    expect(findCallsAtLoad(join(SOURCE, 'sample.ts'), sample)).toEqual(['sample.ts: watch', 'sample.ts: Korund.get']);

    const files = readdirSync(SOURCE, {recursive: true, encoding: 'utf8'}).filter((name) => /\.tsx?$/.test(name) && !name.includes('.test.'));
    const found = files.flatMap((name) => {
        const text = readFileSync(join(SOURCE, name), 'utf8');
        // Both kinds of finding need this text in the file itself, so the others needn't be
        // parsed.
        return text.includes('Korund.') ? findCallsAtLoad(join(SOURCE, name), text) : [];
    });
    expect(found).toEqual([]);
});
