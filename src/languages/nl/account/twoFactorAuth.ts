/*
 * Dutch texts for the whole course of two-factor authentication: setting it up, saving recovery
 * codes, confirming with a six-digit code, and turning it off. The wording makes promises that the
 * behaviour has to keep: a recovery code works once, and the codes are not shown again, which is
 * why `copyCodesFirst` asks for a copy or download before going on. `authenticatorAppSteps` ends
 * in a colon because the key to type in comes after it. `downloadFileName` is a bare name without
 * an extension.
 */
import type {TranslationTable} from '../../types';

export const twoFactorAuth: TranslationTable['twoFactorAuth'] = {
    headerTitle: 'Tweefactorauthenticatie',
    disableTwoFactorAuth: 'Tweefactorauthenticatie uitschakelen',
    disabled: 'Tweefactorauthenticatie is nu uitgeschakeld',
    noAuthenticatorApp: 'Je hebt geen authenticator-app meer nodig om in te loggen bij Ledgerra.',
    keepCodesSafe: 'Bewaar deze herstelcodes goed',
    codesLoseAccess:
        'Als je je authenticator-app kwijtraakt, kun je met een van deze codes inloggen. Elke code werkt één keer. Kopieer of download ze nu: je krijgt ze niet meer te zien.',
    copy: 'Kopiëren',
    copyCodesFirst: 'Kopieer of download je codes voordat je doorgaat.',
    downloadFileName: 'ledgerra-herstelcodes',
    recoveryCodes: 'Herstelcodes',
    scanCode: 'Scan deze code met je authenticator-app',
    authenticatorAppSteps: 'Elke authenticator-app is goed. Kun je de code niet scannen, typ dan deze sleutel in de app:',
    openAuthenticatorApp: 'Authenticator-app openen',
    enterCode: 'Voer daarna de zes cijfers in die de app toont.',
    enabledTitle: 'Tweefactorauthenticatie staat aan',
    enabledDescription: 'Elke keer dat je inlogt, vragen we ook om een code uit je authenticator-app.',
    successTitle: 'Je account is nu veiliger',
    enterCodeToDisable: 'Voer een code uit je authenticator-app in om tweefactorauthenticatie uit te schakelen.',
    requiredTitle: 'Stel tweefactorauthenticatie in',
    requiredDescription: 'Je account moet met een tweede code zijn beveiligd voordat je verder kunt.',
    requiredByXero: 'Xero vraagt iedereen die het met een werkruimte verbindt om het account met een tweede code te beveiligen.',
    setUp: 'Instellen',
};
