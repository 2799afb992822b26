import type {Locale} from '@/types';

/** Tells the browser which language the page is in, so that it is read aloud and hyphenated rightly. Phones know it from the system. */
export function localeEventCallback(locale: Locale): void {
    if (typeof document !== 'undefined') {
        document.documentElement.lang = locale;
    }
}
