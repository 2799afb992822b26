/*
 * Dutch wording for booking, confirming, moving and cancelling a call. The date and the time zone
 * are inserted as passed, so they should already be in a form that reads well in a Dutch sentence.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const scheduledCall: TranslationTable['scheduledCall'] = {
    book: {
        title: 'Gesprek plannen',
        description: 'Zoek een tijd die jou uitkomt.',
        // Built with html because the date sits inside markup, unlike the plain timezone line
        // below.
        slots: ({date}) => html`<muted-text>Beschikbare tijden voor <strong>${date}</strong></muted-text>`,
    },
    confirmation: {
        title: 'Gesprek bevestigen',
        description: 'Controleer de gegevens. Zodra je bevestigt, sturen we je een uitnodiging.',
        setupSpecialist: 'Je begeleider bij het instellen',
        meetingLength: 'Duur van gesprek',
        dateTime: 'Datum en tijd',
        minutes: '30 minuten',
    },
    noTimes: 'Er zijn nu geen vrije tijden. Probeer het morgen opnieuw.',
    timezone: ({timezone}) => `Tijden in ${timezone}`,
    confirm: 'Bevestigen',
    reschedule: 'Verzetten',
    cancel: 'Gesprek annuleren',
    callScheduled: 'Gesprek gepland',
};
