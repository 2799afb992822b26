import type {TranslationTable} from '../../types';

export const notFound: TranslationTable['notFound'] = {
    goHome: 'Ir a Recibidos',
    subtitle: 'Puede que se haya movido o eliminado, o que ya no tengas acceso.',
    title: 'No encontramos esta página',
};
