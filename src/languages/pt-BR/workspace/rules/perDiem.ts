/*
 * Brazilian Portuguese texts for a workspace's per diem rates, which are grouped by destination.
 */
import type {TranslationTable} from '../../../types';

export const perDiem: TranslationTable['workspace']['perDiem'] = {
    subtitle: 'O que seus membros recebem por dia de viagem, conforme o destino.',
    amount: 'Valor',
    currencyOfDestination: 'Esta é a moeda de todas as tarifas do destino.',
    defaultCategory: 'Categoria padrão',
    // Takes no parameter itself, yet a caller must still pass `count`: the argument types demand
    // it wherever a function returns plural forms, since the choice between them falls outside
    // this table.
    deletePrompt: () => ({one: 'Tem certeza de que deseja excluir esta tarifa?', other: 'Tem certeza de que deseja excluir estas tarifas?'}),
    // Neither form prints the number.
    deleteRates: () => ({one: 'Excluir tarifa', other: 'Excluir tarifas'}),
    destination: 'Destino',
    empty: 'Ainda não há tarifas de diária',
    emptySubtitle: 'Importe uma planilha com os destinos e valores da sua empresa.',
    findRate: 'Buscar destino',
    nameOfDestination: 'Todas as tarifas do destino recebem o novo nome.',
    subrate: 'Tarifa',
};
