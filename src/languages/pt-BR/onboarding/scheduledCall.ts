/*
 * Provides the Brazilian Portuguese texts for booking a call, from choosing a slot to confirming,
 * rescheduling or cancelling it. Most entries are fixed strings, while the date and the time zone
 * are filled in by small functions.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const scheduledCall: TranslationTable['scheduledCall'] = {
    book: {
        title: 'Agendar ligação',
        description: 'Encontre um horário que funcione para você.',
        // The date is inserted as it arrives, so any locale formatting has to happen before the
        // call.
        slots: ({date}) => html`<muted-text>Horários disponíveis em <strong>${date}</strong></muted-text>`,
    },
    confirmation: {
        title: 'Confirmar ligação',
        description: 'Confira os detalhes. Depois que você confirmar, enviaremos um convite.',
        setupSpecialist: 'Seu especialista em configuração',
        meetingLength: 'Duração da reunião',
        dateTime: 'Data e hora',
        minutes: '30 minutos',
    },
    noTimes: 'Nenhum horário livre no momento. Tente novamente amanhã.',
    timezone: ({timezone}) => `Horários em ${timezone}`,
    confirm: 'Confirmar',
    reschedule: 'Reagendar',
    cancel: 'Cancelar ligação',
    callScheduled: 'Ligação agendada',
};
