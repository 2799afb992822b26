/*
 * Supplies the Spanish text for flagging, hiding and revealing offensive messages. A reader picks
 * a severity, and the levels tell what happens to the message: it stays during review, is hidden
 * during review, or is removed at once.
 */
import type {TranslationTable} from '../../types';

/**
 * severities and severityDescriptions share the same six keys, so a severity added to one needs
 * its counterpart in the other.
 */
export const moderation: TranslationTable['moderation'] = {
    flaggedContent: 'Este mensaje se ha marcado como ofensivo y está oculto.',
    hideMessage: 'Ocultar mensaje',
    revealMessage: 'Mostrar mensaje',
    flagTitle: 'Marcar como ofensivo',
    flagDescription: 'Elige qué hay de malo en este mensaje. Un moderador lo revisará.',
    flagged: 'Gracias. Un moderador revisará el mensaje.',
    levels: {
        warns: 'El mensaje se queda mientras se revisa',
        hides: 'El mensaje se oculta mientras se revisa',
        removes: 'El mensaje se elimina de inmediato',
    },
    severities: {
        spam: 'Spam',
        inconsiderate: 'Desconsiderado',
        intimidation: 'Intimidación',
        bullying: 'Hostigamiento',
        harassment: 'Acoso',
        assault: 'Agresión',
    },
    severityDescriptions: {
        spam: 'Publicidad que nadie ha pedido',
        inconsiderate: 'Palabras groseras o irrespetuosas',
        intimidation: 'Presiones o amenazas para salirse con la suya',
        bullying: 'Ensañarse con una persona',
        harassment: 'Comentarios de odio o discriminatorios',
        assault: 'Un ataque con intención de hacer daño',
    },
};
