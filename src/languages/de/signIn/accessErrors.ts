/*
 * Collects the German messages for failed sign-ins, codes, contact methods and copilots, most of
 * them with the next step the user can take.
 */
import type {TranslationTable} from '../../types';

/**
 * Two messages open with the same words but demand different things: tooManyTries asks for an
 * hour's wait, tooManyWrongCodes for a new code. Mixing them up would send the user down the wrong
 * path. The page name „Sicherheit“ also appears in the help texts and should stay the same in
 * both.
 */
export const accessErrors: TranslationTable['accessErrors'] = {
    cannotAddContactMethod:
        'Diese Kontaktmethode kann nicht hinzugefügt werden. Wenn du damit ein anderes Konto hast, führe die beiden Konten unter „Sicherheit“ zusammen.',
    cannotBeCopilot: 'Diese Person kann nicht dein Copilot sein.',
    cannotUnlink: 'Die Verknüpfung dieses Logins kann nicht aufgehoben werden.',
    codeExpired: 'Dieser Magic-Code ist abgelaufen. Bitte fordere einen neuen an.',
    loginTaken: 'Für dieses Login gibt es schon ein Konto. Geh zurück und melde dich an.',
    needsSingleSignOn: 'Bitte melde dich per Single Sign-on an.',
    noLongerCopilot: 'Diese Person ist nicht mehr dein Copilot.',
    setUpElsewhere: 'Du hast auf einem anderen Gerät neu begonnen, daher gelten diese Codes nicht mehr. Geh zurück, um neue zu bekommen.',
    signInFailed: 'Die Anmeldung hat nicht geklappt. Bitte versuche es noch einmal.',
    tooManyTries: 'Zu viele falsche Codes. Bitte versuche es in einer Stunde noch einmal.',
    tooManyWrongCodes: 'Zu viele falsche Codes. Bitte fordere einen neuen an.',
    unknownLogin: 'Wir haben kein Konto mit diesem Login gefunden.',
    wrongTwoFactorCode: 'Falscher Zwei-Faktor-Code. Bitte versuche es noch einmal.',
};
