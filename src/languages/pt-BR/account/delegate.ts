/*
 * Brazilian Portuguese wording for delegated account access: switching accounts, adding or
 * removing a delegate, and choosing an access level. The level's name and its explanation come
 * from two parallel lookups on the same role constants. The remaining functions insert a login or
 * email into a sentence.
 */
import {CONST} from '@/CONST';
import {dedent} from '../../dedent';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const delegate: TranslationTable['delegate'] = {
    switchAccount: 'Trocar de conta:',
    offlineTitle: 'Você está offline',
    offlinePrompt: 'Você poderá trocar de conta assim que tiver conexão novamente.',
    copilotDelegatedAccess: 'Copilot: Acesso delegado',
    copilotDelegatedAccessDescription: 'Permita que outros membros acessem sua conta.',
    addCopilot: 'Adicionar copiloto',
    membersCanAccessYourAccount: 'Estes membros podem acessar sua conta:',
    youCanAccessTheseAccounts: 'Você pode acessar estas contas:',
    // The default of {} lets this be called with no argument; role is then undefined and the
    // result is an empty string, as for any unlisted role. The two names returned are also quoted
    // in accessLevelDescription, so rename them together.
    role: ({role} = {}) => {
        switch (role) {
            case CONST.DELEGATE_ROLE.ALL:
                return 'Completo';
            case CONST.DELEGATE_ROLE.SUBMITTER:
                return 'Limitado';
            default:
                return '';
        }
    },
    genericError: 'Ops, algo deu errado. Tente novamente.',
    onBehalfOfMessage: (delegator) => `em nome de ${delegator}`,
    accessLevel: 'Nível de acesso',
    confirmCopilot: 'Confira os dados do seu novo copiloto.',
    accessLevelDescription:
        'Escolha um nível de acesso abaixo. Tanto o acesso Completo quanto o Limitado permitem que copilotos visualizem todas as conversas e despesas.',
    // Mirrors the cases of role. A new access level needs a case in both functions, or its name or
    // description comes out blank.
    roleDescription: ({role} = {}) => {
        switch (role) {
            case CONST.DELEGATE_ROLE.ALL:
                return 'Permita que outro membro realize todas as ações na sua conta, em seu nome. Inclui chat, envios, aprovações, pagamentos, atualizações de configurações e mais.';
            case CONST.DELEGATE_ROLE.SUBMITTER:
                return 'Permita que outro membro execute a maioria das ações na sua conta, em seu nome. Exclui aprovações, pagamentos, rejeições e bloqueios.';
            default:
                return '';
        }
    },
    removeCopilot: 'Remover copiloto',
    removeCopilotConfirmation: 'Tem certeza de que deseja remover este copiloto?',
    changeAccessLevel: 'Alterar nível de acesso',
    makeSureItIsYou: 'Confirme que é você',
    // The code authorises adding a delegate; the next entry is the same request for changing an
    // existing one.
    enterMagicCode: ({contactMethod}) =>
        `Insira o código mágico enviado para ${contactMethod} para adicionar um copiloto. Ele deve chegar em um ou dois minutos.`,
    enterMagicCodeUpdate: ({contactMethod}) => `Insira o código mágico enviado para ${contactMethod} para atualizar seu copiloto.`,
    notAllowed: 'Não tão rápido...',
    noAccessMessage: dedent(`
        Como copiloto, você não tem acesso
        a esta página. Desculpe!
    `),
    // The link address is read from CONST at each call, and accountOwnerEmail names the account
    // being acted for, not the delegate who is reading.
    notAllowedMessage: (accountOwnerEmail) =>
        html`Como <a href="${CONST.DELEGATE_ROLE_AUXORA_ARTICLE_LINK}">copiloto</a> de ${accountOwnerEmail}, você não tem permissão para realizar esta ação. Desculpe!`,
    accessEnded: (login: string) => `Você não tem mais acesso à conta de ${login}. Você está de volta à sua própria conta.`,
    copilotAccess: 'Acesso ao Copilot',
};
