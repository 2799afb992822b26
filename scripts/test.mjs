// npm test: every check that the project has. npm run test:quick leaves out builds and journeys, and runs the tests that a change touches.
// Checks that don't need one another run side by side. Why one has failed stands at the end, in a few lines.
import {cpSync, existsSync, mkdirSync, rmSync, symlinkSync} from 'node:fs';
import {availableParallelism} from 'node:os';
import {join} from 'node:path';
import {findErrorLines, readJourneyFailures, readUnitFailures} from './lib/failures.mjs';
import {checkFirstScripts} from './lib/firstScripts.mjs';
import {buildGallery} from './lib/gallery.mjs';
import {waitForOtherRuns} from './lib/oneAtATime.mjs';
import {buildTracedApp, buildWebApp, cache, ensureInstalled, root, run} from './lib/project.mjs';

/** Ends a run that hangs, and says what was still running. */
const MAX_MINUTES = Number(process.env.MAX_MINUTES ?? 75);
/** A run that takes longer still passes, but people stop running it. */
const QUICK_ENOUGH_MINUTES = 15;
const MAX_LINES_AT_THE_END = 80;

const quick = process.argv.includes('--quick');
for (const signal of ['SIGINT', 'SIGTERM']) {
    process.once(signal, () => process.exit(1));
}
if (!quick) {
    await waitForOtherRuns(QUICK_ENOUGH_MINUTES);
}
const started = Date.now();
const deadline = started + MAX_MINUTES * 60_000;
ensureInstalled();

const results = [];
async function check(name, work) {
    const start = Date.now();
    const {code, output, failures, remark, unstable = []} = await work();
    results.push({name, passed: code === 0, failures: failures?.length ? failures : [findErrorLines(output)]});
    console.log(`${code === 0 ? 'ok    ' : 'FAILED'}  ${name}${remark ? `: ${remark}` : ''}  (${((Date.now() - start) / 1000).toFixed(1)} s)`);
    if (code !== 0) {
        console.log(output.split('\n').slice(-400).join('\n'));
    }
    for (const lines of unstable) {
        console.log(['        UNSTABLE, a fault to mend. Passed only at the second attempt:', ...lines].join('\n        '));
    }
    return code === 0;
}

const tool = (command, args, options) => run(command, args, {deadline, ...options});

/** In one of these it is another day than in UTC, by which the server counts, as it is for many people every evening or morning. */
const ZONE_OF_ANOTHER_DAY = new Date().getUTCHours() < 10 ? 'Pacific/Pago_Pago' : 'Pacific/Kiritimati';

/** Files in which something has failed are run once more, when the machine has less to do. What passes then is named. */
async function runUnitTests() {
    const report = join(cache, 'unit-tests.json');
    const workers = quick ? 2 : availableParallelism();
    const runFiles = async (...files) => {
        rmSync(report, {force: true});
        const result = await tool('jest', ['--ci', '--forceExit', `--maxWorkers=${workers}`, '--json', `--outputFile=${report}`, ...files], {
            env: {TZ: ZONE_OF_ANOTHER_DAY},
        });
        return {...result, found: readUnitFailures(report)};
    };
    const first = await (quick ? runFiles('--onlyChanged', '--passWithNoTests') : runFiles());
    if (first.code === 0 || first.found.length === 0) {
        return first;
    }
    const second = await runFiles('--runTestsByPath', ...new Set(first.found.map(({path}) => path)));
    const found = second.code === 0 ? first.found : second.found;
    return {...second, [second.code === 0 ? 'unstable' : 'failures']: found.map(({lines}) => lines)};
}

async function runJourneys() {
    const report = join(cache, 'journeys.json');
    rmSync(report, {force: true});
    const limit = `--global-timeout=${Math.max(1, deadline - Date.now() - 20_000)}`;
    const env = {CI: '1', PLAYWRIGHT_JSON_OUTPUT_FILE: report};
    const result = await tool('playwright', ['test', '--reporter=line,json', limit], {env});
    const {failed, unstable} = readJourneyFailures(report);
    return {...result, failures: failed, unstable};
}

/** The native projects are generated in a copy, so that the work tree stays as it is. */
async function generateNativeProjects() {
    const copy = join(cache, 'native');
    rmSync(copy, {recursive: true, force: true});
    mkdirSync(copy, {recursive: true});
    for (const name of ['package.json', 'app.config.ts', 'tsconfig.json', 'babel.config.js', 'index.ts', 'assets']) {
        cpSync(join(root, name), join(copy, name), {recursive: true});
    }
    symlinkSync(join(root, 'node_modules'), join(copy, 'node_modules'), 'junction');
    const result = await tool('expo', ['prebuild', '--no-install'], {cwd: copy, env: {CI: '1'}});
    return result.code === 0 && !(existsSync(join(copy, 'android')) && existsSync(join(copy, 'ios')))
        ? {code: 1, output: `${result.output}\nError: a native project is missing.`}
        : result;
}

const source = [
    check('types', () => tool('tsc', ['--noEmit', '-p', '.'])),
    check('unused code', () => tool('tsx', ['scripts/checkUnused.ts'])),
    check('format and lint', () => tool('biome', ['ci', '--colors=off', '--max-diagnostics=60', '.'])),
    check('which way imports go', () => tool('tsx', ['scripts/checkImports.ts'])),
    check('what comes with the first scripts', () => tool('tsx', ['scripts/checkFirstScripts.ts'])),
    check('what phones lack', () => tool('tsx', ['scripts/checkPhoneEngine.ts'])),
    check('translations', () => tool('tsx', ['scripts/checkTranslations.ts'])),
    check('unit tests', runUnitTests),
];

if (quick) {
    await Promise.all(source);
} else {
    const webBuild = check('browser build', () => buildWebApp({force: true, hasSourceMaps: true, deadline}));
    const firstScripts = webBuild.then((isBuilt) => isBuilt && check('first scripts', checkFirstScripts));
    const browser = check('a browser', () => tool('node', ['--input-type=module', '-e', "(await import('./scripts/lib/browser.mjs')).ensureBrowser()"]));
    const galleryBuild = webBuild.then(() => check('gallery of controls', () => buildGallery({deadline})));
    const tracedBuild = galleryBuild.then(() => check('browser build with tracing', () => buildTracedApp({deadline})));
    await Promise.all(source);
    const nativeBundles = webBuild.then(() =>
        check('Android and iOS bundles', () => tool('expo', ['export', '-p', 'android', '-p', 'ios', '--output-dir', 'dist/native'], {env: {CI: '1'}})),
    );
    const nativeProjects = check('Android and iOS projects', generateNativeProjects);
    if ((await browser) && (await webBuild) && (await galleryBuild) && (await tracedBuild)) {
        await check('journeys in a browser', runJourneys);
    }
    await Promise.all([firstScripts, nativeBundles, nativeProjects]);
}

const failed = results.filter((result) => !result.passed);
const linesEach = Math.floor(MAX_LINES_AT_THE_END / Math.max(1, failed.length));
for (const {name, failures} of failed) {
    const lines = failures.flat();
    console.log(`\n${name} failed:`);
    console.log(lines.slice(0, linesEach).join('\n'));
    if (lines.length > linesEach) {
        console.log(`    ... and ${lines.length - linesEach} more lines, above.`);
    }
}
const minutes = (Date.now() - started) / 60_000;
console.log(`\nAll in all ${minutes.toFixed(1)} minutes.`);
if (minutes > QUICK_ENOUGH_MINUTES) {
    console.log(`!!! THE CHECKS TOOK MORE THAN ${QUICK_ENOUGH_MINUTES} MINUTES. The times above say which of them to make quicker. !!!`);
}
console.log(`checks: ${results.length - failed.length} passed, ${failed.length} failed`);
process.exit(failed.length > 0 ? 1 : 0);
