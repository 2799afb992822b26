/*
 * Supplies the French request to import contacts. The prompt promises that nobody is invited
 * without being chosen, so the import has to respect that.
 */
import type {TranslationTable} from '../../types';

export const contactPermissionModal: TranslationTable['contactPermissionModal'] = {
    title: 'Retrouvez vos connaissances',
    prompt: 'Ledgerra peut afficher les personnes de votre carnet d’adresses quand vous cherchez quelqu’un. Personne n’est invité tant que vous ne l’avez pas choisi.',
    allow: 'Importer les contacts',
    notNow: 'Pas maintenant',
};
