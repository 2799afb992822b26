/*
 * Words the profile page in Polish, split into details everyone sees and details just the user
 * sees. The display name is for chats and expenses, whereas the legal name must match an identity
 * document because it is used for travel bookings and cards.
 */
import type {TranslationTable} from '../../types';

export const profilePage: TranslationTable['profilePage'] = {
    public: 'Publiczne',
    publicSubtitle: 'Widzą to wszyscy.',
    private: 'Prywatne',
    privateSubtitle: 'Widzisz to tylko Ty.',
    displayName: 'Wyświetlana nazwa',
    displayNameText: 'Twoje imię i nazwisko, jakie wszyscy widzą na czatach i przy wydatkach.',
    firstName: 'Imię',
    lastName: 'Nazwisko',
    legalName: 'Imię i nazwisko z dokumentów',
    legalNameText: 'Imię i nazwisko takie jak w paszporcie lub dowodzie. Używamy ich przy rezerwacji podróży i na kartach.',
    pronouns: 'Zaimki',
    pronounsText: 'Widać je obok Twojego imienia. Naciśnij zaznaczone, aby nie pokazywać żadnych.',
    birthdayInFuture: 'Data urodzenia nie może przypadać w przyszłości.',
};
