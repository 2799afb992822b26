/*
 * Supplies the Polish wording of the product demo: its entry point, the dialog that offers it, the
 * banner shown while it runs and the message that invites someone else. The offer of three free
 * months appears both in the employee dialog and in the invitation, so the two have to change
 * together.
 */
import {dedent} from '../../dedent';
import type {TranslationTable} from '../../types';

export const testDrive: TranslationTable['testDrive'] = {
    quickAction: {
        takeATwoMinuteTestDrive: 'Wypróbuj 2-minutowe demo',
    },
    modal: {
        title: 'Wypróbuj nas',
        description: 'Zobacz krótką prezentację produktu, aby szybko się wdrożyć.',
        confirmText: 'Rozpocznij demo',
        helpText: 'Pomiń',
        employee: {
            description:
                '<muted-text>Zdobądź dla swojego zespołu <strong>3 darmowe miesiące Ledgerra!</strong> Wystarczy, że wpiszesz poniżej e-mail szefa i wyślesz mu testowy wydatek.</muted-text>',
            email: 'Wprowadź e-mail szefa',
            error: 'Ten członek jest właścicielem przestrzeni roboczej. Do testu wprowadź nowego członka.',
        },
    },
    banner: {
        currentlyTestDrivingLedgerra: 'Korzystasz teraz z wersji demo Ledgerra',
        readyForTheRealThing: 'Chcesz zacząć na dobre?',
        getStarted: 'Rozpocznij',
    },
    // The result is Markdown with a heading and asterisks for bold. A template literal keeps its
    // source indentation and line breaks, which is why the text goes through dedent.
    employeeInviteMessage: ({name}) =>
        dedent(`
            # ${name} zaprasza Cię do wypróbowania Ledgerra
            Cześć! Mam dla nas *3 darmowe miesiące* na wypróbowanie Ledgerra, najszybszego sposobu na rozliczanie wydatków.

            Oto *testowy paragon*, który pokaże Ci, jak to działa:
        `),
};
