/*
 * Checks the company details of an invoice and brings the website into one form.
 * `getCompanyErrors` passes a website through `toWebsite` before `findWebsiteFault` looks at it,
 * so a missing scheme is no error.
 */
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {extractUrlDomain} from '@/common/url';
import type {Translate} from '@/languages';
import {getFieldRequiredErrors, isPublicDomain, isValidWebsite} from '@/libs/text/ValidationUtils';
import {MoneyRequestCompanyInfoFormInputIDs} from '@/types/form';

const {COMPANY_NAME, COMPANY_WEBSITE} = MoneyRequestCompanyInfoFormInputIDs;

export type Company = {companyName: string; companyWebsite: string};

export const toWebsite = (typed: string): string => Str.sanitizeURL(typed.trim(), CONST.COMPANY_WEBSITE_DEFAULT_SCHEME);

function findWebsiteFault(website: string) {
    if (!isValidWebsite(website)) {
        return 'bankAccount.error.website';
    }
    const domain = extractUrlDomain(website);
    if (!domain || !Str.isValidDomainName(domain)) {
        return 'iou.invalidDomainError';
    }
    return isPublicDomain(domain) ? 'iou.publicDomainError' : undefined;
}

export function getCompanyErrors(company: Company, translate: Translate): Partial<Company> {
    // A blank website skips this check, which leaves the "required" message in place. Otherwise
    // the fault is spread last and would win.
    const fault = company.companyWebsite.trim() ? findWebsiteFault(toWebsite(company.companyWebsite)) : undefined;
    return {...getFieldRequiredErrors(company, [COMPANY_NAME, COMPANY_WEBSITE]), ...(fault && {[COMPANY_WEBSITE]: translate(fault)})};
}
