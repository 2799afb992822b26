/*
 * Holds the German texts for a chat's settings: notifications, who may write, and the room
 * description. The keys in the two option groups are the values looked up, the texts beside them
 * are what people read. Making a room public has its own prompt, which warns that people without
 * an account can then read all messages.
 */
import type {TranslationTable} from '../../types';

export const reportSettingsPage: TranslationTable['reportSettingsPage'] = {
    notifications: 'Über neue Nachrichten benachrichtigen',
    notificationPreferences: {always: 'Sofort', daily: 'Täglich', mute: 'Stumm', hidden: 'Ausgeblendet'},
    whoCanPost: 'Wer schreiben kann',
    writeCapabilities: {all: 'Alle Mitglieder', admins: 'Nur Admins'},
    makePublicTitle: 'Diesen Raum öffentlich machen?',
    makePublicPrompt: 'Alle mit dem Link können dann alle Nachrichten lesen, auch ohne Konto.',
    makePublic: 'Öffentlich machen',
    roomDescription: 'Raumbeschreibung',
    roomDescriptionOptional: 'Raumbeschreibung (optional)',
    roomDescriptionHint: 'Sag den anderen, wofür dieser Raum gedacht ist.',
    noDescription: 'Dieser Raum hat keine Beschreibung.',
};
