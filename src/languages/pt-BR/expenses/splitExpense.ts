/*
 * Words the splitting of one expense into shares, including the wait while its receipt is read.
 */
import type {TranslationTable} from '../../types';

export const splitExpense: TranslationTable['splitExpense'] = {
    add: 'Adicionar parte',
    // Names the share by its place, so that each amount field has a label of its own.
    amountOf: ({place}) => `Valor da parte ${place}`,
    datesExplanation: 'A despesa é dividida igualmente, com uma parte para cada dia. Elas substituem as partes que você tem agora.',
    edit: ({place}) => `Editar parte ${place}`,
    makeEven: 'Dividir igualmente',
    percentageOf: ({place}) => `Porcentagem da parte ${place}`,
    remove: 'Remover parte',
    scanning: 'O recibo está sendo lido. Você pode aguardar ou inserir os detalhes você mesmo.',
    scanningForOthers: 'O recibo está sendo lido. As partes aparecerão quando terminar.',
    // A missing or empty merchant leaves the amount alone, with no stray "em".
    subtitle: ({amount, merchant}) => (merchant ? `${amount} em ${merchant}` : amount),
    waitingForPayer: 'Não foi possível ler o recibo. As partes aparecerão quando o pagador inserir os detalhes.',
};
