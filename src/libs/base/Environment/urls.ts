import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {type Environment, getEnvironment, getKnownEnvironment} from './environment';

const APP_URLS: Readonly<Record<Environment, string>> = {
    [CONST.ENVIRONMENT.DEV]: `${CONST.DEV_NEW_LEDGERRA_URL}${CONFIG.DEV_PORT}`,
    [CONST.ENVIRONMENT.ADHOC]: CONST.STAGING_NEW_LEDGERRA_URL,
    [CONST.ENVIRONMENT.STAGING]: CONST.STAGING_NEW_LEDGERRA_URL,
    [CONST.ENVIRONMENT.PRODUCTION]: CONST.NEW_LEDGERRA_URL,
};

const VETUS_URLS: Readonly<Record<Environment, string>> = {
    [CONST.ENVIRONMENT.DEV]: CONST.INTERNAL_DEV_LEDGERRA_URL,
    [CONST.ENVIRONMENT.ADHOC]: CONST.STAGING_LEDGERRA_URL,
    [CONST.ENVIRONMENT.STAGING]: CONST.STAGING_LEDGERRA_URL,
    [CONST.ENVIRONMENT.PRODUCTION]: CONST.LEDGERRA_URL,
};

/** The address of this app's own site, where the build runs. */
export async function getEnvironmentURL(): Promise<string> {
    return APP_URLS[await getEnvironment()];
}

/** The address of the site, for code that can't wait, such as a text with a link. */
export function getKnownEnvironmentURL(): string {
    return APP_URLS[getKnownEnvironment()];
}

export function getVetusURLFromEnvironment(environment: Environment): string {
    return VETUS_URLS[environment];
}

/** The address of the classic site that belongs to this build. */
export async function getVetusEnvironmentURL(): Promise<string> {
    return getVetusURLFromEnvironment(await getEnvironment());
}
