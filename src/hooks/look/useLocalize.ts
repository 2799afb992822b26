import {createContext, use} from 'react';
import type {Translate} from '@/languages';
import type {Locale} from '@/types';

/** Everything that writes texts, numbers and dates in the user's language. Each member is a new function after a switch. */
export type LocaleContextValue = {
    /** The text of a key: `translate('common.cancel')`, `translate('iou.submitsTo', {name})`. */
    translate: Translate;
    numberFormat: (number: number, options?: Intl.NumberFormatOptions) => string;
    /** A stored time, or now, as a date of a time zone: the user's own when none is given. */
    getLocalDateFromDatetime: (datetime?: string, timezone?: string) => Date;
    /** "3 days ago" */
    datetimeToRelative: (datetime: string) => string;
    /** "Today at 5:05 PM" */
    datetimeToCalendarTime: (datetime: string, includeTimezone: boolean, isLowercase: boolean) => string;
    formatPhoneNumber: (login: string) => string;
    toLocaleDigit: (digit: string) => string;
    toLocaleOrdinal: (number: number, returnWords?: boolean) => string;
    fromLocaleDigit: (localeDigit: string) => string;
    /** Sorts texts as the language does; numbers in them count by their value. */
    localeCompare: (a: string, b: string) => number;
    formatTravelDate: (date: Date) => string;
    preferredLocale: Locale | undefined;
};

const returnNothing = () => '';

export const LocaleContext = createContext<LocaleContextValue>({
    translate: returnNothing,
    numberFormat: returnNothing,
    getLocalDateFromDatetime: () => new Date(),
    datetimeToRelative: returnNothing,
    datetimeToCalendarTime: returnNothing,
    formatPhoneNumber: returnNothing,
    toLocaleDigit: returnNothing,
    toLocaleOrdinal: returnNothing,
    fromLocaleDigit: returnNothing,
    localeCompare: () => 0,
    formatTravelDate: returnNothing,
    preferredLocale: undefined,
});

/** Texts, numbers and dates in the user's language. The component is drawn again when the language changes. */
export function useLocalize(): LocaleContextValue {
    return use(LocaleContext);
}
