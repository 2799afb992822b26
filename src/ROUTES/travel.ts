/*
 * Builds the addresses of the travel area: the booking site's web view, the terms, the choice of a
 * domain, the workspace address and the trips of a report. The builders take positional arguments,
 * and the names they return decide which value fills a segment and which goes into the query.
 */
import {defineRoute, type PathValue} from './defineRoute';
import {withBackTo} from './values';

/**
 * The domain isn't always in the same place: TRAVEL_TCS puts it in the path, while
 * TRAVEL_VERIFY_ACCOUNT puts it in the query and can do without it. The two trip routes begin with
 * `r/` because a trip belongs to a report: report 2, transaction 1 and reservation 3 give
 * `r/2/trip/1/3`.
 */
export const TRAVEL_ROUTES = {
    /** The route's query carries the booking site's sign-in token: this route is never logged. */
    VOYARO_LINK_WEB_VIEW: defineRoute('travel/web-view', (token: string, isTestAccount?: boolean, redirectUrl?: string) => ({
        token,
        isTestAccount,
        redirectUrl,
    })),
    TRAVEL_MY_TRIPS: defineRoute('travel', (policyID?: string) => ({policyID})),
    TRAVEL_UPGRADE: defineRoute('travel/upgrade', withBackTo),
    TRAVEL_WORKSPACE_CONFIRMATION: defineRoute('travel/upgrade/workspace-confirmation', withBackTo),
    TRAVEL_TCS: defineRoute('travel/terms/:domain/accept', (domain: PathValue, policyID?: string, backTo?: string) => ({domain, policyID, backTo})),
    TRAVEL_VERIFY_ACCOUNT: defineRoute('travel/verify-account', (domain?: string, policyID?: string, backTo?: string) => ({domain, policyID, backTo})),
    TRAVEL_WORKSPACE_ADDRESS: defineRoute('travel/:domain/workspace-address', (domain: PathValue, policyID?: string, backTo?: string) => ({
        domain,
        policyID,
        backTo,
    })),
    TRAVEL_DOMAIN_SELECTOR: defineRoute('travel/domain-selector', (policyID?: string, backTo?: string) => ({policyID, backTo})),
    TRAVEL_DOMAIN_PERMISSION_INFO: defineRoute('travel/domain-permission/:domain/info', (domain: PathValue) => ({domain})),
    TRAVEL_PUBLIC_DOMAIN_ERROR: defineRoute('travel/public-domain-error', withBackTo),
    TRAVEL_TRIP_SUMMARY: defineRoute('r/:reportID/trip/:transactionID', (reportID: PathValue, transactionID: PathValue, backTo?: string) => ({
        reportID,
        transactionID,
        backTo,
    })),
    TRAVEL_TRIP_DETAILS: defineRoute(
        'r/:reportID/trip/:transactionID/:reservationIndex',
        (reportID: PathValue, transactionID: PathValue, reservationIndex: PathValue, backTo?: string) => ({reportID, transactionID, reservationIndex, backTo}),
    ),
} as const;
