import type {TranslationTable} from '../../types';

export const distance: TranslationTable['distance'] = {
    addStop: 'Añadir parada',
    address: 'Dirección',
    chooseARate: 'Selecciona una tasa de reembolso del espacio de trabajo por milla o kilómetro.',
    deleteWaypoint: 'Eliminar parada',
    mapOf: ({stops}) => (stops.length > 0 ? `Mapa de ${stops.join(', ')}` : 'Mapa'),
    moved: ({name, place, count}) => `${name} es ahora la parada ${place} de ${count}.`,
    moveHint: 'Mantén pulsada una parada y arrástrala para moverla, o pulsa Alt y una flecha.',
    switchUnit: ({distance}) => `${distance}. Cambiar la unidad`,
    error: {
        atLeastTwoDifferentWaypoints: 'Introduce al menos dos direcciones diferentes.',
        duplicateWaypoints: 'Elimina las paradas duplicadas.',
        invalidDistance: 'Introduce una distancia válida antes de continuar.',
        routeFailed: 'No hemos podido calcular la ruta. Inténtalo de nuevo.',
        tooLong: 'El importe es demasiado alto. Reduce la distancia.',
        selectSuggestedAddress: 'Selecciona una de las direcciones sugeridas o usa tu ubicación actual.',
    },
    mapPending: {
        title: 'Mapa pendiente',
        subtitle: 'El mapa se generará cuando vuelvas a estar en línea.',
        onlineSubtitle: 'Un momento, estamos preparando el mapa.',
    },
    waypointDescription: {
        start: 'Inicio',
        stop: 'Parada',
    },
};
