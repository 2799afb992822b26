import {crashReports} from '@/platform/crashReports';

/** Tells whose crash it was. Support finds the reports of an account by it. */
export function setCrashlyticsUserId(accountID: number): void {
    crashReports.setUserID(String(accountID));
}
