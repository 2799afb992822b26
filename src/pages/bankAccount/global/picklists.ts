import {useEffect, useEffectEvent} from 'react';
import {CONST} from '@/CONST';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {getCorpayOnboardingFields} from '@/libs/actions/BankAccounts';
import type {CorpayOnboardingFields, CorpayPicklist} from '@/types';

const {CORPAY_UNDEFINED_OPTION_VALUE} = CONST.NON_USD_BANK_ACCOUNT;

/** Texts of the choices by what is stored. */
export function getListOptionsFromCorpayPicklist(picklist: CorpayPicklist | undefined): Record<string, string> {
    return Object.fromEntries((picklist ?? []).flatMap(({name, stringValue}) => (stringValue === CORPAY_UNDEFINED_OPTION_VALUE ? [] : [[name, stringValue]])));
}

type ListName = keyof NonNullable<CorpayOnboardingFields['picklists']>;

/** The lists from which companies choose what they are, and how much they pay. */
export function usePicklists() {
    const [provided] = useKorund(KORUNDKEYS.CORPAY_ONBOARDING_FIELDS);
    return {
        isLoading: !!provided?.isLoading,
        hasLists: !!provided?.picklists,
        getOptions: (name: ListName) => getListOptionsFromCorpayPicklist(provided?.picklists?.[name]),
    };
}

/** Asks for them when a flow opens, and again when there was no connection. */
export function useFetchPicklists(country: string | undefined): void {
    const {hasLists} = usePicklists();
    const fetch = useEffectEvent(() => getCorpayOnboardingFields(country));
    // biome-ignore lint/correctness/useExhaustiveDependencies: each country has its own
    useEffect(() => fetch(), [country]);
    useNetwork({onReconnect: () => !hasLists && getCorpayOnboardingFields(country)});
}
