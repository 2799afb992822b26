// npm run bench [name...]: runs the measurements, each in a process of its own. Without names it runs all.
// npm run bench -- --quick [name...]: a few rounds of each, which show before a release that all still work.
// A measurement is a folder here whose index.ts prints one table with `compare` or `printTable` of ./table.
import {spawnSync} from 'node:child_process';
import {existsSync, readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';

const here = __dirname;
const root = join(here, '..');

function ensureInstalled() {
    const {dependencies} = JSON.parse(readFileSync(join(here, 'package.json'), 'utf8')) as {dependencies: Record<string, string>};
    if (Object.keys(dependencies).every((name) => existsSync(join(here, 'node_modules', name)))) {
        return;
    }
    console.log('Installing the libraries to compare with ...');
    const {status} = spawnSync('npm', ['install', '--no-package-lock', '--no-audit', '--no-fund', '--loglevel=error'], {
        cwd: here,
        stdio: 'inherit',
        shell: process.platform === 'win32',
    });
    if (status !== 0) {
        throw new Error('npm could not install what bench/package.json names; its own words stand above.');
    }
}

const all = readdirSync(here).filter((name) => existsSync(join(here, name, 'index.ts')));
const isQuick = process.argv.includes('--quick');
const wanted = process.argv.slice(2).filter((name) => name !== '--quick');
const unknown = wanted.filter((name) => !all.includes(name));
if (unknown.length > 0) {
    console.error(`There is no measurement named ${unknown.join(', ')}. There are: ${all.join(', ')}.`);
    process.exit(2);
}

ensureInstalled();
for (const name of wanted.length > 0 ? wanted : all) {
    const program = ['--expose-gc', '--import', 'tsx', '--import', './tests/setup/browserForms.mjs', join(here, name, 'index.ts')];
    const {status} = spawnSync(process.execPath, program, {
        cwd: root,
        stdio: 'inherit',
        env: {...process.env, NODE_ENV: 'production', ...(isQuick && {BENCH_QUICK: '1'})},
    });
    if (status !== 0) {
        console.error(`The measurement "${name}" failed.`);
        process.exitCode = 1;
    }
}
