import type {TranslationTable} from '../../types';

export const selectionList: TranslationTable['selectionList'] = {
    nameEmailOrPhoneNumber: 'Nombre, correo o teléfono',
};
