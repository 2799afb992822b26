import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {follow, followCollection} from '@/korund';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils';
import {getSession} from '@/libs/records/SessionUtils';
import type {PersonalDetails} from '@/types';

// What a new workspace is made from.

const getPersonalDetails = follow(KORUNDKEYS.PERSONAL_DETAILS_LIST);
const getPolicies = followCollection(KORUNDKEYS.COLLECTION.POLICY);

const getOwner = () => ({email: getSession()?.email ?? '', accountID: getSession()?.accountID ?? CONST.DEFAULT_NUMBER_ID});

export const workspaceState = {
    getOwner,
    getOwnCurrency: (): string => getPersonalDetails()?.[getOwner().accountID]?.localCurrencyCode || CONST.CURRENCY.USD,
    findPerson: (login: string): PersonalDetails | null | undefined => Object.values(getPersonalDetails() ?? {}).find((person) => person?.login === login),
    getNames: (): string[] => Object.values(getPolicies()).map((policy) => policy?.name ?? ''),
    isAdminSomewhere: (): boolean => Object.values(getPolicies()).some((policy) => isPolicyAdmin(policy, getSession()?.email)),
};
