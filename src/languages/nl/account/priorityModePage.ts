/*
 * Supplies the Dutch texts for choosing whether the inbox shows all chats or just those that need
 * attention.
 */
import type {TranslationTable} from '../../types';

/**
 * The notice spells out the menu path to this setting, ending in the priorityMode label, so
 * renaming that label means changing the path too.
 */
export const priorityModePage: TranslationTable['priorityModePage'] = {
    priorityMode: 'Prioriteitsmodus',
    explainerText: 'Kies of je inbox alle chats toont, of alleen de chats die op jou wachten.',
    priorityModes: {
        default: {label: 'Meest recent', description: 'Alle chats, de nieuwste eerst'},
        gsd: {label: 'Focus', description: 'Alleen ongelezen en vastgemaakte chats, op naam'},
    },
    notice: {
        title: 'Welkom in de focusmodus',
        prompt: 'Je hebt veel chats, dus je inbox toont nu alleen de chats die ongelezen of vastgemaakt zijn of op jou wachten. Je kunt dit altijd wijzigen via Account > Voorkeuren > Prioriteitsmodus.',
    },
};
