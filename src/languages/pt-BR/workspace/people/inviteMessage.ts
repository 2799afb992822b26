import type {TranslationTable} from '../../../types';

export const inviteMessage: TranslationTable['workspace']['inviteMessage'] = {
    joinRequest: ({user, workspaceName}) => `${user} pediu para entrar em ${workspaceName}`,
    title: 'Convite',
    invited: () => ({one: 'Convidado', other: (count) => `${count} pessoas`}),
    /** Begins the message that each of them gets. */
    heading: ({inviterName, workspaceName}) => `${inviterName} convidou você para ${workspaceName}`,
    message: 'Mensagem',
    messageHint: 'Cada pessoa convidada a encontra no próprio chat de despesas.',
    send: 'Enviar convite',
    nobody: 'Ninguém mais está selecionado',
    nobodyDescription: 'Volte e escolha quem convidar.',
    chooseSomebody: 'Escolher alguém',
};
