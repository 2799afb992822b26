/*
 * Contains the Spanish texts for connecting a workspace bank account, resuming or restarting an
 * unfinished setup, and disconnecting the account. Most entries are plain strings, but the two
 * that carry markup are built with the html tag and have to be shown by something that renders it.
 * One group of texts deals with workspaces whose currency is not USD and leads the user to change
 * it before going on.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** Setting up the bank account of a workspace. */
export const bankAccount: TranslationTable['workspace']['bankAccount'] = {
    accountDescriptionWithCards: 'Esta cuenta bancaria se usará para emitir tarjetas de empresa, reembolsar gastos, cobrar y pagar facturas.',
    allSet: '¡Todo listo!',
    almostDone: 'Ya casi está...',
    areYouSure: '¿Estás seguro?',
    chooseAnExisting: 'Elige una cuenta bancaria existente para pagar gastos o añade una nueva.',
    clearProgress: 'Si empiezas de nuevo, se borrará lo que has avanzado hasta ahora.',
    connectBankAccountNote: 'Conecta una cuenta de empresa. Las cuentas personales no se pueden usar para los pagos de un espacio de trabajo.',
    continueWithSetup: 'Continuar la configuración',
    disconnectBankAccount: 'Desconectar cuenta bancaria',
    // The html tag receives bankName separately from the fixed text around it, which an ordinary
    // template string would not allow. Keep the tag when rewording, and pass the bare name, since
    // the bold markup is already here.
    disconnectYourBankAccount: (bankName) =>
        html`Desconecta tu cuenta bancaria de <strong>${bankName}</strong>. Los reembolsos pendientes de esta cuenta se completarán igualmente.`,
    finishInChat: 'Terminar en el chat',
    letsFinishInChat: '¡Terminemos en el chat!',
    oneMoreThing: '¡Una cosa más!',
    startOver: 'Empezar de nuevo',
    streamlinePayments: 'Agiliza los pagos',
    updateCurrencyPrompt: 'Tu espacio de trabajo usa una moneda distinta del USD. Para continuar, cámbiala a USD abajo.',
    updateDetails: 'Actualizar datos',
    updateToUSD: 'Cambiar a USD',
    updateWorkspaceCurrency: 'Cambiar la moneda del espacio de trabajo',
    workspaceCurrency: 'Moneda del espacio de trabajo',
    workspaceCurrencyNotSupported: 'La moneda del espacio de trabajo no se admite',
    yesDisconnectMyBankAccount: 'Sí, desconectar mi cuenta bancaria',
    yesStartOver: 'Sí, empezar de nuevo',
    youAreAlmostDone:
        'Casi has terminado de configurar tu cuenta bancaria, con la que podrás emitir tarjetas de empresa, reembolsar gastos, cobrar y pagar facturas.',
    yourWorkspace: html`Tu espacio de trabajo usa una moneda que todavía no admitimos aquí. Consulta la <a href="${CONST.CONNECT_A_BUSINESS_BANK_ACCOUNT_HELP_URL}">lista de monedas admitidas</a>.`,
};
