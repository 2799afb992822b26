import type {TranslationTable} from '../../types';

export const emptyAreas: TranslationTable['emptyAreas'] = {
    inbox: {
        title: 'Estás al día',
        subtitle: 'Busca un chat o empieza uno nuevo con el botón +.',
    },
    noChat: {
        title: 'No hay ningún chat abierto',
        subtitle: 'Elige uno en Recibidos para leerlo aquí.',
    },
};
