import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {Str} from '@/common/Str';
import {getAdminsPrivateEmailDomains, isPaidGroupPolicy} from '@/libs/model/PolicyUtils';
import {ROUTES} from '@/ROUTES';
import type {Policy, TravelSettings} from '@/types';

export type BookTravelInput = {
    policy: Policy | undefined;
    hasPaidWorkspace: boolean;
    travelSettings: TravelSettings | undefined;
    login: string;
    isValidated: boolean;
    /** Booking is closed to this person. */
    isBlocked: boolean;
    /** Companies of this person can set themselves up, without our people. */
    isTravelVerified: boolean;
    currentRoute: string;
};

export type BookTravelStep =
    | {kind: 'addEmail' | 'blocked' | 'needsPaidWorkspace' | 'openSite' | 'requestAccess'}
    /** `next` is where it goes on once the account is confirmed. `isNewAttempt`: what an earlier attempt has left behind must not answer for this one. */
    | {kind: 'go'; route: string; next?: string; isNewAttempt?: boolean};

/** The workspace decides. Only where it says nothing, the person's own consent counts for a company that is set up already. */
function hasAcceptedTerms({travelSettings: ofWorkspace}: Policy, ofPerson: TravelSettings | undefined, isCompanyKnown: boolean): boolean {
    return ofWorkspace?.hasAcceptedTerms ?? (!!ofPerson?.hasAcceptedTerms && isCompanyKnown);
}

const goToTerms = (domain: string, {currentRoute, isValidated}: BookTravelInput, policyID: string): BookTravelStep => ({
    kind: 'go',
    route: (isValidated ? ROUTES.TRAVEL_TCS : ROUTES.TRAVEL_VERIFY_ACCOUNT).getRoute(domain, policyID, currentRoute),
    isNewAttempt: true,
});

/** What somebody who wants to book has to do next. The first rule that applies decides. */
export function getBookTravelStep(input: BookTravelInput): BookTravelStep {
    const {currentRoute, isBlocked, isTravelVerified, isValidated, login, policy, hasPaidWorkspace, travelSettings} = input;
    if (isBlocked) {
        return {kind: 'blocked'};
    }
    if (!login || Str.isSMSLogin(login)) {
        return {kind: 'addEmail'};
    }
    // Whoever has no workspace yet will be the owner of theirs.
    const domains = getAdminsPrivateEmailDomains(policy ?? ({owner: login} as Policy));
    const [domain] = domains;
    if (!domain) {
        return {kind: 'go', route: ROUTES.TRAVEL_PUBLIC_DOMAIN_ERROR.getRoute(currentRoute)};
    }
    if (!hasPaidWorkspace) {
        return {kind: 'go', route: ROUTES.TRAVEL_UPGRADE.getRoute(currentRoute)};
    }
    if (!policy || !isPaidGroupPolicy(policy)) {
        return {kind: 'needsPaidWorkspace'};
    }
    const {address, id} = policy;
    const isCompanyKnown = !!(policy.travelSettings?.spotnanaCompanyID || policy.travelSettings?.associatedTravelDomainAccountID);
    if (hasAcceptedTerms(policy, travelSettings, isCompanyKnown)) {
        return {kind: 'openSite'};
    }
    if (isCompanyKnown) {
        return goToTerms(CONST.TRAVEL.DEFAULT_DOMAIN, input, id);
    }
    if (isTravelVerified) {
        if (domains.length > 1) {
            return {kind: 'go', route: ROUTES.TRAVEL_DOMAIN_SELECTOR.getRoute(id, currentRoute)};
        }
        const addressPage = isEmptyObject(address) && ROUTES.TRAVEL_WORKSPACE_ADDRESS.getRoute(domain, id, currentRoute);
        if (!isValidated) {
            const route = ROUTES.TRAVEL_VERIFY_ACCOUNT.getRoute(domain, id, currentRoute);
            return {kind: 'go', route, next: addressPage || ROUTES.TRAVEL_TCS.getRoute(domain, id)};
        }
        return addressPage ? {kind: 'go', route: addressPage} : goToTerms(domain, input, id);
    }
    return isValidated ? {kind: 'requestAccess'} : {kind: 'go', route: ROUTES.TRAVEL_VERIFY_ACCOUNT.getRoute(undefined, id, currentRoute)};
}
