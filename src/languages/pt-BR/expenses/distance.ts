/*
 * Serves the distance expense: its stops, map, unit and rate. The moved and moveHint texts belong
 * together, one explaining how to reorder stops and the other announcing the result.
 */
import type {TranslationTable} from '../../types';

export const distance: TranslationTable['distance'] = {
    addStop: 'Adicionar parada',
    address: 'Endereço',
    chooseARate: 'Selecione uma tarifa de reembolso do workspace por milha ou quilômetro.',
    deleteWaypoint: 'Excluir parada',
    // With no stops the label is just "Mapa"; with A and B it is "Mapa de A, B".
    mapOf: ({stops}) => (stops.length > 0 ? `Mapa de ${stops.join(', ')}` : 'Mapa'),
    // Place is the new position, counted from 1: "Centro agora é a parada 2 de 3."
    moved: ({name, place, count}) => `${name} agora é a parada ${place} de ${count}.`,
    moveHint: 'Segure e arraste uma parada para movê-la ou pressione Alt com uma tecla de seta.',
    // Puts the current distance first, so the label states the value before the action.
    switchUnit: ({distance}) => `${distance}. Trocar a unidade`,
    error: {
        atLeastTwoDifferentWaypoints: 'Insira pelo menos dois endereços diferentes.',
        duplicateWaypoints: 'Remova as paradas duplicadas.',
        invalidDistance: 'Insira uma distância válida antes de continuar.',
        routeFailed: 'Não foi possível calcular a rota. Tente novamente.',
        tooLong: 'O valor é muito alto. Reduza a distância.',
        selectSuggestedAddress: 'Selecione um endereço sugerido ou use sua localização atual.',
    },
    mapPending: {
        title: 'Mapa pendente',
        subtitle: 'O mapa será gerado quando você voltar a ficar online.',
        onlineSubtitle: 'Um momento enquanto preparamos o mapa.',
    },
    waypointDescription: {
        start: 'Início',
        stop: 'Parada',
    },
};
