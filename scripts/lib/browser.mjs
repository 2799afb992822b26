// Finds a Chromium for the journeys, pictures and measurements, and installs one where there is none.
import {spawnSync} from 'node:child_process';
import {existsSync} from 'node:fs';
import {delimiter, join} from 'node:path';

/** The engine without a browser's windows around it. A journey takes half the work there. */
const SHELL = 'chromium-headless-shell';
const BROWSERS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const USUAL_PLACES = ['/Applications/Google Chrome.app/Contents/MacOS/Google Chrome', '/Applications/Chromium.app/Contents/MacOS/Chromium'];
/** Other systems bring such fonts along. Without them the browser draws empty boxes for emoji, and for Japanese and Chinese. */
const FONTS = [
    {what: 'a font for emoji', path: '/usr/share/fonts/truetype/noto/NotoColorEmoji.ttf', packages: ['fonts-noto-color-emoji']},
    {what: 'a font for Japanese and Chinese', path: '/usr/share/fonts/opentype/noto/NotoSansCJK-Regular.ttc', packages: ['fonts-noto-cjk']},
];

const onPath = (name) => (process.env.PATH ?? '').split(delimiter).map((folder) => join(folder, name));

/** The browser that is there, if any. Tools that only read a configuration must not install one. BROWSER_PATH names another than the first that is found. */
export const findBrowser = () => process.env.BROWSER_PATH || [...[SHELL, ...BROWSERS].flatMap(onPath), ...USUAL_PLACES].find((path) => existsSync(path));

const canInstallFromDebian = () => existsSync('/etc/debian_version') && process.getuid?.() === 0;

/** Installs the first of these packages that there is. */
function installFromDebian(what, packages) {
    console.log(`Installing ${what} ...`);
    const options = {stdio: ['ignore', 'ignore', 'inherit'], env: {...process.env, DEBIAN_FRONTEND: 'noninteractive'}};
    spawnSync('apt-get', ['update', '-qq'], options);
    packages.some((name) => spawnSync('apt-get', ['install', '-y', '-qq', name], options).status === 0);
}

function installFromPlaywright() {
    spawnSync('npx', ['playwright', 'install', 'chromium'], {stdio: 'inherit'});
    const {stdout} = spawnSync('node', ['-e', "console.log(require('@playwright/test').chromium.executablePath())"], {encoding: 'utf8'});
    return existsSync(stdout.trim()) ? stdout.trim() : undefined;
}

/** The path of a browser, which is installed first where there is none. */
export function ensureBrowser() {
    for (const {what, path, packages} of FONTS) {
        if (canInstallFromDebian() && !existsSync(path)) {
            installFromDebian(what, packages);
        }
    }
    if (!findBrowser() && canInstallFromDebian()) {
        // Older releases have only the whole browser.
        installFromDebian('Chromium', [SHELL, 'chromium']);
    }
    const path = findBrowser() ?? installFromPlaywright();
    if (!path) {
        throw new Error('No Chromium was found or could be installed. Install one, or name its path in BROWSER_PATH.');
    }
    return path;
}

/** Letters stand as on a phone, not snapped to pixels. Playwright adds what a closed network and the root user need. */
export const BROWSER_ARGS = ['--disable-gpu', '--font-render-hinting=none'];

/** How scripts and measurements start the browser. */
export const getLaunchOptions = () => ({executablePath: ensureBrowser(), args: BROWSER_ARGS});
