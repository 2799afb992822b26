/*
 * Holds the Italian texts for locking one's own account after something suspicious. They promise
 * that reading stays possible while spending stops, and that unlocking requires a check by the
 * team, so they must change if that behaviour does.
 */
import type {TranslationTable} from '../../types';

export const lockAccountPage: TranslationTable['lockAccountPage'] = {
    areYouSure: 'Vuoi davvero bloccare il tuo account?',
    compromisedDescription:
        'Hai notato qualcosa di strano? Blocca il tuo account e nessuno potrà usarlo per inviare o spendere denaro: le carte vengono bloccate e non partono nuovi pagamenti.',
    lockAccount: 'Blocca account',
    onceLocked: 'Potrai ancora leggere tutto. Per sbloccare il tuo account, il nostro team deve prima controllare che sia al sicuro.',
    reportSuspiciousActivity: 'Segnala attività sospette',
    unlockAccount: 'Sblocca account',
};
