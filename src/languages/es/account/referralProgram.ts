/*
 * Maps referral content types to Spanish invitation texts, next to a title and a copy-link label.
 * A caller holding a content type can look up its text directly, with no switch.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * Used below as computed keys, so texts follows the values in CONST and must not repeat them as
 * literals.
 */
const {PAY_SOMEONE, REFER_FRIEND, SHARE_CODE, START_CHAT, SUBMIT_EXPENSE} = CONST.REFERRAL_PROGRAM.CONTENT_TYPES;
export const referralProgram: TranslationTable['referralProgram'] = {
    copyLink: 'Copiar tu enlace de invitación',
    title: 'Háblale a alguien de Ledgerra',
    texts: {
        [SUBMIT_EXPENSE]: 'Envía un gasto a alguien que aún no esté aquí, como tu jefe. Recibirá una invitación con él.',
        [START_CHAT]: 'Empieza un chat con alguien que aún no esté aquí. Tu primer mensaje será su invitación.',
        [PAY_SOMEONE]: 'Paga a alguien que aún no esté aquí. El dinero esperará hasta que se registre.',
        [REFER_FRIEND]: '¿Conoces a alguien que todavía guarda los recibos en una caja de zapatos? Envíale tu enlace.',
        [SHARE_CODE]: 'Muestra tu código o envía tu enlace, y lo primero que verán será un chat contigo.',
    },
};
