/*
 * Holds the Italian texts for closing an account: the warning, the confirmation by typing one's
 * own login, and the reasons why closing has to wait. Those reasons are functions, since they name
 * an amount or a workspace, and several also say what to do first.
 */
import type {TranslationTable} from '../../types';

export const closeAccountPage: TranslationTable['closeAccountPage'] = {
    areYouSure: 'Chiudere il tuo account per sempre?',
    aboutToClose: ({login}) => `Stai per chiudere ${login}.`,
    closeAccount: 'Chiudi account',
    consequences: 'Non si può annullare. Perderai chat, spese e workspace.',
    defaultContactMethod: 'Il tuo indirizzo email o numero di telefono',
    enterYourDefaultContactMethod: 'Scrivi il tuo indirizzo email o numero di telefono come indicato sopra.',
    offline: 'Un account si può chiudere solo quando sei online.',
    reason: 'Perché te ne vai? (facoltativo)',
    // Amounts go in unchanged here and in the entries below, so they must come already formatted
    // with their currency.
    inWallet: ({amount}) => `Nel tuo portafoglio ci sono ancora ${amount}. Prima trasferiscili sul tuo conto bancario.`,
    onlyYouRun: ({name}) => `Nessun altro può gestire ${name}. Prima nomina lì un altro amministratore o elimina il workspace.`,
    // The direction matters: this is money the user owes, while owedToYou is money the user is
    // still due. A debt for the subscription has its own text in unpaidBill.
    owedByYou: ({amount}) => `Devi ancora ${amount}.`,
    owedToYou: ({amount}) => `Non hai ancora ricevuto ${amount}.`,
    unpaidBill: ({amount}) => `Devi ancora ${amount} per il tuo abbonamento.`,
    waitingForYou: ({amount}) => `Ci sono ${amount} in attesa per te. Per riceverli, prima aggiungi un conto bancario o attiva il portafoglio.`,
};
