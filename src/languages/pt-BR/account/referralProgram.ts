/*
 * Brazilian Portuguese invitation texts, one for each way of referring someone.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * These values become the keys of texts, so a content type looks up its text directly. A name
 * absent from CONTENT_TYPES would be undefined here and file its text under the key 'undefined'.
 */
const {PAY_SOMEONE, REFER_FRIEND, SHARE_CODE, START_CHAT, SUBMIT_EXPENSE} = CONST.REFERRAL_PROGRAM.CONTENT_TYPES;

export const referralProgram: TranslationTable['referralProgram'] = {
    copyLink: 'Copiar seu link de convite',
    title: 'Fale do Ledgerra para alguém',
    texts: {
        [SUBMIT_EXPENSE]: 'Envie uma despesa a alguém que ainda não está aqui, como seu chefe. A pessoa recebe um convite junto.',
        [START_CHAT]: 'Comece um chat com alguém que ainda não está aqui. Sua primeira mensagem é o convite.',
        [PAY_SOMEONE]: 'Pague alguém que ainda não está aqui. O dinheiro espera até a pessoa se cadastrar.',
        [REFER_FRIEND]: 'Conhece alguém que ainda guarda recibos em uma caixa de sapatos? Envie seu link.',
        [SHARE_CODE]: 'Mostre seu código ou envie seu link, e um chat com você será a primeira coisa que a pessoa verá.',
    },
};
