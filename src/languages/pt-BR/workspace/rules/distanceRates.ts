/*
 * Brazilian Portuguese texts for a workspace's distance rates: listing, switching, deleting and
 * taxing them.
 */
import type {TranslationTable} from '../../../types';

export const distanceRates: TranslationTable['workspace']['distanceRates'] = {
    subtitle: 'O que seus membros recebem pelas distâncias que percorrem para você.',
    findRate: 'Buscar tarifa',
    empty: 'Ainda não há tarifas de distância',
    addRate: 'Adicionar tarifa',
    enableRate: 'Ativar tarifa',
    // Returns a finished string, so the choice of form is made here rather than by plural rules.
    // Only exactly 1 is singular: 1 gives "Ativar tarifa", while 0 and 3 give "Ativar tarifas".
    enableRates: ({count}) => (count === 1 ? 'Ativar tarifa' : 'Ativar tarifas'),
    // Follows the same test, so labels shown for one selection agree in number.
    disableRates: ({count}) => (count === 1 ? 'Desativar tarifa' : 'Desativar tarifas'),
    deleteRates: ({count}) => (count === 1 ? 'Excluir tarifa' : 'Excluir tarifas'),
    // Only the words for the rates change with the count; "ficarão" agrees with "Despesas" and
    // stays plural even for one rate.
    deletePrompt: ({count}) =>
        `Despesas em relatórios abertos e enviados que usam ${count === 1 ? 'esta tarifa' : 'estas tarifas'} ficarão fora das regras até que alguém escolha outra.`,
    oneRateNeeded: 'Uma tarifa precisa permanecer',
    oneRateNeededPrompt: 'As distâncias são calculadas por uma tarifa ativada. Para dispensar esta, ative ou adicione outra primeiro.',
    nameExists: 'Já existe uma tarifa com esse nome',
    unit: 'Unidade',
    ratesKept: {
        title: 'Confira suas tarifas de distância',
        // The price is inserted as passed, so it must already carry its currency.
        prompt: ({price}) => `Os números continuam os mesmos: agora você paga ${price}.`,
        show: 'Ver tarifas',
        later: 'Mais tarde',
    },
    defaultCategory: 'Categoria padrão',
    trackTax: 'Registrar impostos',
    trackTaxSubtitle: 'Defina para cada tarifa a parte sobre a qual o imposto pode ser recuperado.',
    taxReclaimableOn: 'Imposto recuperável sobre',
    taxReclaimableOnDescription: 'O imposto é recuperado apenas sobre esta parte da tarifa.',
};
