/*
 * Dutch texts that stop users on a version the servers no longer accept and tell them to install
 * the newest.
 */
import type {TranslationTable} from '../../types';

export const updateRequiredView: TranslationTable['updateRequiredView'] = {
    title: 'Tijd voor een update',
    body: 'Deze versie van de app werkt niet meer met onze servers. Installeer de nieuwste om verder te gaan waar je was gebleven.',
    update: 'App bijwerken',
};
