/*
 * French texts for teachers who join Classmend and for people who know a teacher. A teacher is
 * first asked for a school email, which has to be added to the contact methods and made the
 * default, and can introduce the head of the school. The errors tell a missing email from an
 * invalid one, and enterPhoneEmail serves where a phone number is accepted as well.
 */
import type {TranslationTable} from '../../types';

export const classmendPage: TranslationTable['classmendPage'] = {
    addSchoolEmail: 'Ajoutez d’abord votre e-mail scolaire',
    addSchoolEmailText:
        'Nous avons besoin d’une adresse e-mail de votre établissement pour savoir que vous y enseignez. Ajoutez-la à vos méthodes de contact et faites-en celle par défaut.',
    contactMethods: 'Aller aux méthodes de contact',
    emailOrPhone: 'E-mail ou numéro de téléphone',
    error: {
        enterEmail: 'Veuillez saisir une adresse e-mail.',
        enterPhoneEmail: 'Veuillez saisir une adresse e-mail ou un numéro de téléphone valide.',
        enterValidEmail: 'Veuillez saisir une adresse e-mail valide.',
        tryDifferentEmail: 'Veuillez essayer une autre adresse e-mail.',
    },
    iAmATeacher: 'Je suis enseignant(e)',
    iKnowATeacher: 'Je connais un(e) enseignant(e)',
    introducePrincipal: 'Présentez votre chef d’établissement',
    introducePrincipalText: 'Vous aurez une discussion pour les dépenses de votre classe.',
    principalEmail: 'E-mail de votre chef d’établissement',
    principalFirstName: 'Prénom de votre chef d’établissement',
    principalLastName: 'Nom de votre chef d’établissement',
    tellUsWho: 'Dites-nous de qui il s’agit, et nous prendrons contact.',
};
