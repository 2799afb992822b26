/*
 * Supplies the French wording for inviting others, with one longer text for each of five referral
 * content types.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * Taken out once, when the module loads, to serve as computed keys below.
 */
const {PAY_SOMEONE, REFER_FRIEND, SHARE_CODE, START_CHAT, SUBMIT_EXPENSE} = CONST.REFERRAL_PROGRAM.CONTENT_TYPES;

/**
 * The keys of texts are the values of the constants, so a content type can be used directly as the
 * index, and a changed constant value moves its text along.
 */
export const referralProgram: TranslationTable['referralProgram'] = {
    copyLink: 'Copier votre lien d’invitation',
    title: 'Parlez de Ledgerra autour de vous',
    texts: {
        [SUBMIT_EXPENSE]:
            'Soumettez une dépense à quelqu’un qui ne connaît pas encore Ledgerra, comme votre responsable. Cette personne recevra une invitation en même temps.',
        [START_CHAT]: 'Commencez une discussion avec quelqu’un qui ne connaît pas encore Ledgerra. Votre premier message sera son invitation.',
        [PAY_SOMEONE]: 'Payez quelqu’un qui ne connaît pas encore Ledgerra. L’argent l’attendra jusqu’à son inscription.',
        [REFER_FRIEND]: 'Vous connaissez quelqu’un qui garde encore ses reçus dans une boîte à chaussures ? Envoyez-lui votre lien.',
        [SHARE_CODE]: 'Montrez votre code ou envoyez votre lien : la première chose qui s’affichera sera une discussion avec vous.',
    },
};
