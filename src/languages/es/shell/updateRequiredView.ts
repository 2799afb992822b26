/*
 * Spanish texts for the page that blocks an outdated version, saying that it no longer works with
 * the servers.
 */
import type {TranslationTable} from '../../types';

export const updateRequiredView: TranslationTable['updateRequiredView'] = {
    title: 'Hora de actualizar',
    body: 'Esta versión de la aplicación ya no funciona con nuestros servidores. Consigue la última para seguir donde lo dejaste.',
    update: 'Actualizar aplicación',
};
