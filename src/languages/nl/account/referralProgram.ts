/*
 * Pairs two fixed referral strings with a map of longer texts, one for each of five referral
 * content types. Callers index `texts` with a value from `CONST.REFERRAL_PROGRAM.CONTENT_TYPES`.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * These constants become computed keys below, so the map follows their values and no key string is
 * repeated here.
 */
const {PAY_SOMEONE, REFER_FRIEND, SHARE_CODE, START_CHAT, SUBMIT_EXPENSE} = CONST.REFERRAL_PROGRAM.CONTENT_TYPES;

export const referralProgram: TranslationTable['referralProgram'] = {
    copyLink: 'Je uitnodigingslink kopiëren',
    title: 'Vertel iemand over Ledgerra',
    texts: {
        [SUBMIT_EXPENSE]: 'Dien een uitgave in bij iemand die hier nieuw is, zoals je baas. Die krijgt er meteen een uitnodiging bij.',
        [START_CHAT]: 'Begin een chat met iemand die hier nieuw is. Je eerste bericht is de uitnodiging.',
        [PAY_SOMEONE]: 'Betaal iemand die hier nieuw is. Het geld wacht tot diegene zich heeft aangemeld.',
        [REFER_FRIEND]: 'Ken je iemand die bonnen nog in een schoenendoos bewaart? Stuur je link.',
        [SHARE_CODE]: 'Laat je code zien of stuur je link. Een chat met jou is dan het eerste wat ze zien.',
    },
};
