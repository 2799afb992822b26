import {getApplicationID} from '@/platform/appInfo';

/** Tells builds for our own use from the published one. */
export function getFlavor(applicationID = getApplicationID()): string {
    if (applicationID.includes('dev')) {
        return ' Develop';
    }
    return applicationID.includes('adhoc') ? ' Ad-Hoc' : '';
}
