/*
 * Supplies the Spanish text for the message box and for the notices that stand in the way of
 * writing, such as archived, read-only or admins-only chats. The archived entries each state a
 * cause, except default, which serves when none is named. The agent lines are interchangeable ways
 * of saying that an answer is on its way.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * typing.isTyping starts in lowercase because it follows a name, or someone in place of one;
 * several is a full sentence by itself.
 */
export const composer: TranslationTable['composer'] = {
    addAction: 'Añadir a este chat',
    adminsOnly: 'Solo los administradores pueden enviar mensajes en esta sala.',
    agent: {
        checkingDetails: 'Comprobando los detalles...',
        puttingTogether: 'Preparando la respuesta...',
        stillWorking: 'Sigo trabajando en ello...',
        takingAMoment: 'Esto tarda un momento...',
        thinking: 'Dovetta está pensando...',
    },
    archived: {
        accountClosed: 'Este chat está archivado porque se cerró la cuenta.',
        accountMerged: 'Este chat está archivado porque la cuenta se combinó con otra.',
        bookingEndDateHasPassed: 'Este chat está archivado porque el viaje ha terminado.',
        default: 'Este chat está archivado.',
        invoiceReceiverPolicyDeleted: 'Este chat está archivado porque se eliminó el espacio de trabajo que recibía las facturas.',
        policyDeleted: 'Este chat está archivado porque se eliminó su espacio de trabajo.',
        removedFromPolicy: 'Este chat está archivado porque su miembro ya no está en el espacio de trabajo.',
    },
    collapse: 'Contraer',
    editMessage: 'Editar mensaje',
    expand: 'Ampliar',
    // position should count from 1: label 'Ana', position 2 and total 5 give 'Ana, sugerencia 2 de
    // 5'.
    markedSuggestion: ({label, position, total}) => `${label}, sugerencia ${position} de ${total}`,
    message: 'Mensaje',
    readOnly: 'Puedes leer este chat, pero no escribir en él.',
    saveChanges: 'Guardar cambios',
    send: 'Enviar',
    signInToWrite: 'Inicia sesión para unirte a la conversación.',
    suggestions: 'Sugerencias',
    systemChat: ({link}) => html`Este chat es solo para avisos. Si tienes alguna pregunta, <a href="${link}">escribe a Dovetta</a>.`,
    typing: {isTyping: 'está escribiendo...', several: 'Varias personas están escribiendo...', someone: 'Alguien'},
    writeSomething: 'Escribe algo...',
    // Takes the limit already formatted, as in '10.000', so digit grouping is left to the caller.
    commentExceededMaxLength: ({formattedMaxLength}) => `La longitud máxima de un comentario es de ${formattedMaxLength} caracteres.`,
    taskTitleExceededMaxLength: ({formattedMaxLength}) => `La longitud máxima del título de una tarea es de ${formattedMaxLength} caracteres.`,
};
