/*
 * Dutch labels, explanations and one validation error for profile fields, held as plain strings
 * with no functions. The type is looked up by key in `TranslationTable`, so the compiler checks
 * the names here, and renaming one means changing that shared type too.
 */
import type {TranslationTable} from '../../types';

export const profilePage: TranslationTable['profilePage'] = {
    public: 'Openbaar',
    publicSubtitle: 'Iedereen kan dit zien.',
    private: 'Privé',
    privateSubtitle: 'Alleen jij kunt dit zien.',
    displayName: 'Weergavenaam',
    displayNameText: 'Je naam zoals iedereen die ziet in chats en bij uitgaven.',
    firstName: 'Voornaam',
    lastName: 'Achternaam',
    legalName: 'Officiële naam',
    legalNameText: 'Je naam zoals die in je paspoort of op je identiteitskaart staat. Wordt gebruikt voor reisboekingen en kaarten.',
    pronouns: 'Voornaamwoorden',
    pronounsText: 'Ze staan naast je naam. Druk op de gemarkeerde om er geen te tonen.',
    birthdayInFuture: 'De geboortedatum kan niet in de toekomst liggen.',
};
