/*
 * Holds the German texts for booking, confirming, moving and cancelling a set-up call.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const scheduledCall: TranslationTable['scheduledCall'] = {
    book: {
        title: 'Gespräch vereinbaren',
        description: 'Finde eine Zeit, die dir passt.',
        // Used as a tag, html receives the date apart from the markup around it; a plain template
        // would merge both beforehand. The date must arrive already formatted for German readers.
        slots: ({date}) => html`<muted-text>Verfügbare Zeiten am <strong>${date}</strong></muted-text>`,
    },
    confirmation: {
        title: 'Gespräch bestätigen',
        description: 'Bitte prüfe die Angaben. Nach der Bestätigung schicken wir dir eine Einladung.',
        setupSpecialist: 'Dein Kontakt für die Einrichtung',
        meetingLength: 'Dauer',
        dateTime: 'Datum & Uhrzeit',
        minutes: '30 Minuten',
    },
    noTimes: 'Im Moment gibt es keine freien Zeiten. Bitte versuche es morgen erneut.',
    // The zone is inserted unchanged, so it has to be readable as it stands.
    timezone: ({timezone}) => `Zeiten in ${timezone}`,
    confirm: 'Bestätigen',
    reschedule: 'Verschieben',
    cancel: 'Gespräch absagen',
    callScheduled: 'Gespräch vereinbart',
};
