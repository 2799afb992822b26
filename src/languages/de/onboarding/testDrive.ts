/*
 * Contains the German wording of the product trial: its quick action, dialog, banner and the
 * invitation sent to a colleague.
 */
import {dedent} from '../../dedent';
import type {TranslationTable} from '../../types';

/**
 * Two text formats meet here: the employee description uses tags, the invitation below uses chat
 * markdown. Moving text from one to the other means changing its markup.
 */
export const testDrive: TranslationTable['testDrive'] = {
    quickAction: {
        takeATwoMinuteTestDrive: '2 Minuten lang ausprobieren',
    },
    modal: {
        title: 'Probier Ledgerra aus',
        description: 'Mach eine kurze Produkttour, um schnell startklar zu sein.',
        confirmText: 'Probelauf starten',
        helpText: 'Überspringen',
        employee: {
            description:
                '<muted-text>Hol deinem Team <strong>3 kostenlose Monate Ledgerra!</strong> Gib einfach unten die E-Mail deiner Chefin oder deines Chefs ein und schick eine Testausgabe.</muted-text>',
            email: 'E-Mail deiner Chefin oder deines Chefs',
            error: 'Diesem Mitglied gehört bereits ein Workspace. Bitte gib zum Testen ein neues Mitglied ein.',
        },
    },
    banner: {
        currentlyTestDrivingLedgerra: 'Du probierst Ledgerra gerade aus',
        readyForTheRealThing: 'Bereit, richtig loszulegen?',
        getStarted: 'Loslegen',
    },
    // The name becomes part of the heading, so a line break in it would cut the heading short. The
    // text ends in a colon because the test receipt is meant to follow directly.
    employeeInviteMessage: ({name}) =>
        dedent(`
            # ${name} hat dich eingeladen, Ledgerra zu testen
            Hallo! Ich habe uns gerade *3 Monate kostenlos* gesichert, um Ledgerra zu testen, den schnellsten Weg, Ausgaben abzurechnen.

            Hier ist ein *Testbeleg*, der dir zeigt, wie es funktioniert:
        `),
};
