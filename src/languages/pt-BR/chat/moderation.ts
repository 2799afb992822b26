/*
 * Supplies the Brazilian Portuguese wording for reporting an offensive message and for showing or
 * hiding one that was reported. The reasons are labelled in severities, and levels tells what
 * happens to the message: it stays, is hidden or is removed.
 */
import type {TranslationTable} from '../../types';

/**
 * The keys of severities and severityDescriptions match one to one, so a reason added to one needs
 * its counterpart in the other.
 */
export const moderation: TranslationTable['moderation'] = {
    flaggedContent: 'Esta mensagem foi denunciada como ofensiva e está oculta.',
    hideMessage: 'Ocultar mensagem',
    revealMessage: 'Mostrar mensagem',
    flagTitle: 'Denunciar como ofensiva',
    flagDescription: 'Escolha o que há de errado com esta mensagem. Um moderador vai analisá-la.',
    flagged: 'Agradecemos o aviso. Um moderador vai analisar a mensagem.',
    levels: {
        warns: 'A mensagem permanece durante a análise',
        hides: 'A mensagem fica oculta durante a análise',
        removes: 'A mensagem é removida imediatamente',
    },
    severities: {
        spam: 'Spam',
        inconsiderate: 'Desrespeito',
        intimidation: 'Intimidação',
        bullying: 'Bullying',
        harassment: 'Assédio',
        assault: 'Agressão',
    },
    severityDescriptions: {
        spam: 'Publicidade que ninguém pediu',
        inconsiderate: 'Linguagem rude ou desrespeitosa',
        intimidation: 'Pressão ou ameaças para conseguir o que quer',
        bullying: 'Perseguição a uma pessoa',
        harassment: 'Comentários de ódio ou discriminatórios',
        assault: 'Um ataque com intenção de causar dano',
    },
};
