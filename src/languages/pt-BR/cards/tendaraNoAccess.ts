/*
 * Supplies the Brazilian Portuguese refusal shown when a support login tries something reserved
 * for the account's owner.
 */
import type {TranslationTable} from '../../types';

export const tendaraNoAccess: TranslationTable['tendaraNoAccess'] = {
    title: 'Não tão rápido...',
    descriptionWithCommand: ({command}) =>
        `Você não tem autorização para realizar esta ação com o login do suporte (comando: ${command}). Somente o proprietário da conta pode fazer isso.`,
};
