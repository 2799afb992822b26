import {PUBLIC_DOMAINS_SET} from '@/CONST';
import {Str} from '@/common/Str';

export function getEmailDomain(email: string): string {
    return Str.extractEmailDomain(email).toLowerCase();
}

/** Whether a domain gives addresses to everybody, so that two people with one have nothing in common. */
export function isDomainPublic(domain: string): boolean {
    return PUBLIC_DOMAINS_SET.has(domain);
}

export function isEmailPublicDomain(email: string): boolean {
    return isDomainPublic(getEmailDomain(email));
}

export function areEmailsFromSamePrivateDomain(first: string, second: string): boolean {
    return !isEmailPublicDomain(first) && !isEmailPublicDomain(second) && getEmailDomain(first) === getEmailDomain(second);
}
