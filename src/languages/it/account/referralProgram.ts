/*
 * Italian texts for inviting people with a personal link: a title, a copy label and a longer text
 * per kind of referral. Those texts are keyed by shared constants, so a lookup by content type
 * finds its text directly.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * Pulled out of CONST because the keys of texts are computed from these values.
 */
const {PAY_SOMEONE, REFER_FRIEND, SHARE_CODE, START_CHAT, SUBMIT_EXPENSE} = CONST.REFERRAL_PROGRAM.CONTENT_TYPES;
export const referralProgram: TranslationTable['referralProgram'] = {
    copyLink: 'Copia il tuo link di invito',
    title: 'Fai conoscere Ledgerra a qualcuno',
    texts: {
        [SUBMIT_EXPENSE]: 'Invia una spesa a qualcuno che non è ancora qui, per esempio al tuo capo. Riceverà anche un invito.',
        [START_CHAT]: 'Inizia una chat con qualcuno che non è ancora qui. Il tuo primo messaggio è il suo invito.',
        [PAY_SOMEONE]: 'Paga qualcuno che non è ancora qui. Il denaro lo aspetta finché non si iscrive.',
        [REFER_FRIEND]: 'Conosci qualcuno che tiene ancora le ricevute in una scatola da scarpe? Mandagli il tuo link.',
        [SHARE_CODE]: 'Mostra il tuo codice o invia il tuo link: la prima cosa che vedranno sarà una chat con te.',
    },
};
