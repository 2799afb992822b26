/*
 * Dutch texts for a room's settings: how often to notify, who may post, whether the room is public
 * and what its description says. All entries are fixed strings. The two nested groups are looked
 * up by the key of the chosen option, so those keys have to match the option values used by the
 * caller.
 */
import type {TranslationTable} from '../../types';

export const reportSettingsPage: TranslationTable['reportSettingsPage'] = {
    notifications: 'Meldingen over nieuwe berichten',
    notificationPreferences: {always: 'Meteen', daily: 'Dagelijks', mute: 'Dempen', hidden: 'Verborgen'},
    whoCanPost: 'Wie berichten kan plaatsen',
    writeCapabilities: {all: 'Alle leden', admins: 'Alleen beheerders'},
    makePublicTitle: 'Deze ruimte openbaar maken?',
    makePublicPrompt: 'Iedereen met de link kan dan alle berichten lezen, ook zonder account.',
    makePublic: 'Openbaar maken',
    roomDescription: 'Beschrijving van ruimte',
    roomDescriptionOptional: 'Beschrijving van ruimte (optioneel)',
    roomDescriptionHint: 'Vertel waar deze ruimte voor is.',
    noDescription: 'Deze ruimte heeft geen beschrijving.',
};
