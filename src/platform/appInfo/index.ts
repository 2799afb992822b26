import {applicationId} from 'expo-application';
import {Platform} from 'react-native';
import {CONST} from '@/CONST';
import {name, version} from '../../../package.json';

export type PlatformName = (typeof CONST.PLATFORM)[keyof typeof CONST.PLATFORM];

export const PackageInfo = {name, version} as const;

/** What the app runs on. */
export function getPlatform(): PlatformName {
    return Platform.OS === 'ios' ? CONST.PLATFORM.IOS : CONST.PLATFORM.ANDROID;
}

/** The app's version, like "1.2.3". */
export function getAppVersion(): string {
    return version;
}

/** Under which name the system knows this build. */
export function getApplicationID(): string {
    return applicationId ?? '';
}
