/*
 * Dutch wording for trying out the app: the shortcut to it, the dialog that starts it, the banner
 * shown along the way and a message that invites someone else.
 */
import {dedent} from '../../dedent';
import type {TranslationTable} from '../../types';

export const testDrive: TranslationTable['testDrive'] = {
    quickAction: {
        takeATwoMinuteTestDrive: 'Maak een testrit van 2 minuten',
    },
    modal: {
        title: 'Maak een testrit met ons',
        description: 'Volg een korte rondleiding en je weet zo hoe alles werkt.',
        confirmText: 'Testrit starten',
        helpText: 'Overslaan',
        employee: {
            description:
                '<muted-text>Geef je team <strong>3 maanden gratis Ledgerra!</strong> Voer hieronder het e-mailadres van je baas in en stuur een testuitgave.</muted-text>',
            email: 'E-mailadres van je baas',
            error: 'Dat lid is eigenaar van een workspace, voer een nieuw lid in om te testen.',
        },
    },
    banner: {
        currentlyTestDrivingLedgerra: 'Je bent Ledgerra momenteel aan het uitproberen',
        readyForTheRealThing: 'Klaar voor het echte werk?',
        getStarted: 'Aan de slag',
    },
    // Written in the voice of the person who invites, hence "Hoi" and "ons", with that person's
    // name in the markdown heading. The last sentence ends in a colon and speaks of "deze
    // testbon", so the test receipt has to follow directly after this message.
    employeeInviteMessage: ({name}) =>
        dedent(`
            # ${name} heeft je uitgenodigd om Ledgerra uit te proberen
            Hoi! Ik heb *3 maanden gratis* voor ons geregeld om Ledgerra uit te proberen, de snelste manier om uitgaven te declareren.

            Met deze *testbon* zie je hoe het werkt:
        `),
};
