/*
 * Spanish texts for creating, assigning, completing and deleting tasks. The nested messages
 * describe what happened to a task, while the top-level entries are labels, prompts and errors.
 */
import type {TranslationTable} from '../../types';

export const task: TranslationTable['task'] = {
    task: 'Tarea',
    title: 'Título',
    description: 'Descripción',
    assignee: 'Persona asignada',
    completed: 'Completada',
    action: 'Completar',
    messages: {
        // The title is inserted as received, without quotes: "Compra" gives "tarea para Compra".
        created: ({title}) => `tarea para ${title}`,
        completed: 'marcada como completada',
        canceled: 'tarea eliminada',
        reopened: 'marcada como no completada',
        error: 'No tienes permiso para realizar la acción solicitada',
    },
    markAsComplete: 'Marcar como completada',
    markAsIncomplete: 'Marcar como no completada',
    assigneeError: 'Se ha producido un error al asignar esta tarea. Prueba con otra persona.',
    genericCreateTaskFailureMessage: 'Se ha producido un error al crear esta tarea. Inténtalo de nuevo más tarde.',
    deleteTask: 'Eliminar tarea',
    deleteConfirmation: '¿Seguro que quieres eliminar esta tarea?',
};
