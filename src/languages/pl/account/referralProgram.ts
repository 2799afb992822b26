/*
 * Holds the Polish invitation texts, keyed by referral content type, so the caller looks up the
 * text by the type it has.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * Destructured before the table because the names serve as computed keys in texts; the resulting
 * keys are the constants' values, not these names.
 */
const {PAY_SOMEONE, REFER_FRIEND, SHARE_CODE, START_CHAT, SUBMIT_EXPENSE} = CONST.REFERRAL_PROGRAM.CONTENT_TYPES;

export const referralProgram: TranslationTable['referralProgram'] = {
    copyLink: 'Kopiuj swój link z zaproszeniem',
    title: 'Opowiedz komuś o Ledgerra',
    texts: {
        [SUBMIT_EXPENSE]: 'Prześlij wydatek komuś, kogo jeszcze tu nie ma, na przykład swojej szefowej. Zaproszenie dostanie razem z nim.',
        [START_CHAT]: 'Rozpocznij czat z kimś, kogo jeszcze tu nie ma. Twoja pierwsza wiadomość będzie zaproszeniem.',
        [PAY_SOMEONE]: 'Zapłać komuś, kogo jeszcze tu nie ma. Pieniądze poczekają, aż ta osoba się zarejestruje.',
        [REFER_FRIEND]: 'Znasz kogoś, kto nadal zbiera paragony w pudełku po butach? Wyślij swój link.',
        [SHARE_CODE]: 'Pokaż swój kod lub wyślij link, a czat z Tobą będzie pierwszym, co ta osoba zobaczy.',
    },
};
