import {Str} from '@/common/Str';
import {findURLEnd} from '@/common/urlScanner';
import {isDomainPublic} from '../LoginUtils/emailDomains';

/** A whole web address, with its scheme. */
export function isValidWebsite(url: string): boolean {
    return /^https?:\/\/[^/?#]+\./i.test(url) && findURLEnd(url, 0, 'loose') === url.length;
}

/** Whether a domain gives e-mail addresses to everybody, so that it is nobody's company. */
export function isPublicDomain(domain: string): boolean {
    return isDomainPublic(domain.toLowerCase().replace(/^www\./, ''));
}

export function isValidEmail(email: string): boolean {
    return Str.isValidEmail(email);
}
