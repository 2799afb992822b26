/*
 * Holds the Brazilian Portuguese texts shown when this app version no longer works with the
 * servers.
 */
import type {TranslationTable} from '../../types';

export const updateRequiredView: TranslationTable['updateRequiredView'] = {
    title: 'Hora de atualizar',
    body: 'Esta versão do app não funciona mais com nossos servidores. Baixe a mais recente para continuar de onde parou.',
    update: 'Atualizar app',
};
