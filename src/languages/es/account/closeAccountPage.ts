/*
 * Supplies the Spanish texts for closing an account: the warning, the confirmation by typing one's
 * login, and the reasons that stand in the way. Those reasons are functions that insert an amount
 * or a name.
 */
import type {TranslationTable} from '../../types';

export const closeAccountPage: TranslationTable['closeAccountPage'] = {
    areYouSure: '¿Cerrar tu cuenta para siempre?',
    // The confirmation text asks for the login exactly as it appears above, so show it here
    // unaltered.
    aboutToClose: ({login}) => `Estás a punto de cerrar la cuenta ${login}.`,
    closeAccount: 'Cerrar cuenta',
    consequences: 'Esto no se puede deshacer. Perderás tus chats, gastos y espacios de trabajo.',
    defaultContactMethod: 'Tu correo electrónico o número de teléfono',
    enterYourDefaultContactMethod: 'Escribe tu correo electrónico o número de teléfono tal como aparece arriba.',
    offline: 'Solo se puede cerrar una cuenta con conexión.',
    reason: '¿Por qué te vas? (opcional)',
    inWallet: ({amount}) => `Tienes ${amount} en tu billetera. Transfiérelos primero a tu cuenta bancaria.`,
    onlyYouRun: ({name}) => `Nadie más puede gestionar ${name}. Nombra allí a otro administrador o elimina antes el espacio de trabajo.`,
    // Money the user owes; the next entry is the opposite, money owed to the user.
    owedByYou: ({amount}) => `Aún debes ${amount}.`,
    owedToYou: ({amount}) => `Aún no te han pagado ${amount}.`,
    unpaidBill: ({amount}) => `Aún debes ${amount} de tu suscripción.`,
    waitingForYou: ({amount}) => `Hay ${amount} esperándote. Añade primero una cuenta bancaria o activa tu billetera para recibirlos.`,
};
