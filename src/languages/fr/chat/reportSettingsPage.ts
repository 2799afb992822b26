/*
 * Holds the French labels for a room's settings: notifications, who may write, public access and
 * the description. All entries are fixed strings. The two nested objects are keyed by setting
 * value, so their keys must stay as they are while the labels can be reworded.
 */
import type {TranslationTable} from '../../types';

export const reportSettingsPage: TranslationTable['reportSettingsPage'] = {
    notifications: 'Me prévenir des nouveaux messages',
    notificationPreferences: {always: 'Immédiatement', daily: 'Chaque jour', mute: 'Jamais', hidden: 'Masqué'},
    whoCanPost: 'Qui peut écrire',
    writeCapabilities: {all: 'Tous les membres', admins: 'Admins uniquement'},
    makePublicTitle: 'Rendre ce salon public ?',
    makePublicPrompt: 'Toute personne qui a le lien pourra lire tous ses messages, même sans compte.',
    makePublic: 'Rendre public',
    roomDescription: 'Description du salon',
    roomDescriptionOptional: 'Description du salon (facultatif)',
    roomDescriptionHint: 'Dites à quoi sert ce salon.',
    noDescription: 'Ce salon n’a pas de description.',
};
