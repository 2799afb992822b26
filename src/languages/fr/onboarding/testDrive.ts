/*
 * Supplies the French texts of the test drive: the quick action, the modal with its employee
 * variant, the banner and the invitation message. In the employee variant the modal asks for a
 * manager's e-mail, and employeeInviteMessage is worded as the note such a manager would read.
 */
import {dedent} from '../../dedent';
import type {TranslationTable} from '../../types';

export const testDrive: TranslationTable['testDrive'] = {
    quickAction: {
        takeATwoMinuteTestDrive: 'Faire un essai de 2 minutes',
    },
    modal: {
        title: 'Essayez Ledgerra',
        description: 'Faites une visite rapide du produit pour tout savoir en un rien de temps.',
        confirmText: 'Commencer l’essai',
        helpText: 'Passer',
        employee: {
            description:
                '<muted-text>Offrez à votre équipe <strong>3 mois gratuits de Ledgerra !</strong> Saisissez ci-dessous l’e-mail de votre responsable et envoyez-lui une dépense test.</muted-text>',
            email: 'Saisissez l’e-mail de votre responsable',
            error: 'Ce membre possède déjà un espace de travail. Saisissez un nouveau membre pour l’essai.',
        },
    },
    banner: {
        currentlyTestDrivingLedgerra: 'Vous êtes en train d’essayer Ledgerra',
        readyForTheRealThing: 'Prêt(e) à passer aux choses sérieuses ?',
        getStarted: 'Commencer',
    },
    // The name is already in the string when dedent receives it, since dedent is called as a
    // function and not as a template tag. The # and * marks are part of the message.
    employeeInviteMessage: ({name}) =>
        dedent(`
            # ${name} vous invite à essayer Ledgerra
            Bonjour ! Je viens de nous obtenir *3 mois gratuits* pour essayer Ledgerra, la façon la plus rapide de gérer les dépenses.

            Voici un *reçu test* pour vous montrer comment ça marche :
        `),
};
