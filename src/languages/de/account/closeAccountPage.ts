/*
 * Holds the German texts for closing an account: the warning, the confirmation by typing a contact
 * method, and the messages that name what still stands in the way.
 */
import type {TranslationTable} from '../../types';

export const closeAccountPage: TranslationTable['closeAccountPage'] = {
    areYouSure: 'Dein Konto endgültig schließen?',
    // The login should stay visible above the input, because enterYourDefaultContactMethod asks
    // for it "wie sie oben steht".
    aboutToClose: ({login}) => `Du bist dabei, ${login} zu schließen.`,
    closeAccount: 'Konto schließen',
    consequences: 'Das kann nicht rückgängig gemacht werden. Du verlierst deine Chats, Ausgaben und Workspaces.',
    defaultContactMethod: 'Deine E-Mail-Adresse oder Telefonnummer',
    enterYourDefaultContactMethod: 'Bitte gib deine E-Mail-Adresse oder Telefonnummer so ein, wie sie oben steht.',
    offline: 'Ein Konto kann nur mit einer Verbindung geschlossen werden.',
    reason: 'Warum gehst du? (optional)',
    // The amount goes in as it arrives, so it must already carry its currency: "12,50 €" gives "In
    // deiner Wallet sind noch 12,50 €."
    inWallet: ({amount}) => `In deiner Wallet sind noch ${amount}. Bitte überweise sie zuerst auf dein Bankkonto.`,
    onlyYouRun: ({name}) => `Außer dir kann niemand ${name} verwalten. Bitte mach dort zuerst jemand anderen zum Admin oder lösche den Workspace.`,
    owedByYou: ({amount}) => `Du schuldest noch ${amount}.`,
    owedToYou: ({amount}) => `Du hast ${amount} noch nicht erhalten.`,
    unpaidBill: ({amount}) => `Für dein Abo sind noch ${amount} offen.`,
    waitingForYou: ({amount}) => `${amount} warten auf dich. Bitte füge zuerst ein Bankkonto hinzu oder aktiviere deine Wallet, damit du das Geld erhältst.`,
};
