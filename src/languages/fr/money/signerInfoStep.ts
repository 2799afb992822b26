/*
 * Holds the French words for finding out which directors sign for a company and collecting their
 * details. Some texts speak to the director, others to the person who waits for one and can send a
 * reminder. Functions fill in the company, the account or the address.
 */
import type {TranslationTable} from '../../types';

export const signerInfoStep: TranslationTable['signerInfoStep'] = {
    alreadyGiven: 'Vos informations ont déjà été envoyées.',
    // The name follows « de » with no elision, so « Abc » gives « de Abc ».
    areYouDirector: ({companyName}) => `Êtes-vous dirigeant ou cadre supérieur de ${companyName} ?`,
    director: 'Un dirigeant de l’entreprise',
    enterDetails: 'Saisir vos informations',
    error: {
        sameSigner: 'Veuillez nommer quelqu’un d’autre.',
    },
    fullName: 'Nom légal complet',
    // Starts with a small letter and a verb because it is the rest of a sentence: the caller has
    // to put who is connecting the account in front. The currency is used twice, for the account
    // and for the pay.
    isConnecting: ({bankAccountLastFour, currency}) =>
        `connecte à Ledgerra un compte bancaire professionnel en ${currency} se terminant par ${bankAccountLastFour} pour payer des employés en ${currency}. L’étape suivante nécessite les informations de signataire d’un dirigeant.`,
    jobTitle: 'Fonction',
    lawWantsSigner: 'La loi oblige les banques à savoir qui signe pour une entreprise.',
    reminderSent: 'Nous lui avons envoyé un rappel.',
    sendReminder: 'Envoyer un rappel',
    signerEmail: 'E-mail du dirigeant',
    signerInfo: 'Informations sur le signataire',
    thankYou: 'Merci !',
    thankYouDescription: 'Vous n’avez plus rien à faire. Le compte bancaire sera examiné dès que tout le monde aura répondu.',
    twoDirectors: 'Pour un compte en dollars australiens, deux dirigeants doivent signer.',
    waiting: 'En attente d’un dirigeant',
    // The address stands in for the director's name, as the object of « à ».
    waitingDescription: ({email}) =>
        `Nous avons demandé ses informations à ${email}. Vous pourrez continuer dès sa réponse, ce qui lui prendra environ cinq minutes.`,
    waitingForYou: 'Il manque vos informations',
    waitingForYouDescription:
        'Vous êtes désigné comme dirigeant signataire de l’entreprise. Le compte bancaire pourra être configuré dès que nous aurons vos informations.',
    whatsYourAddress: 'Quelle est l’adresse de votre domicile ?',
    whatsYourDOB: 'Quelle est votre date de naissance ?',
    whatsYourJobTitle: 'Quelle est votre fonction ?',
    whatsYourName: 'Quel est votre nom ?',
    // Asks for both directors at once, to go with the rule in twoDirectors.
    whoAreDirectors: ({companyName}) => `Quels sont les deux dirigeants ou cadres supérieurs de ${companyName} qui signeront ?`,
    whoIsDirector: ({companyName}) => `Qui est dirigeant ou cadre supérieur de ${companyName} ?`,
    // Asks for the second director alone, once one is known.
    whoIsOtherDirector: ({companyName}) => `Qui est l’autre dirigeant de ${companyName} ?`,
};
