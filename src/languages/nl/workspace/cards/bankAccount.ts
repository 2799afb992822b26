/*
 * Provides the Dutch texts for connecting, continuing, restarting and disconnecting a workspace's
 * bank account. Plain sentences are ordinary strings, while the two texts that contain markup go
 * through the html template tag. One of those is a function, since the bank's name is known only
 * when the user disconnects. The other is built once, when the module loads, with its help link
 * taken from CONST.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** Setting up the bank account of a workspace. */
export const bankAccount: TranslationTable['workspace']['bankAccount'] = {
    accountDescriptionWithCards:
        'Deze bankrekening wordt gebruikt om bedrijfskaarten uit te geven, uitgaven terug te betalen, facturen te innen en rekeningen te betalen.',
    allSet: 'Alles klaar!',
    almostDone: 'Bijna klaar...',
    areYouSure: 'Weet je het zeker?',
    chooseAnExisting: 'Kies een bestaande bankrekening om uitgaven te betalen of voeg een nieuwe toe.',
    clearProgress: 'Als je opnieuw begint, wordt je voortgang tot nu toe gewist.',
    connectBankAccountNote: 'Opmerking: Persoonlijke bankrekeningen kunnen niet worden gebruikt voor betalingen in werkruimtes.',
    continueWithSetup: 'Verdergaan met instellen',
    disconnectBankAccount: 'Bankrekening ontkoppelen',
    // Called with the bank's name at the moment of asking, so that the user sees which account is
    // meant. The name lands between strong tags, which is why this text uses the html tag and not
    // a plain template. Keep the placeholder inside those tags when rewording, or the emphasis
    // moves to other words.
    disconnectYourBankAccount: (bankName) =>
        html`Verbreek de koppeling met je bankrekening bij <strong>${bankName}</strong>. Eventuele openstaande transacties voor deze rekening worden nog steeds verwerkt.`,
    finishInChat: 'Afronden in chat',
    letsFinishInChat: 'Laten we het afronden in de chat!',
    oneMoreThing: 'Nog één ding!',
    startOver: 'Opnieuw beginnen',
    streamlinePayments: 'Betalingen stroomlijnen',
    updateCurrencyPrompt:
        'Het lijkt erop dat je werkruimte momenteel is ingesteld op een andere valuta dan USD. Klik hieronder op de knop om je valuta nu bij te werken naar USD.',
    updateDetails: 'Gegevens bijwerken',
    updateToUSD: 'Bijwerken naar USD',
    updateWorkspaceCurrency: 'Valuta van werkruimte bijwerken',
    workspaceCurrency: 'Valuta van werkruimte',
    workspaceCurrencyNotSupported: 'Workspace-valuta niet ondersteund',
    yesDisconnectMyBankAccount: 'Ja, mijn bankrekening ontkoppelen',
    yesStartOver: 'Ja, opnieuw beginnen',
    youAreAlmostDone:
        'Je bent bijna klaar met het instellen van je bankrekening. Daarmee kun je bedrijfskaarten uitgeven, uitgaven terugbetalen, facturen innen en rekeningen betalen.',
    yourWorkspace: html`Je werkruimte is ingesteld op een niet-ondersteunde valuta. Bekijk de <a href="${CONST.CONNECT_A_BUSINESS_BANK_ACCOUNT_HELP_URL}">lijst met ondersteunde valuta's</a>.`,
};
