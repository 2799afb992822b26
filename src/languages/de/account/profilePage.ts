/*
 * Supplies the German texts for the profile page, divided into details everyone can see and
 * details kept private.
 */
import type {TranslationTable} from '../../types';

/**
 * The pronouns hint describes a toggle: tapping the marked entry again clears the choice. The
 * legal name is kept apart from the display name because bookings and cards use it.
 */
export const profilePage: TranslationTable['profilePage'] = {
    public: 'Öffentlich',
    publicSubtitle: 'Das können alle sehen.',
    private: 'Privat',
    privateSubtitle: 'Das kannst nur du sehen.',
    displayName: 'Anzeigename',
    displayNameText: 'Dein Name, wie ihn alle in Chats und an Ausgaben sehen.',
    firstName: 'Vorname',
    lastName: 'Nachname',
    legalName: 'Amtlicher Name',
    legalNameText: 'Dein Name, wie er in deinem Pass oder Ausweis steht. Er wird für Reisebuchungen und Karten verwendet.',
    pronouns: 'Pronomen',
    pronounsText: 'Sie stehen neben deinem Namen. Tippe auf die markierten, um keine anzuzeigen.',
    birthdayInFuture: 'Das Geburtsdatum kann nicht in der Zukunft liegen.',
};
