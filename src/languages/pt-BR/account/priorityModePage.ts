/*
 * Brazilian Portuguese wording for choosing which chats the inbox shows. Each mode pairs a label
 * with a description. The notice spells out the menu path ending in 'Modo de prioridade', so it
 * must change along with the priorityMode label.
 */
import type {TranslationTable} from '../../types';

export const priorityModePage: TranslationTable['priorityModePage'] = {
    priorityMode: 'Modo de prioridade',
    explainerText: 'Escolha se sua caixa de entrada mostra todos os chats ou só os que estão esperando por você.',
    priorityModes: {
        default: {label: 'Mais recentes', description: 'Todos os chats, do mais novo ao mais antigo'},
        gsd: {label: 'Foco', description: 'Só chats não lidos e fixados, por nome'},
    },
    notice: {
        title: 'Boas-vindas ao modo de foco',
        prompt: 'Você tem muitos chats, então sua caixa de entrada agora mostra só os não lidos, os fixados e os que esperam por você. Você pode mudar isso quando quiser em Conta > Preferências > Modo de prioridade.',
    },
};
