import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';

const withoutSlash = (url: string) => url.replace(/\/$/, '');

/** Addresses whose pages open in the app, in the order in which they are tried. */
export const prefixes: string[] = [
    'app://-/',
    'new-ledgerra://',
    'ledgerra://',
    // The classic site's own addresses, from before the app moved to its new one
    withoutSlash(CONST.LEDGERRA_URL),
    withoutSlash(CONST.STAGING_LEDGERRA_URL),
    // This build's site, in development and as it is published
    `${CONST.DEV_NEW_LEDGERRA_URL}${CONFIG.DEV_PORT}`,
    withoutSlash(CONFIG.LEDGERRA.NEW_LEDGERRA_URL),
    CONST.NEW_LEDGERRA_URL,
    CONST.STAGING_NEW_LEDGERRA_URL,
    CONST.PR_TESTING_NEW_LEDGERRA_URL,
];
