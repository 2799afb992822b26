import type {TranslationTable} from '../../../types';

export const editor: TranslationTable['workspace']['editor'] = {
    currencyNote: 'Toutes les dépenses de cet espace de travail sont converties dans cette devise. Ses taux de distance la suivent.',
    currencyLocked: 'Un compte bancaire professionnel est connecté à cet espace de travail. Sa devise reste la même tant que le compte est là.',
    currencyForced: 'Choisissez une devise dans laquelle un compte bancaire peut être connecté.',
    genericFailureMessage: 'Une erreur est survenue lors de la mise à jour de l’espace de travail. Veuillez réessayer.',
    initialValueInputLabel: 'Valeur initiale',
    nameInputLabel: 'Nom',
    nameIsRequiredError: 'Vous devez donner un nom à votre espace de travail.',
    save: 'Enregistrer',
};
