import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import {getSession} from '@/libs/records/SessionUtils';
import type {Locale} from '@/types';

/** Keeps the choice of a language: on this device, and for signed-in people on the server too. */
export function setLocale(locale: Locale, currentLocale: Locale | undefined): void {
    if (locale === currentLocale) {
        return;
    }
    if (!getSession()?.accountID) {
        Korund.merge(KORUNDKEYS.NVP_PREFERRED_LOCALE, locale);
        return;
    }
    write(
        WRITE_COMMANDS.UPDATE_PREFERRED_LOCALE,
        {value: locale},
        {
            optimisticData: [mergeUpdate(KORUNDKEYS.NVP_PREFERRED_LOCALE, locale)],
            // The very first language stays: without one the app would choose the device's again, and be refused without end.
            failureData: currentLocale ? [mergeUpdate(KORUNDKEYS.NVP_PREFERRED_LOCALE, currentLocale)] : [],
        },
    );
}
