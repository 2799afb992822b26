// npm test: every check that the project has. npm run test:quick leaves out what takes long (builds and journeys).
// Checks that don't need one another run side by side; what a check printed is shown only when it failed.
import {cpSync, existsSync, mkdirSync, rmSync, symlinkSync} from 'node:fs';
import {join} from 'node:path';
import {ensureBrowser} from './lib/browser.mjs';
import {buildGallery} from './lib/gallery.mjs';
import {buildWebApp, cache, ensureInstalled, root, run} from './lib/project.mjs';

const quick = process.argv.includes('--quick');
ensureInstalled();

const results = [];
async function check(name, work) {
    const start = Date.now();
    const {code, output} = await work();
    results.push({name, passed: code === 0});
    console.log(`${code === 0 ? 'ok    ' : 'FAILED'}  ${name}  (${((Date.now() - start) / 1000).toFixed(1)} s)`);
    if (code !== 0) {
        console.log(output.split('\n').slice(-400).join('\n'));
    }
    return code === 0;
}

/** The native projects are generated in a copy, so that the work tree stays as it is. */
function generateNativeProjects() {
    const copy = join(cache, 'native');
    rmSync(copy, {recursive: true, force: true});
    mkdirSync(copy, {recursive: true});
    for (const name of ['package.json', 'app.config.ts', 'tsconfig.json', 'babel.config.js', 'index.ts', 'assets']) {
        cpSync(join(root, name), join(copy, name), {recursive: true});
    }
    symlinkSync(join(root, 'node_modules'), join(copy, 'node_modules'), 'junction');
    return run('expo', ['prebuild', '--no-install'], {cwd: copy, env: {CI: '1'}}).then((result) =>
        result.code === 0 && !(existsSync(join(copy, 'android')) && existsSync(join(copy, 'ios')))
            ? {code: 1, output: `${result.output}\nA native project is missing.`}
            : result,
    );
}

const source = [
    check('types', () => run('tsc', ['--noEmit', '-p', '.'])),
    check('format and lint', () => run('biome', ['ci', '--max-diagnostics=60', '.'])),
    check('which way imports go', () => run('tsx', ['scripts/checkImports.ts'])),
    check('translations', () => run('tsx', ['scripts/checkTranslations.ts'])),
    check('unit tests', () => run('jest', ['--ci', '--maxWorkers=5'])),
];

if (quick) {
    await Promise.all(source);
} else {
    const webBuild = check('browser build', () => buildWebApp({force: true}));
    const galleryBuild = webBuild.then(() => check('gallery of controls', buildGallery));
    await Promise.all(source);
    const nativeBundles = webBuild.then(() =>
        check('Android and iOS bundles', () => run('expo', ['export', '-p', 'android', '-p', 'ios', '--output-dir', 'dist/native'], {env: {CI: '1'}})),
    );
    const nativeProjects = check('Android and iOS projects', generateNativeProjects);
    if ((await webBuild) && (await galleryBuild)) {
        const browser = ensureBrowser();
        await check('journeys in a browser', () => run('playwright', ['test'], {env: {BROWSER_PATH: browser, CI: '1'}}));
    }
    await Promise.all([nativeBundles, nativeProjects]);
}

const failed = results.filter((result) => !result.passed);
console.log(`\nchecks: ${results.length - failed.length} passed, ${failed.length} failed`);
process.exit(failed.length > 0 ? 1 : 0);
