/*
 * Runs websites through `getCompanyErrors` and expects either no error or the one message that
 * fits.
 */
import {IntlStore} from '@/languages/IntlStore';
import {translateLocal} from '@/libs/text/Localize';
import {getCompanyErrors} from './companyRules';

beforeAll(() => IntlStore.load('en'));

// The undefined key means accepted: blanks around the address, capitals and a missing scheme are
// all tolerated.
test.each([
    [' Tidewater.example/about ', undefined],
    ['https://www.tidewater.example', undefined],
    ['', 'common.error.fieldRequired'],
    ['not a site', 'bankAccount.error.website'],
    ['tidewater', 'bankAccount.error.website'],
    ['10.0.0.1', 'iou.invalidDomainError'],
    ['www.GMail.com', 'iou.publicDomainError'],
] as const)('the website "%s"', (companyWebsite, key) => {
    // The name is always filled in, so only the website can add an error.
    expect(getCompanyErrors({companyName: 'Tidewater', companyWebsite}, translateLocal)).toEqual(key ? {companyWebsite: translateLocal(key)} : {});
});
