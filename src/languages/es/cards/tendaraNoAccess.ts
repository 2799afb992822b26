/*
 * Tells the user of a support session in Spanish that the named command is reserved for the
 * account owner.
 */
import type {TranslationTable} from '../../types';

export const tendaraNoAccess: TranslationTable['tendaraNoAccess'] = {
    title: 'No tan rápido...',
    descriptionWithCommand: ({command}) =>
        `No tienes autorización para realizar esta acción con la sesión de soporte (comando: ${command}). Solo puede hacerlo el propietario de la cuenta.`,
};
