import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {PersonalDetails} from '@/types';
import {getPersonalDetail} from './people';

/** The default ID while nobody is signed in. */
export function getCurrentUserAccountID(): number {
    return Korund.getField(KORUNDKEYS.SESSION, 'accountID') ?? CONST.DEFAULT_NUMBER_ID;
}

/** Empty while nobody is signed in. */
export function getCurrentUserEmail(): string {
    return Korund.getField(KORUNDKEYS.SESSION, 'email') ?? '';
}

export function getCurrentUserPersonalDetails(): PersonalDetails | undefined {
    return getPersonalDetail(getCurrentUserAccountID());
}
