/*
 * Spanish texts for gathering the details of the directors who sign for a company, whether that is
 * the member or someone else reached by email. They cover asking who signs, entering the details,
 * waiting for an answer and sending a reminder. The functions only fill in names and addresses;
 * choosing between the one-director and two-director wording is left to the caller.
 */
import type {TranslationTable} from '../../types';

export const signerInfoStep: TranslationTable['signerInfoStep'] = {
    alreadyGiven: 'Tus datos ya se han enviado.',
    // The name sits just before the closing question mark, so it should carry no end punctuation
    // of its own.
    areYouDirector: ({companyName}) => `¿Eres director o alto cargo de ${companyName}?`,
    director: 'Un director de la empresa',
    enterDetails: 'Introduce tus datos',
    error: {
        sameSigner: 'Indica a otra persona.',
    },
    fullName: 'Nombre legal completo',
    /** Follows the name of the member who connects the account. */
    isConnecting: ({bankAccountLastFour, currency}) =>
        `está conectando a Ledgerra una cuenta bancaria de empresa en ${currency} terminada en ${bankAccountLastFour} para pagar a los empleados en ${currency}. Para el siguiente paso, necesitamos los datos de firma de un director.`,
    jobTitle: 'Cargo',
    lawWantsSigner: 'La ley exige que los bancos sepan quién firma por una empresa.',
    reminderSent: 'Les hemos enviado un recordatorio.',
    sendReminder: 'Enviar un recordatorio',
    signerEmail: 'Correo del director',
    signerInfo: 'Datos de quien firma',
    thankYou: '¡Gracias!',
    thankYouDescription: 'No tienes que hacer nada más. La cuenta bancaria se revisará cuando todos hayan respondido.',
    twoDirectors: 'Para una cuenta en dólares australianos tienen que firmar dos directores.',
    waiting: 'Esperando a un director',
    // The address is followed directly by a full stop, and the rest of the text speaks of one
    // person, so pass a single email rather than a joined list.
    waitingDescription: ({email}) => `Hemos pedido sus datos a ${email}. Podrás continuar en cuanto haya respondido, lo que le llevará unos cinco minutos.`,
    waitingForYou: 'Faltan tus datos',
    waitingForYouDescription: 'Figuras como directivo que firma por la empresa. La cuenta bancaria podrá configurarse en cuanto tengamos tus datos.',
    whatsYourAddress: '¿Cuál es tu domicilio?',
    whatsYourDOB: '¿Cuál es tu fecha de nacimiento?',
    whatsYourJobTitle: '¿Cuál es tu cargo?',
    whatsYourName: '¿Cómo te llamas?',
    // Asks for both signers at once, which fits the two-director rule stated in `twoDirectors`.
    whoAreDirectors: ({companyName}) => `¿Qué dos directores o altos cargos de ${companyName} firmarán?`,
    // The singular form of the question, for when one director is enough.
    whoIsDirector: ({companyName}) => `¿Quién es director o alto cargo de ${companyName}?`,
    // Takes for granted that one director is already known and asks only for the second.
    whoIsOtherDirector: ({companyName}) => `¿Quién es el otro director de ${companyName}?`,
};
