import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import type {Locale} from '@/types';

let accountID: number | undefined;
Korund.connect({
    key: KORUNDKEYS.SESSION,
    callback: (session) => {
        accountID = session?.accountID;
    },
});

/** Keeps the choice of a language: on this device, and for signed-in people on the server too. */
export function setLocale(locale: Locale, currentLocale: Locale | undefined): void {
    if (locale === currentLocale) {
        return;
    }
    if (!accountID) {
        Korund.merge(KORUNDKEYS.NVP_PREFERRED_LOCALE, locale);
        return;
    }
    write(WRITE_COMMANDS.UPDATE_PREFERRED_LOCALE, {value: locale}, {optimisticData: [mergeUpdate(KORUNDKEYS.NVP_PREFERRED_LOCALE, locale)]});
}
