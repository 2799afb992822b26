/*
 * Provides the German texts for a teacher programme. They cover two routes, teaching yourself or
 * knowing a teacher, as well as the step that asks for a school email and the one that introduces
 * the principal.
 */
import type {TranslationTable} from '../../types';

/**
 * The four error texts are not interchangeable: two ask for an email address alone, one also
 * accepts a phone number, and one asks for a different address.
 */
export const classmendPage: TranslationTable['classmendPage'] = {
    addSchoolEmail: 'Füge zuerst deine Schul-E-Mail hinzu',
    addSchoolEmailText:
        'Wir brauchen eine E-Mail-Adresse deiner Schule, um zu wissen, dass du dort unterrichtest. Du kannst sie zu deinen Kontaktmethoden hinzufügen und als Standard festlegen.',
    contactMethods: 'Zu den Kontaktmethoden',
    emailOrPhone: 'E-Mail oder Telefonnummer',
    error: {
        enterEmail: 'Bitte gib eine E-Mail-Adresse ein.',
        enterPhoneEmail: 'Bitte gib eine gültige E-Mail-Adresse oder Telefonnummer ein.',
        enterValidEmail: 'Bitte gib eine gültige E-Mail-Adresse ein.',
        tryDifferentEmail: 'Bitte versuche es mit einer anderen E-Mail-Adresse.',
    },
    iAmATeacher: 'Ich bin Lehrkraft',
    iKnowATeacher: 'Ich kenne eine Lehrkraft',
    introducePrincipal: 'Stell uns deine Schulleitung vor',
    introducePrincipalText: 'Du bekommst einen Chat für die Ausgaben deiner Klasse.',
    principalEmail: 'E-Mail deiner Schulleitung',
    principalFirstName: 'Vorname deiner Schulleitung',
    principalLastName: 'Nachname deiner Schulleitung',
    tellUsWho: 'Sag uns, wer es ist, und wir melden uns.',
};
