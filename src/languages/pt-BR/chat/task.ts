/*
 * Names the parts of a task and words its actions, history messages and errors in Brazilian
 * Portuguese. The messages group describes what happened to a task, apart from the button labels
 * that ask for it.
 */
import type {TranslationTable} from '../../types';

export const task: TranslationTable['task'] = {
    task: 'Tarefa',
    title: 'Título',
    description: 'Descrição',
    assignee: 'Responsável',
    completed: 'Concluída',
    action: 'Concluir',
    messages: {
        // The title is inserted as given, so "Comprar café" reads "tarefa para Comprar café".
        created: ({title}) => `tarefa para ${title}`,
        completed: 'marcado como concluído',
        canceled: 'tarefa excluída',
        reopened: 'marcado como incompleto',
        error: 'Você não tem permissão para executar a ação solicitada',
    },
    markAsComplete: 'Marcar como concluída',
    markAsIncomplete: 'Marcar como não concluída',
    assigneeError: 'Ocorreu um erro ao atribuir esta tarefa. Tente selecionar outro responsável.',
    genericCreateTaskFailureMessage: 'Ocorreu um erro ao criar esta tarefa. Tente novamente mais tarde.',
    deleteTask: 'Excluir tarefa',
    deleteConfirmation: 'Tem certeza de que deseja excluir esta tarefa?',
};
