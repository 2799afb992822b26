/*
 * Supplies the Brazilian Portuguese wording for creating a task; confirmError covers title and
 * destination together, while the pleaseEnter texts name one each.
 */
import type {TranslationTable} from '../../types';

export const newTaskPage: TranslationTable['newTaskPage'] = {
    assignTask: 'Atribuir tarefa',
    assignMe: 'Atribuir a mim',
    confirmTask: 'Confirmar tarefa',
    confirmError: 'Insira um título e selecione um destino de compartilhamento',
    descriptionOptional: 'Descrição (opcional)',
    pleaseEnterTaskName: 'Insira um título',
    pleaseEnterTaskDestination: 'Selecione onde você quer compartilhar esta tarefa',
};
