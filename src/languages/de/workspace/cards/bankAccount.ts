/*
 * Supplies the German wording for connecting a business bank account to a workspace, resuming or
 * restarting that setup, switching the currency and disconnecting the account. Messages with
 * markup go through the html template tag, and the rest are plain strings.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/**
 * The yourWorkspace text is evaluated once, when the module loads, because its help address comes
 * from CONST and needs no argument. A value that can change while the program runs would need a
 * function instead, as in disconnectYourBankAccount.
 */
export const bankAccount: TranslationTable['workspace']['bankAccount'] = {
    accountDescriptionWithCards: 'Mit diesem Bankkonto werden Firmenkarten ausgestellt, Ausgaben erstattet, Rechnungen eingezogen und bezahlt.',
    allSet: 'Alles erledigt!',
    almostDone: 'Fast fertig …',
    areYouSure: 'Bist du sicher?',
    chooseAnExisting: 'Wähle ein vorhandenes Bankkonto für die Bezahlung von Ausgaben aus oder füge ein neues hinzu.',
    clearProgress: 'Wenn du neu beginnst, geht dein bisheriger Fortschritt verloren.',
    connectBankAccountNote: 'Bitte verbinde ein Geschäftskonto. Privatkonten können nicht für die Zahlungen eines Workspaces verwendet werden.',
    continueWithSetup: 'Einrichtung fortsetzen',
    disconnectBankAccount: 'Bankkonto trennen',
    // The hyphen after the closing strong tag joins the bank's name to "Bankkonto" as one German
    // compound, so no space belongs there.
    disconnectYourBankAccount: (bankName) =>
        html`Trenne dein <strong>${bankName}</strong>-Bankkonto. Noch ausstehende Transaktionen dieses Kontos werden trotzdem abgeschlossen.`,
    finishInChat: 'Im Chat abschließen',
    letsFinishInChat: 'Lass uns das im Chat abschließen!',
    oneMoreThing: 'Eine Sache noch!',
    startOver: 'Neu beginnen',
    streamlinePayments: 'Zahlungen vereinfachen',
    updateCurrencyPrompt: 'Dein Workspace verwendet eine andere Währung als USD. Um fortzufahren, stelle sie bitte unten auf USD um.',
    updateDetails: 'Angaben aktualisieren',
    updateToUSD: 'Auf USD umstellen',
    updateWorkspaceCurrency: 'Workspace-Währung ändern',
    workspaceCurrency: 'Workspace-Währung',
    workspaceCurrencyNotSupported: 'Workspace-Währung nicht unterstützt',
    yesDisconnectMyBankAccount: 'Ja, mein Bankkonto trennen',
    yesStartOver: 'Ja, neu beginnen',
    youAreAlmostDone: 'Dein Bankkonto ist fast eingerichtet. Danach kannst du Firmenkarten ausstellen, Ausgaben erstatten, Rechnungen einziehen und bezahlen.',
    yourWorkspace: html`Dein Workspace verwendet eine Währung, die wir hier noch nicht unterstützen. Sieh dir die <a href="${CONST.CONNECT_A_BUSINESS_BANK_ACCOUNT_HELP_URL}">Liste der unterstützten Währungen</a> an.`,
};
