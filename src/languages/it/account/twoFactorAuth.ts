/*
 * Italian texts for two-factor authentication, from setup to switching it off. The wording assumes
 * an order: save the recovery codes, scan the code or type the key into an app, then enter the six
 * digits. Further texts cover accounts that must have the second code before they can go on.
 */
import type {TranslationTable} from '../../types';

/**
 * The recovery codes are shown once and work once each, which is why copyCodesFirst holds the user
 * back until they are copied or downloaded. The download name has no file extension, so any
 * extension has to come from the code that saves the file.
 */
export const twoFactorAuth: TranslationTable['twoFactorAuth'] = {
    headerTitle: 'Autenticazione a due fattori',
    disableTwoFactorAuth: 'Disattiva autenticazione a due fattori',
    disabled: "L'autenticazione a due fattori ora è disattivata",
    noAuthenticatorApp: "Per accedere a Ledgerra non ti serve più un'app di autenticazione.",
    keepCodesSafe: 'Conserva bene questi codici di recupero',
    codesLoseAccess:
        'Se perdi la tua app di autenticazione, puoi accedere con uno di questi codici. Ognuno vale una volta sola. Copiali o scaricali ora: non li vedrai più.',
    copy: 'Copia',
    copyCodesFirst: 'Copia o scarica i tuoi codici prima di continuare.',
    downloadFileName: 'ledgerra-codici-di-recupero',
    recoveryCodes: 'Codici di recupero',
    scanCode: 'Scansiona questo codice con la tua app di autenticazione',
    authenticatorAppSteps: "Va bene qualsiasi app di autenticazione. Se non riesci a scansionare il codice, scrivi invece questa chiave nell'app:",
    openAuthenticatorApp: 'Apri la tua app di autenticazione',
    enterCode: "Poi inserisci le sei cifre che l'app mostra.",
    enabledTitle: "L'autenticazione a due fattori è attiva",
    enabledDescription: 'Ogni volta che accedi, ti chiediamo anche un codice della tua app di autenticazione.',
    successTitle: 'Ora il tuo account è più sicuro',
    enterCodeToDisable: "Inserisci un codice della tua app di autenticazione per disattivare l'autenticazione a due fattori.",
    requiredTitle: "Configura l'autenticazione a due fattori",
    requiredDescription: 'Prima di continuare, il tuo account deve essere protetto con un secondo codice.',
    requiredByXero: 'Xero chiede a chiunque lo colleghi a un workspace di proteggere il proprio account con un secondo codice.',
    setUp: 'Configura',
};
