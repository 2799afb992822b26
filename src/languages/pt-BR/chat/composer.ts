/*
 * Supplies the Brazilian Portuguese wording for writing in a chat, and for the reasons why writing
 * may not be possible. Each cause of archiving has its own sentence, with a default that names no
 * cause.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * The agent texts are separate progress messages; nothing here sets their order or timing.
 */
export const composer: TranslationTable['composer'] = {
    addAction: 'Adicionar a este chat',
    adminsOnly: 'Somente administradores podem enviar mensagens nesta sala.',
    agent: {
        checkingDetails: 'Conferindo os detalhes...',
        puttingTogether: 'Juntando tudo...',
        stillWorking: 'Ainda trabalhando nisso...',
        takingAMoment: 'Isso está demorando um pouco...',
        thinking: 'O Dovetta está pensando...',
    },
    archived: {
        accountClosed: 'Este chat está arquivado porque a conta foi encerrada.',
        accountMerged: 'Este chat está arquivado porque a conta foi mesclada com outra.',
        bookingEndDateHasPassed: 'Este chat está arquivado porque a viagem terminou.',
        default: 'Este chat está arquivado.',
        invoiceReceiverPolicyDeleted: 'Este chat está arquivado porque o workspace que recebia as faturas foi excluído.',
        policyDeleted: 'Este chat está arquivado porque seu workspace foi excluído.',
        removedFromPolicy: 'Este chat está arquivado porque seu membro não está mais no workspace.',
    },
    collapse: 'Recolher',
    editMessage: 'Editar mensagem',
    expand: 'Expandir',
    // Describes a highlighted suggestion in words. The position is printed unchanged, so count
    // from 1: "Ana", 2 and 5 give "Ana, sugestão 2 de 5".
    markedSuggestion: ({label, position, total}) => `${label}, sugestão ${position} de ${total}`,
    message: 'Mensagem',
    readOnly: 'Você pode ler este chat, mas não escrever nele.',
    saveChanges: 'Salvar alterações',
    send: 'Enviar',
    signInToWrite: 'Entre na sua conta para participar da conversa.',
    suggestions: 'Sugestões',
    // The link gives readers of a notices-only chat somewhere to ask their question.
    systemChat: ({link}) => html`Este chat é só para avisos. Se tiver uma pergunta, <a href="${link}">fale com o Dovetta</a>.`,
    typing: {isTyping: 'está digitando...', several: 'Várias pessoas estão digitando...', someone: 'Alguém'},
    writeSomething: 'Escreva algo...',
    // The limit is inserted as text, so any thousands separator must already be in it.
    commentExceededMaxLength: ({formattedMaxLength}) => `O comentário pode ter no máximo ${formattedMaxLength} caracteres.`,
    taskTitleExceededMaxLength: ({formattedMaxLength}) => `O título da tarefa pode ter no máximo ${formattedMaxLength} caracteres.`,
};
