/*
 * Spanish texts for booking a call, from picking a time, through checking the details, to a call
 * that is scheduled. Most are fixed strings; the date and the time zone are filled in by the
 * caller.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const scheduledCall: TranslationTable['scheduledCall'] = {
    book: {
        title: 'Programar llamada',
        description: 'Busca una hora que te venga bien.',
        // The date lands inside markup, so this template goes through the html tag, unlike the
        // plain timezone text further down. The caller passes it already written out in Spanish.
        slots: ({date}) => html`<muted-text>Horas disponibles para el <strong>${date}</strong></muted-text>`,
    },
    confirmation: {
        title: 'Confirmar llamada',
        description: 'Revisa los detalles. Cuando confirmes, te enviaremos una invitación.',
        setupSpecialist: 'Tu especialista en configuración',
        meetingLength: 'Duración de la reunión',
        dateTime: 'Fecha y hora',
        minutes: '30 minutos',
    },
    noTimes: 'Ahora mismo no hay horas libres. Inténtalo de nuevo mañana.',
    timezone: ({timezone}) => `Horas en ${timezone}`,
    confirm: 'Confirmar',
    reschedule: 'Cambiar la hora',
    cancel: 'Cancelar llamada',
    callScheduled: 'Llamada programada',
};
