/*
 * Covers inviting and removing room members in Brazilian Portuguese. The contact address is put
 * into two messages once, when the module loads, while names are filled in on call.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const roomMembersPage: TranslationTable['roomMembersPage'] = {
    memberNotFound: 'Membro não encontrado.',
    useInviteButton: 'Para convidar um novo membro para o chat, use o botão de convite acima.',
    notAuthorized: `Você não tem acesso a esta página. Se estiver tentando entrar nesta sala, peça a um membro da sala para adicioná-lo. Alguma outra coisa? Entre em contato com ${CONST.EMAIL.DOVETTA}`,
    roomArchived: `Parece que esta sala foi arquivada. Em caso de dúvidas, entre em contato com ${CONST.EMAIL.DOVETTA}.`,
    // Returns both plural forms instead of choosing one. The name appears just in the singular, as
    // several members are described as a selection.
    removeMembersPrompt: ({memberName}) => ({
        one: `Tem certeza de que deseja remover ${memberName} da sala?`,
        other: 'Tem certeza de que deseja remover os membros selecionados da sala?',
    }),
    inviteMembers: 'Convidar membros',
    alreadyMember: ({login, name}) => `${login} já é membro de ${name}`,
    chooseSomebody: 'Escolha alguém para convidar.',
    selectMembers: 'Selecionar membros',
    error: {
        genericAdd: 'Ocorreu um problema ao adicionar este membro da sala',
    },
};
