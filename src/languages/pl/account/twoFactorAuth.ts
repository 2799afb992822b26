/*
 * Supplies the Polish wording for turning two-factor authentication on and off: saving recovery
 * codes, scanning a code or typing a key, entering six digits, and confirming the result. The
 * recovery code texts rest on two promises, that each code works once and that the codes are not
 * shown again, which is why copying or downloading them comes before going on. Further texts cover
 * accounts that must set it up before continuing.
 */
import type {TranslationTable} from '../../types';

/**
 * downloadFileName is a name for a file rather than a sentence; it has no spaces or Polish letters
 * and carries no extension.
 */
export const twoFactorAuth: TranslationTable['twoFactorAuth'] = {
    headerTitle: 'Uwierzytelnianie dwuskładnikowe',
    disableTwoFactorAuth: 'Wyłącz uwierzytelnianie dwuskładnikowe',
    disabled: 'Uwierzytelnianie dwuskładnikowe jest teraz wyłączone',
    noAuthenticatorApp: 'Do logowania w Ledgerra nie potrzebujesz już aplikacji uwierzytelniającej.',
    keepCodesSafe: 'Przechowuj te kody odzyskiwania w bezpiecznym miejscu',
    codesLoseAccess:
        'Jeśli stracisz aplikację uwierzytelniającą, zalogujesz się jednym z tych kodów. Każdy działa tylko raz. Skopiuj je lub pobierz teraz, bo więcej ich nie zobaczysz.',
    copy: 'Kopiuj',
    copyCodesFirst: 'Zanim przejdziesz dalej, skopiuj lub pobierz swoje kody.',
    downloadFileName: 'ledgerra-kody-odzyskiwania',
    recoveryCodes: 'Kody odzyskiwania',
    scanCode: 'Zeskanuj ten kod aplikacją uwierzytelniającą',
    authenticatorAppSteps: 'Wystarczy dowolna aplikacja uwierzytelniająca. Jeśli nie możesz zeskanować kodu, wpisz w niej ten klucz:',
    openAuthenticatorApp: 'Otwórz aplikację uwierzytelniającą',
    enterCode: 'Następnie wprowadź sześć cyfr, które pokazuje aplikacja.',
    enabledTitle: 'Uwierzytelnianie dwuskładnikowe jest włączone',
    enabledDescription: 'Przy każdym logowaniu poprosimy także o kod z aplikacji uwierzytelniającej.',
    successTitle: 'Twoje konto jest teraz bezpieczniejsze',
    enterCodeToDisable: 'Wprowadź kod z aplikacji uwierzytelniającej, aby wyłączyć uwierzytelnianie dwuskładnikowe.',
    requiredTitle: 'Skonfiguruj uwierzytelnianie dwuskładnikowe',
    requiredDescription: 'Zanim przejdziesz dalej, Twoje konto musi być chronione drugim kodem.',
    requiredByXero: 'Xero wymaga, aby każdy, kto łączy je z przestrzenią roboczą, chronił swoje konto drugim kodem.',
    setUp: 'Skonfiguruj',
};
