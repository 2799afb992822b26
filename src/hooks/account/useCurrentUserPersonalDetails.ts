import {createContext, use} from 'react';
import {CONST} from '@/CONST';
import type {PersonalDetails} from '@/types';

export type CurrentUserPersonalDetails = PersonalDetails & {email?: string};

export const DEFAULT_CURRENT_USER_DETAILS: CurrentUserPersonalDetails = {accountID: CONST.DEFAULT_NUMBER_ID};

export const CurrentUserPersonalDetailsContext = createContext(DEFAULT_CURRENT_USER_DETAILS);

/** Who the signed-in person is to others: name, picture and the like. */
export function useCurrentUserPersonalDetails(): CurrentUserPersonalDetails {
    return use(CurrentUserPersonalDetailsContext);
}
