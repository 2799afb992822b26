/*
 * Supplies the Polish wording for booking, confirming, moving and cancelling a call. Most entries
 * are fixed text, including the meeting length, which is written out and not computed.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const scheduledCall: TranslationTable['scheduledCall'] = {
    book: {
        title: 'Umów rozmowę',
        description: 'Znajdź dogodny dla siebie termin.',
        // Built with the html tag because the date sits inside markup.
        slots: ({date}) => html`<muted-text>Dostępne godziny: <strong>${date}</strong></muted-text>`,
    },
    confirmation: {
        title: 'Potwierdź rozmowę',
        description: 'Sprawdź szczegóły. Gdy potwierdzisz, wyślemy Ci zaproszenie.',
        setupSpecialist: 'Twój specjalista ds. wdrożenia',
        meetingLength: 'Czas trwania spotkania',
        dateTime: 'Data i godzina',
        minutes: '30 minut',
    },
    noTimes: 'Obecnie brak wolnych terminów. Spróbuj ponownie jutro.',
    // Returns plain text without markup, unlike the slots heading.
    timezone: ({timezone}) => `Godziny w strefie ${timezone}`,
    confirm: 'Potwierdź',
    reschedule: 'Zmień termin',
    cancel: 'Anuluj rozmowę',
    callScheduled: 'Rozmowa umówiona',
};
