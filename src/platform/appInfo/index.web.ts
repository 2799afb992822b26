import {CONST} from '@/CONST';
import {name, version} from '../../../package.json';

export type PlatformName = (typeof CONST.PLATFORM)[keyof typeof CONST.PLATFORM];

export const PackageInfo = {name, version} as const;

/** What the app runs on. */
export function getPlatform(): PlatformName {
    return CONST.PLATFORM.WEB;
}

/** The app's version, like "1.2.3". */
export function getAppVersion(): string {
    return version;
}

/** A page in the browser has no such name. */
export function getApplicationID(): string {
    return '';
}
