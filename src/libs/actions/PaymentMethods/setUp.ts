/*
 * Stores where setting up a wallet or bank account leads back to, and opens the pages for adding a
 * bank account or confirming an account. The setters merge into their records, so other fields
 * there stay.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {Maybe, Report} from '@/types';

/** The last step of setting up a wallet reads here where to return to. */
export function setKYCWallSource(source: string | undefined, chatReportID = ''): void {
    // Called without a report this still writes `chatReportID`, so the merge replaces the one that
    // an earlier set-up left.
    Korund.merge(KORUNDKEYS.WALLET_TERMS, {source, chatReportID});
}

export function setPersonalBankAccountContinueKYCOnSuccess(onSuccessFallbackRoute: string): void {
    Korund.merge(KORUNDKEYS.PERSONAL_BANK_ACCOUNT, {onSuccessFallbackRoute});
}

export function openPersonalBankAccountSetupView({shouldSetUpUSBankAccount = false}: {shouldSetUpUSBankAccount?: boolean} = {}): void {
    Navigation.navigate(
        shouldSetUpUSBankAccount ? ROUTES.SETTINGS_ADD_US_BANK_ACCOUNT : ROUTES.SETTINGS_ADD_BANK_ACCOUNT.getRoute(Navigation.getActiveRoute()),
    );
}

/** Money moves only for an account whose address is confirmed. The page for that opens beside the report. */
export function handleUnvalidatedAccount(report: Maybe<Report>): void {
    // The report's route is looked for within the active one, so whatever surrounds it does no
    // harm. The two search pages are tried before the plain report, which takes whatever is left.
    const activeRoute = Navigation.getActiveRoute();
    const reportID = report?.reportID;
    if (!reportID) {
        Navigation.navigate(ROUTES.SETTINGS_CONTACT_METHOD_VERIFY_ACCOUNT.getRoute(activeRoute));
    } else if (activeRoute.includes(ROUTES.SEARCH_MONEY_REQUEST_REPORT.getRoute({reportID}))) {
        Navigation.navigate(ROUTES.SEARCH_MONEY_REQUEST_REPORT_VERIFY_ACCOUNT.getRoute(reportID));
    } else if (activeRoute.includes(ROUTES.SEARCH_REPORT.getRoute({reportID}))) {
        Navigation.navigate(ROUTES.SEARCH_REPORT_VERIFY_ACCOUNT.getRoute(reportID));
    } else {
        Navigation.navigate(ROUTES.REPORT_VERIFY_ACCOUNT.getRoute(reportID));
    }
}
