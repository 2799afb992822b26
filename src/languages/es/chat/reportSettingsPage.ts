/*
 * Spanish texts for the settings of a room, all of them fixed strings. The notification and
 * posting choices are nested tables with one label per option key, so a new option needs its label
 * in the matching table.
 */
import type {TranslationTable} from '../../types';

export const reportSettingsPage: TranslationTable['reportSettingsPage'] = {
    notifications: 'Avisarme de los mensajes nuevos',
    notificationPreferences: {always: 'Inmediatamente', daily: 'Cada día', mute: 'Silenciar', hidden: 'Oculto'},
    whoCanPost: 'Quién puede publicar',
    writeCapabilities: {all: 'Todos los miembros', admins: 'Solo administradores'},
    makePublicTitle: '¿Hacer pública esta sala?',
    makePublicPrompt: 'Cualquiera que tenga el enlace podrá leer todos sus mensajes, incluso sin cuenta.',
    makePublic: 'Hacer pública',
    roomDescription: 'Descripción de la sala',
    roomDescriptionOptional: 'Descripción de la sala (opcional)',
    roomDescriptionHint: 'Cuenta para qué es esta sala.',
    noDescription: 'Esta sala no tiene descripción.',
};
