/*
 * Gives the Polish text for locking and unlocking an account, warning that cards and new payments
 * stop, reading stays possible, and unlocking waits for a check by the team.
 */
import type {TranslationTable} from '../../types';

export const lockAccountPage: TranslationTable['lockAccountPage'] = {
    areYouSure: 'Czy na pewno chcesz zablokować swoje konto?',
    compromisedDescription:
        'Coś budzi Twój niepokój? Zablokuj konto, a nikt nie wyśle ani nie wyda z niego pieniędzy: karty zostaną zablokowane i nie wyjdą żadne nowe płatności.',
    lockAccount: 'Zablokuj konto',
    onceLocked: 'Nadal możesz wszystko czytać. Aby odblokować konto, nasz zespół musi najpierw sprawdzić, czy jest bezpieczne.',
    reportSuspiciousActivity: 'Zgłoś podejrzaną aktywność',
    unlockAccount: 'Odblokuj konto',
};
