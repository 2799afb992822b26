/*
 * Holds the fixed Italian texts for a room's settings: notifications, who may write, making the
 * room public and its description. The two nested objects are keyed by option, so their keys stay
 * in English while the labels are translated.
 */
import type {TranslationTable} from '../../types';

export const reportSettingsPage: TranslationTable['reportSettingsPage'] = {
    notifications: 'Avvisami dei nuovi messaggi',
    notificationPreferences: {always: 'Subito', daily: 'Ogni giorno', mute: 'Silenzia', hidden: 'Nascosto'},
    whoCanPost: 'Chi può scrivere',
    writeCapabilities: {all: 'Tutti i membri', admins: 'Solo amministratori'},
    makePublicTitle: 'Rendere pubblica questa stanza?',
    makePublicPrompt: 'Chiunque abbia il link potrà leggerne tutti i messaggi, anche senza account.',
    makePublic: 'Rendi pubblica',
    roomDescription: 'Descrizione della stanza',
    roomDescriptionOptional: 'Descrizione della stanza (facoltativa)',
    roomDescriptionHint: 'Spiega a che cosa serve questa stanza.',
    noDescription: 'Questa stanza non ha una descrizione.',
};
