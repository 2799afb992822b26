import type {TranslationTable} from '../../types';

export const unbuiltPage: TranslationTable['unbuiltPage'] = {
    title: 'Esta página todavía está en construcción',
    subtitle: 'Aquí aún no hay nada que hacer. Puedes volver y seguir donde estabas.',
};
