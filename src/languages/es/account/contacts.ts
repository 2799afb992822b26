/*
 * Supplies the Spanish texts for adding, verifying, removing and choosing the default among
 * contact methods. Messages about failed requests are grouped by the action that failed. Functions
 * insert the address or number concerned, and their argument types come from the shared
 * translation type.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const contacts: TranslationTable['contacts'] = {
    contactMethod: 'Método de contacto',
    contactMethods: 'Métodos de contacto',
    // For a code sent to the contact method itself.
    enterMagicCode: ({contactMethod}) => `Introduce el código mágico enviado a ${contactMethod}. Debería llegar en uno o dos minutos.`,
    // Here the code goes to `login`, while `contactMethod` is what is being added. Swapping the
    // two would send the user to the wrong inbox.
    enterOwnMagicCode: ({contactMethod, login}) => `Para añadir ${contactMethod}, introduce el código mágico que hemos enviado a ${login}.`,
    forgetRefused: 'Este método de contacto no se ha añadido. Puedes quitarlo e intentarlo de nuevo.',
    failedNewContact: 'No se ha podido añadir este método de contacto.',
    genericFailureMessages: {
        contactMethodRequired: 'El método de contacto es obligatorio.',
        deleteContactMethod: 'No se ha podido eliminar este método de contacto. Inténtalo de nuevo más tarde.',
        enteredMethodIsAlreadySubmitted: 'Este método de contacto ya existe.',
        invalidContactMethod: 'Método de contacto no válido.',
        requestContactMethodValidateCode: 'No se ha podido enviar un nuevo código mágico. Espera un poco e inténtalo de nuevo.',
        setDefaultContactMethod: 'No se ha podido establecer el nuevo método de contacto predeterminado. Inténtalo de nuevo más tarde.',
        validateSecondaryLogin: 'Código mágico incorrecto o no válido. Inténtalo de nuevo o solicita otro código.',
    },
    getInTouch: 'Usaremos este método de contacto cuando necesitemos comunicarnos contigo.',
    // The email is used twice, as the mail link's target and as its visible text, so it must be a
    // bare address. The text message number comes from a shared constant, and the sentence limits
    // that route to US numbers.
    helpText: ({email}) =>
        html`Añade más formas de iniciar sesión y de enviar recibos a Ledgerra.<br/><br/>Añade una dirección de correo electrónico para reenviar recibos a <a href="mailto:${email}">${email}</a>, o un número de teléfono para enviar recibos por mensaje de texto al ${CONST.SMS.RECEIPT_SHORT_CODE} (solo números de EE. UU.).`,
    newContactMethod: 'Nuevo método de contacto',
    pleaseVerify: 'Verifica este método de contacto.',
    removeAreYouSure: '¿Seguro que quieres quitar este método de contacto? Esta acción no se puede deshacer.',
    removeContactMethod: 'Quitar método de contacto',
    setAsDefault: 'Establecer como predeterminado',
    yourDefaultContactMethod: 'Este es tu método de contacto predeterminado. Para quitarlo, establece primero otro como predeterminado.',
};
