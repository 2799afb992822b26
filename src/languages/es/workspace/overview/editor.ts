import type {TranslationTable} from '../../../types';

export const editor: TranslationTable['workspace']['editor'] = {
    currencyNote: 'Todos los gastos de este espacio de trabajo se convierten a esta moneda. Sus tasas por distancia la siguen.',
    currencyLocked: 'Este espacio de trabajo tiene conectada una cuenta bancaria de empresa. Su moneda no cambia mientras la cuenta siga conectada.',
    currencyForced: 'Elige una moneda en la que se pueda conectar una cuenta bancaria.',
    genericFailureMessage: 'Se ha producido un error al actualizar el espacio de trabajo. Inténtalo de nuevo.',
    initialValueInputLabel: 'Valor inicial',
    nameInputLabel: 'Nombre',
    nameIsRequiredError: 'Tienes que ponerle un nombre a tu espacio de trabajo.',
    save: 'Guardar',
};
