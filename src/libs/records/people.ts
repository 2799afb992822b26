import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {PersonalDetails} from '@/types';

export function getPersonalDetail(accountID: number | string | null | undefined): PersonalDetails | undefined {
    return accountID ? (Korund.getField(KORUNDKEYS.PERSONAL_DETAILS_LIST, String(accountID)) ?? undefined) : undefined;
}
