/*
 * Supplies the Brazilian Portuguese wording for reporting fraud on a virtual card, confirming by
 * code and showing the replacement.
 */
import type {TranslationTable} from '../../types';

export const reportFraudPage: TranslationTable['reportFraudPage'] = {
    button: 'Cancelar cartão e obter um novo',
    // The prompt names the cancellation, so the user knows what entering the code will bring
    // about.
    enterMagicCode: ({contactMethod}) => `Insira o código mágico enviado para ${contactMethod} para cancelar seu cartão.`,
    replacement: {
        button: 'Mostrar novo cartão',
        text: 'Seu cartão antigo foi cancelado de vez. Lembre-se de informar o número do novo a quem cobra você regularmente.',
        title: 'Seu novo cartão está pronto',
    },
    text: 'Se alguém obteve o número do seu cartão, nós o cancelamos na hora e damos a você um novo, que já pode ser usado.',
    title: 'Denunciar fraude no cartão virtual',
};
