import type {TranslationTable} from '../../types';

export const task: TranslationTable['task'] = {
    task: 'Tarea',
    title: 'Título',
    description: 'Descripción',
    assignee: 'Persona asignada',
    completed: 'Completada',
    action: 'Completar',
    messages: {
        created: ({title}) => `tarea para ${title}`,
        completed: 'marcada como completa',
        canceled: 'tarea eliminada',
        reopened: 'marcada como incompleta',
        error: 'No tienes permiso para realizar la acción solicitada',
    },
    markAsComplete: 'Marcar como completa',
    markAsIncomplete: 'Marcar como incompleta',
    assigneeError: 'Se ha producido un error al asignar esta tarea. Prueba con otra persona.',
    genericCreateTaskFailureMessage: 'Se ha producido un error al crear esta tarea. Inténtalo de nuevo más tarde.',
    deleteTask: 'Eliminar tarea',
    deleteConfirmation: '¿Seguro que quieres eliminar esta tarea?',
};
