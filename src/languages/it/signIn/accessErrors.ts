/*
 * Turns the reasons why a sign-in or an account change was refused into Italian sentences that
 * mostly say what to do next. Two of them open with the same words but ask for different things:
 * tooManyTries makes the person wait an hour, while tooManyWrongCodes sends them to request a new
 * code.
 */
import type {TranslationTable} from '../../types';

export const accessErrors: TranslationTable['accessErrors'] = {
    cannotAddContactMethod: 'Questo metodo di contatto non può essere aggiunto. Se lo usi per un altro account, unisci i due account in Sicurezza.',
    cannotBeCopilot: 'Questa persona non può essere il tuo copilota.',
    cannotUnlink: 'Questo accesso non può essere scollegato.',
    codeExpired: 'Questo codice magico è scaduto. Richiedine uno nuovo.',
    loginTaken: 'Esiste già un account con questi dati. Torna indietro e accedi.',
    needsSingleSignOn: "Accedi con l'accesso unico.",
    noLongerCopilot: 'Questa persona non è più il tuo copilota.',
    setUpElsewhere: 'Hai ricominciato su un altro dispositivo, quindi questi codici non valgono più. Torna indietro per averne di nuovi.',
    signInFailed: 'Accesso non riuscito. Riprova.',
    tooManyTries: "Troppi codici errati. Riprova tra un'ora.",
    tooManyWrongCodes: 'Troppi codici errati. Richiedine uno nuovo.',
    unknownLogin: 'Non abbiamo trovato nessun account con questi dati.',
    wrongTwoFactorCode: 'Codice a due fattori errato. Riprova.',
};
