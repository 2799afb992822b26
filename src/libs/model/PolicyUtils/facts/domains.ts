/*
 * Derives email domains from the logins of a workspace's members and owner, and picks the step at
 * which its travel setup stands. Both domain functions add the owner to the logins and reduce them
 * to lower-case domains. The travel step depends on the admins' private domains, so a workspace
 * run only from public addresses stays at the start.
 */
import {CONST, PUBLIC_DOMAINS_SET} from '@/CONST';
import {Str} from '@/common/Str';
import type {Maybe, Policy, TravelSettings, ValueOf} from '@/types';
import {isLedgerraTeam} from './members';
import {isPaidGroupPolicy} from './plans';
import {isUserPolicyAdmin} from './roles';
import {getActivePolicies, type Policies} from './selection';

/**
 * Lower case lets the comparisons with sets and lists below match however a login is written.
 */
const domainOf = (login: string) => Str.extractEmailDomain(login).toLowerCase();
const withOwner = (logins: string[], policy: Maybe<Policy>) => (policy?.owner ? [...logins, policy.owner] : logins);

/** The companies' own domains among the addresses of the admins and the owner. */
export function getAdminsPrivateEmailDomains(policy: Maybe<Policy>): string[] {
    const admins = Object.keys(policy?.employeeList ?? {}).filter((login) => isUserPolicyAdmin(policy, login));
    // Our guides are admins of many workspaces without working there.
    const ours: readonly string[] = isLedgerraTeam(policy?.owner) ? [] : [CONST.LEDGERRA_PARTNER_NAME, CONST.EMAIL.GUIDES_DOMAIN];
    return [...new Set(withOwner(admins, policy).map(domainOf))].filter((domain) => !PUBLIC_DOMAINS_SET.has(domain) && !ours.includes(domain));
}

/** Of equally frequent ones, the one that is met first. */
export function getMostFrequentEmailDomain(acceptedDomains: readonly string[], policy?: Maybe<Policy>): string | undefined {
    const counts = new Map<string, number>();
    // An owner who is also on the employee list counts twice: with one member at each of two
    // domains, the owner's domain wins by 2 to 1.
    for (const domain of withOwner(Object.keys(policy?.employeeList ?? {}), policy).map(domainOf)) {
        if (acceptedDomains.includes(domain)) {
            counts.set(domain, (counts.get(domain) ?? 0) + 1);
        }
    }
    // Without a counted domain this is -Infinity, no entry matches and the result is undefined.
    const highest = Math.max(...counts.values());
    return [...counts].find(([, count]) => count === highest)?.[0];
}

/** The made-up domain that holds a workspace's card feeds. */
export function getDomainNameForPolicy(policyID: string | undefined): string {
    return policyID ? `ledgerra-policy${policyID.toLowerCase()}.${CONST.LEDGERRA_PARTNER_NAME}` : '';
}

export function getTravelStep(
    policy: Maybe<Policy>,
    travelSettings: Maybe<TravelSettings>,
    shouldStayAtStart: boolean,
    policies: Policies,
    currentUserLogin: string | undefined,
): ValueOf<typeof CONST.TRAVEL.STEPS> {
    const {BOOK_OR_MANAGE_YOUR_TRIP, GET_STARTED_TRAVEL, REVIEWING_REQUEST} = CONST.TRAVEL.STEPS;
    // These conditions come before the accepted terms, so a workspace that no longer meets them
    // goes back to the start even if it has accepted.
    if (
        !isPaidGroupPolicy(policy) ||
        getAdminsPrivateEmailDomains(policy).length === 0 ||
        !getActivePolicies(policies, currentUserLogin).some(isPaidGroupPolicy)
    ) {
        return GET_STARTED_TRAVEL;
    }
    if (policy?.travelSettings?.hasAcceptedTerms) {
        return BOOK_OR_MANAGE_YOUR_TRIP;
    }
    // A signup request counts as under way once it has a time, unless the caller holds the user at
    // the start.
    return shouldStayAtStart || !travelSettings?.lastTravelSignupRequestTime ? GET_STARTED_TRAVEL : REVIEWING_REQUEST;
}
