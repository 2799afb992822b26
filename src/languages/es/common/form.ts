import type {TranslationTable} from '../../types';

export const form: TranslationTable['form'] = {
    fixErrors: () => ({one: 'Corrige el error de arriba para continuar.', other: (count) => `Corrige los ${count} errores de arriba para continuar.`}),
    hidePassword: 'Ocultar lo que escribes',
    showPassword: 'Mostrar lo que escribes',
};
