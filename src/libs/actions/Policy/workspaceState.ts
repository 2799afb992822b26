/*
 * Answers what has to be known before a workspace is made: who is signed in, their currency, the
 * names in use and whether they are an admin anywhere. It keeps nothing between calls.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils';
import {getPersonalDetail, getPersonalDetailByLogin} from '@/libs/records/people';
import {getSession} from '@/libs/records/SessionUtils';

// What a new workspace is made from.

const getPolicies = () => Korund.getAll(KORUNDKEYS.COLLECTION.POLICY);

const getOwner = () => ({email: getSession()?.email ?? '', accountID: getSession()?.accountID ?? CONST.DEFAULT_NUMBER_ID});

export const workspaceState = {
    getOwner,
    // An empty currency code falls back to USD just like a missing one.
    getOwnCurrency: (): string => getPersonalDetail(getOwner().accountID)?.localCurrencyCode || CONST.CURRENCY.USD,
    findPerson: getPersonalDetailByLogin,
    getNames: (): string[] => Object.values(getPolicies()).map((policy) => policy?.name ?? ''),
    isAdminSomewhere: (): boolean => Object.values(getPolicies()).some((policy) => isPolicyAdmin(policy, getSession()?.email)),
};
