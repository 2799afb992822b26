/*
 * Supplies the Italian texts for booking a call, from choosing a time to confirming, moving or
 * cancelling it. The length is fixed text, 30 minutes, and does not follow any setting.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const scheduledCall: TranslationTable['scheduledCall'] = {
    book: {
        title: 'Prenota chiamata',
        description: 'Trova un orario che va bene per te.',
        // Uses the html tag because the sentence contains markup; the tag receives the date
        // separately from the fixed text. The date must arrive already worded in Italian.
        slots: ({date}) => html`<muted-text>Orari disponibili per <strong>${date}</strong></muted-text>`,
    },
    confirmation: {
        title: 'Conferma chiamata',
        description: 'Controlla i dettagli. Dopo la conferma ti invieremo un invito.',
        setupSpecialist: 'Il tuo specialista di configurazione',
        meetingLength: 'Durata della chiamata',
        dateTime: 'Data e ora',
        minutes: '30 minuti',
    },
    noTimes: 'Al momento non ci sono orari liberi. Riprova domani.',
    // Plain text without markup, showing the zone's name exactly as passed.
    timezone: ({timezone}) => `Orari in ${timezone}`,
    confirm: 'Conferma',
    reschedule: 'Sposta',
    cancel: 'Annulla chiamata',
    callScheduled: 'Chiamata prenotata',
};
