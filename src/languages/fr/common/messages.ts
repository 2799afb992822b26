import type {TranslationTable} from '../../types';

export const messages: TranslationTable['messages'] = {
    errorMessageInvalidEmail: 'Adresse e-mail non valide',
    errorMessageInvalidPhone: 'Veuillez saisir un numéro de téléphone valide. Hors des États-Unis, il lui faut son indicatif (par ex. +33 1 23 45 67 89).',
};
