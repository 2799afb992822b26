/*
 * Supplies the Polish wording for setting up, restarting and disconnecting a workspace's business
 * bank account, including the prompts shown when its currency does not fit. Texts that contain
 * markup are built with the html tag, the others are plain strings.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/**
 * The yourWorkspace text is not a function: its template runs once, when the module loads, so the
 * help address from CONST must already be available then. The other currency texts name USD in the
 * sentence itself, so supporting a further currency means rewording them.
 */
export const bankAccount: TranslationTable['workspace']['bankAccount'] = {
    accountDescriptionWithCards:
        'To konto bankowe będzie służyć do wydawania kart firmowych, zwracania wydatków, pobierania należności z faktur i opłacania rachunków.',
    allSet: 'Wszystko gotowe!',
    almostDone: 'Prawie gotowe...',
    areYouSure: 'Czy na pewno?',
    chooseAnExisting: 'Wybierz istniejące konto bankowe do opłacania wydatków lub dodaj nowe.',
    clearProgress: 'Rozpoczęcie od nowa usunie dotychczasowe postępy.',
    connectBankAccountNote: 'Połącz konto firmowe. Kont osobistych nie można używać do płatności przestrzeni roboczej.',
    continueWithSetup: 'Kontynuuj konfigurację',
    disconnectBankAccount: 'Odłącz konto bankowe',
    // Takes the bank name as a plain positional argument and puts it in bold through the html tag,
    // which gets the name separately from the markup around it.
    disconnectYourBankAccount: (bankName) =>
        html`Odłącz swoje konto bankowe <strong>${bankName}</strong>. Wszystkie nierozliczone transakcje dla tego konta zostaną nadal zrealizowane.`,
    finishInChat: 'Dokończ na czacie',
    letsFinishInChat: 'Dokończmy na czacie!',
    oneMoreThing: 'Jeszcze jedno!',
    startOver: 'Zacznij od nowa',
    streamlinePayments: 'Usprawnij płatności',
    updateCurrencyPrompt:
        'Wygląda na to, że Twoje miejsce pracy jest obecnie ustawione na inną walutę niż USD. Kliknij poniższy przycisk, aby zaktualizować teraz swoją walutę na USD.',
    updateDetails: 'Zaktualizuj dane',
    updateToUSD: 'Aktualizuj do USD',
    updateWorkspaceCurrency: 'Zaktualizuj walutę przestrzeni roboczej',
    workspaceCurrency: 'Waluta przestrzeni roboczej',
    workspaceCurrencyNotSupported: 'Waluta przestrzeni roboczej nie jest obsługiwana',
    yesDisconnectMyBankAccount: 'Tak, odłącz moje konto bankowe',
    yesStartOver: 'Tak, zacznij od nowa',
    youAreAlmostDone:
        'Konfiguracja Twojego konta bankowego jest już prawie gotowa. Dzięki niemu będziesz wydawać karty firmowe, zwracać wydatki, pobierać należności z faktur i opłacać rachunki.',
    yourWorkspace: html`Twoje miejsce pracy jest ustawione na nieobsługiwaną walutę. Zobacz <a href="${CONST.CONNECT_A_BUSINESS_BANK_ACCOUNT_HELP_URL}">listę obsługiwanych walut</a>.`,
};
