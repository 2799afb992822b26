import type {TranslationTable} from '../../../types';

export const inviteMessage: TranslationTable['workspace']['inviteMessage'] = {
    joinRequest: ({user, workspaceName}) => `${user} ha solicitado unirse a ${workspaceName}`,
    title: 'Invitación',
    invited: () => ({one: 'Invitado', other: (count) => `${count} personas`}),
    /** Begins the message that each of them gets. */
    heading: ({inviterName, workspaceName}) => `${inviterName} te ha invitado a ${workspaceName}`,
    message: 'Mensaje',
    messageHint: 'Cada persona invitada lo encontrará en su propio chat de gastos.',
    send: 'Enviar invitación',
    nobody: 'Ya no hay nadie elegido',
    nobodyDescription: 'Vuelve y elige a quién invitar.',
    chooseSomebody: 'Elegir a alguien',
};
