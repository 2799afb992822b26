import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {mapCurrencyToCountry} from '@/libs/model/BankAccountUtils';

/** Where the account is: that of the currency, the chosen one, or what the server knows from another device. */
export function useBankCountry(currency: string | undefined): string {
    const [draft] = useKorund(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
    const [record] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    return mapCurrencyToCountry(currency) || draft?.country || (record?.achData?.country ?? '');
}
