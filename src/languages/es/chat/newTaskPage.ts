/*
 * Supplies the Spanish text for creating a task. confirmError covers title and destination
 * together, while the two pleaseEnter texts ask for them separately.
 */
import type {TranslationTable} from '../../types';

export const newTaskPage: TranslationTable['newTaskPage'] = {
    assignTask: 'Asignar tarea',
    assignMe: 'Asignármela',
    confirmTask: 'Confirmar tarea',
    confirmError: 'Escribe un título y selecciona dónde compartir la tarea',
    descriptionOptional: 'Descripción (opcional)',
    pleaseEnterTaskName: 'Escribe un título',
    pleaseEnterTaskDestination: 'Selecciona dónde quieres compartir esta tarea',
};
