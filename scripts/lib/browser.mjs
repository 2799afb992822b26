// Finds a Chromium for the journeys, and installs one where there is none.
import {spawnSync} from 'node:child_process';
import {existsSync} from 'node:fs';
import {delimiter, join} from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const USUAL_PLACES = ['/Applications/Google Chrome.app/Contents/MacOS/Google Chrome', '/Applications/Chromium.app/Contents/MacOS/Chromium'];

function onPath() {
    const folders = (process.env.PATH ?? '').split(delimiter);
    return [...NAMES.flatMap((name) => folders.map((folder) => join(folder, name))), ...USUAL_PLACES].find((path) => existsSync(path));
}

/** The path of a browser. BROWSER_PATH names another one than the first that is found. */
export function ensureBrowser() {
    const found = process.env.BROWSER_PATH || onPath();
    if (found) {
        return found;
    }
    if (existsSync('/etc/debian_version') && process.getuid?.() === 0) {
        console.log('Installing Chromium for the journeys ...');
        spawnSync('apt-get', ['update', '-qq'], {stdio: 'inherit'});
        spawnSync('apt-get', ['install', '-y', '-qq', 'chromium'], {
            stdio: ['ignore', 'ignore', 'inherit'],
            env: {...process.env, DEBIAN_FRONTEND: 'noninteractive'},
        });
    } else {
        spawnSync('npx', ['playwright', 'install', 'chromium'], {stdio: 'inherit'});
        const {stdout} = spawnSync('node', ['-e', "console.log(require('@playwright/test').chromium.executablePath())"], {encoding: 'utf8'});
        if (existsSync(stdout.trim())) {
            return stdout.trim();
        }
    }
    const installed = onPath();
    if (!installed) {
        throw new Error('No Chromium was found or could be installed. Install one, or name its path in BROWSER_PATH.');
    }
    return installed;
}
