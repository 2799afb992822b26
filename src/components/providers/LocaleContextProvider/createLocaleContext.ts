import {CONST} from '@/CONST';
import type {LocaleContextValue} from '@/hooks/look/useLocalize';
import {datetimeToCalendarTime, datetimeToRelative, formatTravelDate, getLocalDateFromDatetime} from '@/libs/text/DateUtils';
import {fromLocaleDigit, toLocaleDigit, toLocaleOrdinal} from '@/libs/text/LocaleDigitUtils';
import {formatPhoneNumberWithCountryCode} from '@/libs/text/LocalePhoneNumber';
import {translate} from '@/libs/text/Localize';
import {format} from '@/libs/text/NumberFormatUtils';
import type {Locale} from '@/types';

const COLLATOR_OPTIONS: Intl.CollatorOptions = {usage: 'sort', sensitivity: 'variant', numeric: true, caseFirst: 'upper'};

/** Binds everything to one language, and to the user's time zone and country. All members are new functions, which screens rely on to write their texts anew. */
export function createLocaleContext(locale: Locale, userTimezone: string | undefined, countryCode: number = CONST.DEFAULT_COUNTRY_CODE): LocaleContextValue {
    // Making it takes a noticeable part of the start, and the first page sorts nothing.
    let collator: Intl.Collator | undefined;
    return {
        translate: (key, ...parameters) => translate(locale, key, ...parameters),
        numberFormat: (number, options) => format(locale, number, options),
        getLocalDateFromDatetime: (datetime, timezone = userTimezone) => getLocalDateFromDatetime(datetime, timezone),
        datetimeToRelative: (datetime) => datetimeToRelative(datetime),
        datetimeToCalendarTime: (datetime, includeTimezone, isLowercase) => datetimeToCalendarTime(datetime, userTimezone, includeTimezone, isLowercase),
        formatPhoneNumber: (login) => formatPhoneNumberWithCountryCode(login, countryCode),
        toLocaleDigit: (digit) => toLocaleDigit(locale, digit),
        toLocaleOrdinal: (number, returnWords) => toLocaleOrdinal(locale, number, returnWords),
        fromLocaleDigit: (localeDigit) => fromLocaleDigit(locale, localeDigit),
        localeCompare: (a, b) => {
            collator ??= new Intl.Collator(locale, COLLATOR_OPTIONS);
            return collator.compare(a, b);
        },
        formatTravelDate: (date) => formatTravelDate(date),
        preferredLocale: locale,
    };
}
