/*
 * Supplies the Italian texts for connecting, finishing, restarting and disconnecting the bank
 * account of a workspace, including the switch of its currency to USD. Two texts contain markup
 * and are built with the html tag: disconnectYourBankAccount when it is called, and yourWorkspace
 * once, when the module loads, with its link taken from CONST. The others are plain strings.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** Setting up the bank account of a workspace. */
export const bankAccount: TranslationTable['workspace']['bankAccount'] = {
    accountDescriptionWithCards: 'Questo conto bancario servirà per emettere carte aziendali, rimborsare spese, incassare e pagare fatture.',
    allSet: 'Tutto pronto!',
    almostDone: 'Ci siamo quasi...',
    areYouSure: 'Vuoi continuare?',
    chooseAnExisting: 'Scegli un conto bancario esistente per pagare le spese o aggiungine uno nuovo.',
    clearProgress: 'Se ricominci, perderai i progressi fatti finora.',
    connectBankAccountNote: 'Collega un conto aziendale. I conti personali non si possono usare per i pagamenti di un workspace.',
    continueWithSetup: 'Continua configurazione',
    disconnectBankAccount: 'Disconnetti conto bancario',
    // The bank name stands inside a strong element, so the result has to be rendered as HTML;
    // shown as plain text, it would display the tags. As a tagged template, html receives the
    // fixed parts and bankName separately before anything is joined. An ordinary template literal
    // would look the same here but skip that step.
    disconnectYourBankAccount: (bankName) =>
        html`Disconnetti il tuo conto bancario <strong>${bankName}</strong>. Le transazioni in sospeso di questo conto saranno comunque completate.`,
    finishInChat: 'Completa in chat',
    letsFinishInChat: 'Completiamo in chat!',
    oneMoreThing: "Un'ultima cosa!",
    startOver: 'Ricomincia',
    streamlinePayments: 'Semplifica i pagamenti',
    updateCurrencyPrompt: 'Il tuo workspace usa una valuta diversa da USD. Per continuare, cambiala in USD qui sotto.',
    updateDetails: 'Aggiorna dettagli',
    updateToUSD: 'Cambia in USD',
    updateWorkspaceCurrency: 'Cambia valuta del workspace',
    workspaceCurrency: 'Valuta del workspace',
    workspaceCurrencyNotSupported: 'Valuta del workspace non supportata',
    yesDisconnectMyBankAccount: 'Sì, disconnetti il mio conto bancario',
    yesStartOver: 'Sì, ricomincia',
    youAreAlmostDone:
        'Hai quasi finito di configurare il tuo conto bancario, con cui potrai emettere carte aziendali, rimborsare spese, incassare e pagare fatture.',
    yourWorkspace: html`Il tuo workspace usa una valuta che qui non supportiamo ancora. Vedi l'<a href="${CONST.CONNECT_A_BUSINESS_BANK_ACCOUNT_HELP_URL}">elenco delle valute supportate</a>.`,
};
