/*
 * Spanish texts for the short product trial: the shortcut that starts it, the dialog that offers
 * it, the banner shown while it runs and the message that invites someone else. The employee part
 * of the dialog replaces the general description with one about the boss's email address.
 */
import {dedent} from '../../dedent';
import type {TranslationTable} from '../../types';

export const testDrive: TranslationTable['testDrive'] = {
    quickAction: {
        takeATwoMinuteTestDrive: 'Hacer una prueba de 2 minutos',
    },
    modal: {
        title: 'Pruébanos',
        description: 'Haz un recorrido rápido por el producto para ponerte al día enseguida.',
        confirmText: 'Empezar la prueba',
        helpText: 'Omitir',
        employee: {
            description:
                '<muted-text>Consigue para tu equipo <strong>3 meses gratis de Ledgerra.</strong> Solo tienes que introducir abajo el correo de tu jefe y enviarle un gasto de prueba.</muted-text>',
            email: 'Introduce el correo de tu jefe',
            error: 'Ese miembro es propietario de un espacio de trabajo. Introduce otro miembro para la prueba.',
        },
    },
    banner: {
        currentlyTestDrivingLedgerra: 'Estás probando Ledgerra',
        readyForTheRealThing: '¿Quieres empezar de verdad?',
        getStarted: 'Empezar',
    },
    // Builds a chat message rather than a label: it opens with a # heading and marks bold with
    // single asterisks, not with the tags used in the dialog. The template is indented to match
    // the code and handed to dedent, so keep its lines at one common indent.
    employeeInviteMessage: ({name}) =>
        dedent(`
            # ${name} te ha invitado a probar Ledgerra
            ¡Hola! Acabo de conseguir *3 meses gratis* para que probemos Ledgerra, la forma más rápida de gestionar gastos.

            Aquí tienes un *recibo de prueba* para que veas cómo funciona:
        `),
};
