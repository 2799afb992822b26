/*
 * Tells users in German that their version no longer works with the servers and must be updated.
 */
import type {TranslationTable} from '../../types';

export const updateRequiredView: TranslationTable['updateRequiredView'] = {
    title: 'Zeit für ein Update',
    body: 'Diese Version der App funktioniert nicht mehr mit unseren Servern. Hol dir die neueste, um dort weiterzumachen, wo du aufgehört hast.',
    update: 'App aktualisieren',
};
