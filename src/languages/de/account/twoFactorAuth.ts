/*
 * Supplies the German texts for turning two-factor authentication on and off. Setting it up goes
 * from saving recovery codes, through scanning a code or typing a key, to entering six digits.
 * Other texts explain why an account may be required to use it before the user can go on.
 */
import type {TranslationTable} from '../../types';

/**
 * Some texts depend on their neighbours. The one in authenticatorAppSteps ends in a colon and
 * needs the key right after it, and enterCode starts with "Gib dann", so it follows
 * openAuthenticatorApp. Since the recovery codes are said not to be shown again, copyCodesFirst
 * holds the user back until they are copied or downloaded. The value of downloadFileName has no
 * extension.
 */
export const twoFactorAuth: TranslationTable['twoFactorAuth'] = {
    headerTitle: 'Zwei-Faktor-Authentifizierung',
    disableTwoFactorAuth: 'Zwei-Faktor-Authentifizierung deaktivieren',
    disabled: 'Die Zwei-Faktor-Authentifizierung ist jetzt deaktiviert',
    noAuthenticatorApp: 'Du brauchst keine Authentifizierungs-App mehr, um dich bei Ledgerra anzumelden.',
    keepCodesSafe: 'Bewahre diese Wiederherstellungscodes sicher auf',
    codesLoseAccess:
        'Wenn du deine Authentifizierungs-App verlierst, kannst du dich mit einem dieser Codes anmelden. Jeder funktioniert einmal. Kopiere oder lade sie jetzt herunter: Du siehst sie nicht wieder.',
    copy: 'Kopieren',
    copyCodesFirst: 'Bitte kopiere deine Codes oder lade sie herunter, bevor du fortfährst.',
    downloadFileName: 'ledgerra-wiederherstellungscodes',
    recoveryCodes: 'Wiederherstellungscodes',
    scanCode: 'Scanne diesen Code mit deiner Authentifizierungs-App',
    authenticatorAppSteps: 'Jede Authentifizierungs-App ist geeignet. Wenn du den Code nicht scannen kannst, gib stattdessen diesen Schlüssel in der App ein:',
    openAuthenticatorApp: 'Öffne deine Authentifizierungs-App',
    enterCode: 'Gib dann die sechs Ziffern ein, die die App anzeigt.',
    enabledTitle: 'Zwei-Faktor-Authentifizierung ist aktiviert',
    enabledDescription: 'Bei jeder Anmeldung fragen wir zusätzlich nach einem Code aus deiner Authentifizierungs-App.',
    successTitle: 'Dein Konto ist jetzt sicherer',
    enterCodeToDisable: 'Gib einen Code aus deiner Authentifizierungs-App ein, um die Zwei-Faktor-Authentifizierung zu deaktivieren.',
    requiredTitle: 'Bitte richte die Zwei-Faktor-Authentifizierung ein',
    requiredDescription: 'Dein Konto muss mit einem zweiten Code geschützt sein, bevor du fortfahren kannst.',
    requiredByXero: 'Xero verlangt von allen, die es mit einem Workspace verbinden, ihr Konto mit einem zweiten Code zu schützen.',
    setUp: 'Einrichten',
};
