import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {follow, Korund} from '@/korund';
import {getAppVersion} from '@/platform/appInfo';
import type {ValueOf} from '@/types';
import {isNewerVersion} from './versions';

export type Environment = ValueOf<typeof CONST.ENVIRONMENT>;

/** What the last release check found. It answers when the next one fails. */
const getWasBetaBuild = follow(KORUNDKEYS.IS_BETA);

function setIsAppInBeta(isBeta: boolean): void {
    Korund.set(KORUNDKEYS.IS_BETA, isBeta);
}

let decidedEnvironment: Environment | undefined;

/** What the release check of this run has found. */
let latestVersion: string | undefined;

/** Whether the installed version is newer than the latest release. */
export async function isBetaBuild(): Promise<boolean> {
    try {
        const answer = await fetch(CONST.GITHUB_RELEASE_URL);
        const release: unknown = await answer.json();
        latestVersion = typeof release === 'object' && release !== null && 'tag_name' in release ? String(release.tag_name ?? '') : undefined;
        const isBeta = !!latestVersion && isNewerVersion(getAppVersion(), latestVersion);
        setIsAppInBeta(isBeta);
        return isBeta;
    } catch {
        return !!getWasBetaBuild();
    }
}

/** True in a build for development. Known from the start, unlike the full answer of `getEnvironment`. */
export function isDevelopment(): boolean {
    return (CONFIG.ENVIRONMENT || CONST.ENVIRONMENT.DEV) === CONST.ENVIRONMENT.DEV;
}

/** True in a build that was made to try out a pull request. */
export function isInternalTestBuild(): boolean {
    return CONFIG.ENVIRONMENT === CONST.ENVIRONMENT.ADHOC && !!CONFIG.PULL_REQUEST_NUMBER;
}

/**
 * Where this build runs. Staging and production builds are the same build: a version that has not been released yet is on staging.
 */
export async function getEnvironment(): Promise<Environment> {
    if (decidedEnvironment) {
        return decidedEnvironment;
    }
    if (isDevelopment()) {
        decidedEnvironment = CONST.ENVIRONMENT.DEV;
    } else if (CONFIG.ENVIRONMENT === CONST.ENVIRONMENT.ADHOC) {
        decidedEnvironment = CONST.ENVIRONMENT.ADHOC;
    } else {
        decidedEnvironment = (await isBetaBuild()) ? CONST.ENVIRONMENT.STAGING : CONST.ENVIRONMENT.PRODUCTION;
    }
    return decidedEnvironment;
}

export async function isProduction(): Promise<boolean> {
    return (await getEnvironment()) === CONST.ENVIRONMENT.PRODUCTION;
}

/** Whether a newer version has been released than the one that runs. Builds for development don't ask. */
export async function isUpdateAvailable(): Promise<boolean> {
    await getEnvironment();
    return !!latestVersion && isNewerVersion(latestVersion, getAppVersion());
}
