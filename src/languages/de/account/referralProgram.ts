/*
 * Provides the German texts for inviting others, with one explanation for each way of sharing.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * Destructuring these constants first keeps the computed keys below short; the texts are still
 * found by the constants' values, not by these names.
 */
const {PAY_SOMEONE, REFER_FRIEND, SHARE_CODE, START_CHAT, SUBMIT_EXPENSE} = CONST.REFERRAL_PROGRAM.CONTENT_TYPES;

/**
 * A content type added to CONST needs its own entry under texts, or a lookup gives undefined.
 */
export const referralProgram: TranslationTable['referralProgram'] = {
    copyLink: 'Einladungslink kopieren',
    title: 'Erzähl jemandem von Ledgerra',
    texts: {
        [SUBMIT_EXPENSE]:
            'Reiche eine Ausgabe bei jemandem ein, der neu hier ist, zum Beispiel bei deiner Chefin oder deinem Chef. Die Einladung geht gleich mit.',
        [START_CHAT]: 'Starte einen Chat mit jemandem, der neu hier ist. Deine erste Nachricht ist die Einladung.',
        [PAY_SOMEONE]: 'Sende jemandem Geld, der neu hier ist. Es wartet bis zur Registrierung.',
        [REFER_FRIEND]: 'Kennst du jemanden, der Belege noch im Schuhkarton sammelt? Schick deinen Link.',
        [SHARE_CODE]: 'Zeig deinen Code oder schick deinen Link, und als Erstes öffnet sich ein Chat mit dir.',
    },
};
