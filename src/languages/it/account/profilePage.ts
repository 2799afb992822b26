/*
 * Holds the Italian texts for the profile, split into a public part that everyone sees and a
 * private one for the user alone. The display name belongs to the first and the legal name to the
 * second, so their explanations should stay clearly distinct.
 */
import type {TranslationTable} from '../../types';

export const profilePage: TranslationTable['profilePage'] = {
    public: 'Pubblico',
    publicSubtitle: 'Lo vedono tutti.',
    private: 'Privato',
    privateSubtitle: 'Lo vedi solo tu.',
    displayName: 'Nome visualizzato',
    displayNameText: 'Il tuo nome, come lo vedono tutti nelle chat e nelle spese.',
    firstName: 'Nome',
    lastName: 'Cognome',
    legalName: 'Nome legale',
    legalNameText: "Il tuo nome, come sta scritto sul passaporto o sulla carta d'identità. Serve per le prenotazioni di viaggio e per le carte.",
    pronouns: 'Pronomi',
    pronounsText: 'Compaiono accanto al tuo nome. Premi quelli selezionati per non mostrarne nessuno.',
    birthdayInFuture: 'La data di nascita non può essere nel futuro.',
};
