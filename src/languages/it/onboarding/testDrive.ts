/*
 * Holds the Italian wording for the product trial: the quick action, the modal with its employee
 * variant, the banner and the invitation message. The texts are fixed strings except the
 * invitation, which is built at call time from the name of the person who invites.
 */
import {dedent} from '../../dedent';
import type {TranslationTable} from '../../types';

export const testDrive: TranslationTable['testDrive'] = {
    quickAction: {
        takeATwoMinuteTestDrive: 'Fai un giro di prova di 2 minuti',
    },
    modal: {
        title: 'Mettici alla prova',
        description: 'Fai un giro veloce del prodotto per prendere subito confidenza.',
        confirmText: 'Inizia il giro di prova',
        helpText: 'Salta',
        employee: {
            description:
                "<muted-text>Ottieni per il tuo team <strong>3 mesi gratuiti di Ledgerra!</strong> Ti basta inserire qui sotto l'email del tuo capo e inviargli una spesa di prova.</muted-text>",
            email: "Inserisci l'email del tuo capo",
            error: 'Questo membro ha già un workspace, inserisci un nuovo membro per la prova.',
        },
    },
    banner: {
        currentlyTestDrivingLedgerra: 'Stai provando Ledgerra',
        readyForTheRealThing: 'Vuoi iniziare sul serio?',
        getStarted: 'Inizia',
    },
    // The template carries the indentation of this source, so it passes through dedent before it
    // is returned. With the name "Anna" the heading line starts "# Anna ti ha invitato".
    employeeInviteMessage: ({name}) =>
        dedent(`
            # ${name} ti ha invitato a provare Ledgerra
            Ciao! Ho appena ottenuto per noi *3 mesi gratuiti* per provare Ledgerra, il modo più veloce di gestire le spese.

            Ecco una *ricevuta di prova* per mostrarti come funziona:
        `),
};
