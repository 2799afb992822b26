import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getAppVersion} from '@/platform/appInfo';
import type {ValueOf} from '@/types';
import {isNewerVersion} from './versions';

export type Environment = ValueOf<typeof CONST.ENVIRONMENT>;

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
        // What the last check found. Without a connection this one fails sooner than the disk answers.
        await Korund.load([KORUNDKEYS.IS_BETA]).catch(() => {});
        return !!Korund.get(KORUNDKEYS.IS_BETA);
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

/** For code that can't wait. Until the release check of this run has answered, the one of the last run counts. */
export function getKnownEnvironment(): Environment {
    if (isDevelopment()) {
        return CONST.ENVIRONMENT.DEV;
    }
    if (CONFIG.ENVIRONMENT === CONST.ENVIRONMENT.ADHOC) {
        return CONST.ENVIRONMENT.ADHOC;
    }
    return decidedEnvironment ?? (Korund.getSetting(KORUNDKEYS.IS_BETA) ? CONST.ENVIRONMENT.STAGING : CONST.ENVIRONMENT.PRODUCTION);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export async function isProduction(): Promise<boolean> {
    return (await getEnvironment()) === CONST.ENVIRONMENT.PRODUCTION;
}

/** Whether a newer version has been released than the one that runs. Builds for development don't ask. */
export async function isUpdateAvailable(): Promise<boolean> {
    await getEnvironment();
    return !!latestVersion && isNewerVersion(latestVersion, getAppVersion());
}
