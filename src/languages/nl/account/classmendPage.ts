/*
 * Supplies the Dutch texts with which teachers sign up, name a teacher they know or introduce
 * their principal. Somebody without a school address on their account is first sent to the contact
 * methods to add one.
 */
import type {TranslationTable} from '../../types';

/**
 * The error entries tell an empty field from a malformed one: enterEmail asks for an address at
 * all, enterValidEmail for a proper one, and enterPhoneEmail also accepts a phone number.
 */
export const classmendPage: TranslationTable['classmendPage'] = {
    addSchoolEmail: 'Voeg eerst je e-mailadres van school toe',
    addSchoolEmailText:
        'We hebben een e-mailadres van je school nodig om te weten dat je daar lesgeeft. Je kunt het toevoegen aan je contactmethoden en als standaard instellen.',
    contactMethods: 'Naar contactmethoden',
    emailOrPhone: 'E-mailadres of telefoonnummer',
    error: {
        enterEmail: 'Voer een e-mailadres in.',
        enterPhoneEmail: 'Voer een geldig e-mailadres of telefoonnummer in.',
        enterValidEmail: 'Voer een geldig e-mailadres in.',
        tryDifferentEmail: 'Probeer een ander e-mailadres.',
    },
    iAmATeacher: 'Ik ben leraar',
    iKnowATeacher: 'Ik ken een leraar',
    introducePrincipal: 'Stel je schoolleider voor',
    introducePrincipalText: 'Je krijgt een chat voor de uitgaven van je klas.',
    principalEmail: 'E-mailadres van je schoolleider',
    principalFirstName: 'Voornaam van je schoolleider',
    principalLastName: 'Achternaam van je schoolleider',
    tellUsWho: 'Vertel ons wie het is, dan nemen we contact op.',
};
