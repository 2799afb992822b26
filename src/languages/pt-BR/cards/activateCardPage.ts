/*
 * Supplies the Brazilian Portuguese wording for activating a card, from entering its last four
 * digits to showing the PIN, which the text says is displayed a single time.
 */
import type {TranslationTable} from '../../types';

export const activateCardPage: TranslationTable['activateCardPage'] = {
    activate: 'Ativar',
    error: {
        thatDidNotMatch: 'Isso não corresponde aos 4 últimos dígitos do seu cartão. Tente novamente.',
    },
    gotIt: 'Entendi',
    lastFour: '4 últimos dígitos do seu cartão',
    pinText: 'Você precisa deste PIN para pagar com seu cartão. Ele é mostrado uma única vez, então memorize-o.',
    pinTitle: 'Seu PIN',
    pleaseEnterLastFour: 'Insira os 4 últimos dígitos do número do seu cartão. Ele fica no verso do cartão.',
    title: 'Ativar cartão',
};
