/*
 * French texts for the contact methods by which a user signs in, sends receipts and is reached:
 * adding one, verifying it with a magic code, making it the default and removing it. The default
 * one can't be removed until another has taken its place. Failures of the separate steps are
 * gathered under genericFailureMessages, and texts that name a login or an address are functions.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const contacts: TranslationTable['contacts'] = {
    contactMethod: 'Méthode de contact',
    contactMethods: 'Méthodes de contact',
    enterMagicCode: ({contactMethod}) => `Saisissez le code magique envoyé à ${contactMethod}. Il devrait arriver d’ici une à deux minutes.`,
    // The two values play different parts: contactMethod is what the user wants to add, login is
    // where the code went. Swapped, they would send the user to look in the wrong place. In
    // enterMagicCode a single value is enough, because it only names where the code was sent.
    enterOwnMagicCode: ({contactMethod, login}) => `Pour ajouter ${contactMethod}, saisissez le code magique que nous avons envoyé à ${login}.`,
    forgetRefused: 'Cette méthode de contact n’a pas été ajoutée. Vous pouvez la retirer et réessayer.',
    failedNewContact: 'Impossible d’ajouter cette méthode de contact.',
    genericFailureMessages: {
        contactMethodRequired: 'Une méthode de contact est requise.',
        deleteContactMethod: 'Impossible de supprimer cette méthode de contact. Contactez Dovetta pour obtenir de l’aide.',
        enteredMethodIsAlreadySubmitted: 'Cette méthode de contact existe déjà.',
        invalidContactMethod: 'Méthode de contact non valide.',
        requestContactMethodValidateCode: 'Impossible d’envoyer un nouveau code magique. Patientez un peu, puis réessayez.',
        setDefaultContactMethod: 'Impossible de définir une nouvelle méthode de contact par défaut. Contactez Dovetta pour obtenir de l’aide.',
        validateSecondaryLogin: 'Code magique incorrect ou non valide. Réessayez ou demandez un nouveau code.',
    },
    getInTouch: 'Nous utiliserons cette méthode chaque fois que nous devrons vous joindre.',
    // The email is used twice, as the link target and as the visible text, so the two can't drift
    // apart. The SMS number is read from CONST at each call.
    helpText: ({email}) =>
        html`Ajoutez d’autres moyens de vous connecter et d’envoyer des reçus à Ledgerra.<br/><br/>Ajoutez une adresse e-mail pour transférer des reçus à <a href="mailto:${email}">${email}</a>, ou un numéro de téléphone pour envoyer des reçus par SMS au ${CONST.SMS.RECEIPT_SHORT_CODE} (numéros américains uniquement).`,
    newContactMethod: 'Nouvelle méthode de contact',
    pleaseVerify: 'Veuillez vérifier cette méthode de contact.',
    removeAreYouSure: 'Voulez-vous vraiment retirer cette méthode de contact ? Cette action est définitive.',
    removeContactMethod: 'Retirer la méthode de contact',
    setAsDefault: 'Définir par défaut',
    yourDefaultContactMethod: 'C’est votre méthode de contact par défaut. Pour la retirer, choisissez-en d’abord une autre par défaut.',
};
