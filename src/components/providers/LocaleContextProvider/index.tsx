import {type ReactNode, useEffect, useMemo, useSyncExternalStore} from 'react';
import {LocaleContext} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {IntlStore, isAvailableLocale} from '@/languages';
import {setLocale} from '@/libs/actions/Locale';
import {Log} from '@/libs/base/Log';
import {runAfterFirstScreen} from '@/libs/records/runAfterFirstScreen';
import {prepareEmojis} from '@/libs/services/prepareEmojis';
import {describeNewDecimals} from '@/libs/text/CurrencyUtils';
import {getDevicePreferredLocale, localeEventCallback} from '@/libs/text/Localize';
import {TextBasis} from '@/platform/compilerRuntime';
import {havePhoneNumbersComeLate} from '@/platform/phoneNumbers';
import type {Locale, PersonalDetailsList} from '@/types';
import {createLocaleContext} from './createLocaleContext';

/** Brings in a language and announces it. */
async function applyLocale(locale: Locale): Promise<void> {
    localeEventCallback(locale);
    const failure = await IntlStore.load(locale);
    if (failure) {
        Log.alert('[Localize] The texts of a language could not be loaded', {locale, message: failure.message});
        localeEventCallback(IntlStore.getCurrentLocale() ?? locale);
    }
}

/** The language that the app speaks: the user's choice, or the device's until there is one. */
function useLocaleSwitching(accountID: number | undefined): void {
    const [storedLocale, {status}] = useKorundWithSnapshot(KORUNDKEYS.NVP_PREFERRED_LOCALE);
    const [hasLoadedApp] = useKorundWithSnapshot(KORUNDKEYS.HAS_LOADED_APP);

    // Another device may have chosen a language that this version of the app doesn't speak yet. The choice stays as it is.
    const spokenLocale = storedLocale && isAvailableLocale(storedLocale) ? storedLocale : undefined;
    // Before the store has answered, the device's language would replace the one that somebody chose.
    const localeToApply = status === 'loaded' ? (spokenLocale ?? getDevicePreferredLocale()) : undefined;
    // A signed-in account may have a choice that this device has not heard of yet. The server tells it when the app has loaded.
    const isChoiceKnown = !accountID || !!hasLoadedApp;

    useEffect(() => {
        if (localeToApply && !storedLocale && isChoiceKnown) {
            setLocale(localeToApply, storedLocale);
        }
    }, [localeToApply, storedLocale, isChoiceKnown]);

    useEffect(() => {
        if (localeToApply) {
            applyLocale(localeToApply);
        }
    }, [localeToApply]);

    // Nobody types an emoji before signing in, nor in the first moment of a start.
    useEffect(() => (localeToApply && accountID ? runAfterFirstScreen(() => prepareEmojis(localeToApply)) : undefined), [localeToApply, accountID]);

    // In a browser a language comes over the network.
    useNetwork({
        onReconnect: () => {
            if (localeToApply && localeToApply !== IntlStore.getCurrentLocale()) {
                applyLocale(localeToApply);
            }
            if (localeToApply && accountID) {
                prepareEmojis(localeToApply);
            }
        },
    });
}

/** Gives everything below it the user's language, and redraws it after a switch. Stands near the root of the app. */
export function LocaleContextProvider({children}: {children: ReactNode}) {
    const [session] = useKorundWithSnapshot(KORUNDKEYS.SESSION);
    const accountID = session?.accountID;
    useLocaleSwitching(accountID);

    const timezoneOptions = useMemo(
        () => ({selector: (details: PersonalDetailsList | undefined) => (accountID ? details?.[accountID]?.timezone?.selected : undefined)}),
        [accountID],
    );
    const [timezone] = useKorundWithSnapshot(KORUNDKEYS.PERSONAL_DETAILS_LIST, timezoneOptions);

    const currentLocale = useSyncExternalStore(IntlStore.subscribe, IntlStore.getCurrentLocale, IntlStore.getCurrentLocale);
    // Phone numbers of the own country are written without its code, so they are written anew when it becomes known.
    const [countryCode] = useKorundWithSnapshot(KORUNDKEYS.COUNTRY_CODE);
    const hasLateNumbers = useComputed(() => havePhoneNumbersComeLate(), []);
    const newDecimals = useComputed(() => describeNewDecimals(), []);
    const context = useMemo(() => currentLocale && createLocaleContext(currentLocale, timezone, countryCode), [currentLocale, timezone, countryCode]);

    // Only at the very start there is no language yet. Without this, screens would flash the keys of their texts.
    return context ? (
        <TextBasis value={`${currentLocale} ${countryCode} ${hasLateNumbers} ${newDecimals}`}>
            <LocaleContext value={context}>{children}</LocaleContext>
        </TextBasis>
    ) : null;
}
