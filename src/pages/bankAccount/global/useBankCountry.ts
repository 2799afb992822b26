/*
 * Finds the bank's country by handing getBankCountry the currency, the unsaved form draft and the
 * stored account's achData, which may be absent.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {getBankCountry} from '@/libs/model/BankAccountUtils';

export function useBankCountry(currency: string | undefined): string {
    const [draft] = useKorund(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
    const [record] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    return getBankCountry(currency, draft, record?.achData);
}
