/*
 * Holds the Italian texts through which a teacher, or someone who knows one, gets in touch about
 * Classmend. A teacher is first asked for a school email, which has to become a contact method,
 * and then for the principal's name and email.
 */
import type {TranslationTable} from '../../types';

/**
 * The errors distinguish what a field accepts: enterPhoneEmail is for one that takes an email or a
 * phone number, enterValidEmail for one that takes just an email.
 */
export const classmendPage: TranslationTable['classmendPage'] = {
    addSchoolEmail: "Prima aggiungi l'email della tua scuola",
    addSchoolEmailText:
        "Ci serve un'email della tua scuola, per sapere che insegni lì. Puoi aggiungerla ai tuoi metodi di contatto e renderla quella predefinita.",
    contactMethods: 'Vai ai metodi di contatto',
    emailOrPhone: 'Email o numero di telefono',
    error: {
        enterEmail: "Inserisci un'email.",
        enterPhoneEmail: "Inserisci un'email o un numero di telefono validi.",
        enterValidEmail: "Inserisci un'email valida.",
        tryDifferentEmail: "Prova con un'altra email.",
    },
    iAmATeacher: 'Insegno',
    iKnowATeacher: 'Conosco chi insegna',
    introducePrincipal: 'Presentaci il tuo dirigente scolastico',
    introducePrincipalText: 'Avrai una chat per le spese della tua classe.',
    principalEmail: 'Email del dirigente scolastico',
    principalFirstName: 'Nome del dirigente scolastico',
    principalLastName: 'Cognome del dirigente scolastico',
    tellUsWho: 'Dicci di chi si tratta e ci metteremo in contatto.',
};
