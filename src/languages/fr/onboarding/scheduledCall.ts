/*
 * Supplies the French texts for booking a call, from choosing a time to confirming, moving or
 * cancelling it.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const scheduledCall: TranslationTable['scheduledCall'] = {
    book: {
        title: 'Planifier un appel',
        description: 'Trouvez un moment qui vous convient.',
        // Goes through the html tag because the text holds markup. The date is inserted after
        // "le", so it has to arrive already written for French readers.
        slots: ({date}) => html`<muted-text>Horaires disponibles le <strong>${date}</strong></muted-text>`,
    },
    confirmation: {
        title: 'Confirmer l’appel',
        description: 'Vérifiez les détails. Une fois que vous aurez confirmé, nous vous enverrons une invitation.',
        setupSpecialist: 'Votre spécialiste de la configuration',
        meetingLength: 'Durée de l’appel',
        dateTime: 'Date et heure',
        minutes: '30 minutes',
    },
    noTimes: 'Aucun horaire libre pour l’instant. Réessayez demain.',
    // Puts the zone after "Heures de" exactly as received.
    timezone: ({timezone}) => `Heures de ${timezone}`,
    confirm: 'Confirmer',
    reschedule: 'Reporter',
    cancel: 'Annuler l’appel',
    callScheduled: 'Appel planifié',
};
