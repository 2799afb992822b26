/*
 * Supplies the Polish texts of the chat settings: how often to notify, who may post, making a room
 * public and describing it. The nested keys under notificationPreferences and writeCapabilities
 * are the option names, each paired with its displayed label.
 */
import type {TranslationTable} from '../../types';

export const reportSettingsPage: TranslationTable['reportSettingsPage'] = {
    notifications: 'Powiadamiaj mnie o nowych wiadomościach',
    notificationPreferences: {always: 'Natychmiast', daily: 'Codziennie', mute: 'Wycisz', hidden: 'Ukryte'},
    whoCanPost: 'Kto może publikować',
    writeCapabilities: {all: 'Wszyscy członkowie', admins: 'Tylko administratorzy'},
    makePublicTitle: 'Upublicznić ten pokój?',
    makePublicPrompt: 'Każdy, kto ma link, będzie mógł przeczytać wszystkie wiadomości, także bez konta.',
    makePublic: 'Upublicznij',
    roomDescription: 'Opis pokoju',
    roomDescriptionOptional: 'Opis pokoju (opcjonalnie)',
    roomDescriptionHint: 'Powiedz innym, do czego służy ten pokój.',
    noDescription: 'Ten pokój nie ma opisu.',
};
