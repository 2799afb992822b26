/*
 * Describes in Spanish two ways to list chats: default shows all, newest first, and gsd shows
 * unread and pinned ones by name. A notice explains why a reader with many chats is now in the
 * second mode.
 */
import type {TranslationTable} from '../../types';

/**
 * The notice spells out a menu path ending in the priorityMode label, so the two must change
 * together.
 */
export const priorityModePage: TranslationTable['priorityModePage'] = {
    priorityMode: 'Modo de prioridad',
    explainerText: 'Elige si Recibidos muestra todos los chats o solo los que esperan algo de ti.',
    priorityModes: {
        default: {label: 'Más recientes', description: 'Todos los chats, los más nuevos primero'},
        gsd: {label: 'Concentración', description: 'Solo los chats no leídos y fijados, por nombre'},
    },
    notice: {
        title: 'Estás en el modo de concentración',
        prompt: 'Tienes muchos chats, así que Recibidos muestra ahora solo los no leídos, los fijados o los que esperan algo de ti. Puedes cambiarlo en cualquier momento en Cuenta > Preferencias > Modo de prioridad.',
    },
};
