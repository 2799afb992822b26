import {CONST} from '@/CONST';
import {SafeString} from '@/common/SafeString';
import type {CompanyAddress, Maybe, ReimbursementAccount} from '@/types';
import {ReimbursementAccountInputIDs} from '@/types/form';

const {CORPAY} = ReimbursementAccountInputIDs.ADDITIONAL_DATA;
const {BUSINESS_INFO_STEP: US_COMPANY} = ReimbursementAccountInputIDs;

/** Where the company is by what the bank was told, so that nobody has to type it again. Nothing while it isn't known for this workspace. */
export function getCompanyAddressOfSetUp(account: Maybe<ReimbursementAccount>, policyID: string): CompanyAddress | undefined {
    const {corpay, ...achData} = account?.achData ?? {};
    if (achData.policyID !== policyID) {
        return undefined;
    }
    const isAbroad = !!corpay?.[CORPAY.COMPANY_STREET];
    const address = {
        addressStreet: SafeString(isAbroad ? corpay[CORPAY.COMPANY_STREET] : achData[US_COMPANY.STREET]),
        city: SafeString(isAbroad ? corpay[CORPAY.COMPANY_CITY] : achData[US_COMPANY.CITY]),
        state: SafeString(isAbroad ? corpay[CORPAY.COMPANY_STATE] : achData[US_COMPANY.STATE]),
        zipCode: SafeString(isAbroad ? corpay[CORPAY.COMPANY_POSTAL_CODE] : achData[US_COMPANY.ZIP_CODE]),
        country: isAbroad ? SafeString(corpay[CORPAY.COMPANY_COUNTRY_CODE]) : CONST.COUNTRY.US,
    };
    return address.addressStreet ? address : undefined;
}
