/*
 * Provides the Brazilian Portuguese text for a room's settings: notifications, who may post,
 * making the room public and its description. The nested groups map setting values to labels, so
 * their keys are identifiers and must stay untranslated.
 */
import type {TranslationTable} from '../../types';

export const reportSettingsPage: TranslationTable['reportSettingsPage'] = {
    notifications: 'Notificar-me sobre novas mensagens',
    notificationPreferences: {always: 'Imediatamente', daily: 'Diariamente', mute: 'Silenciar', hidden: 'Oculto'},
    whoCanPost: 'Quem pode publicar',
    writeCapabilities: {all: 'Todos os membros', admins: 'Somente administradores'},
    makePublicTitle: 'Tornar esta sala pública?',
    makePublicPrompt: 'Qualquer pessoa com o link poderá ler todas as mensagens, mesmo sem uma conta.',
    makePublic: 'Tornar pública',
    roomDescription: 'Descrição da sala',
    roomDescriptionOptional: 'Descrição da sala (opcional)',
    roomDescriptionHint: 'Conte às pessoas para que serve esta sala.',
    noDescription: 'Esta sala não tem descrição.',
};
