/*
 * Supplies the French wording around the message field: its buttons, suggestions, typing notices
 * and length errors. Other texts stand in when writing isn't possible, because the chat is
 * archived, read-only or reserved for admins, or because nobody is signed in.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * archived holds one sentence for each reason, with default for a chat whose reason isn't named.
 * In typing, isTyping is just a verb and needs a name or someone before it, while several is
 * complete.
 */
export const composer: TranslationTable['composer'] = {
    addAction: 'Ajouter à cette discussion',
    adminsOnly: 'Seuls les admins peuvent écrire dans ce salon.',
    agent: {
        checkingDetails: 'Vérification des détails...',
        puttingTogether: 'Mise en forme de la réponse...',
        stillWorking: 'Toujours en cours...',
        takingAMoment: 'Cela prend un petit moment...',
        thinking: 'Dovetta réfléchit...',
    },
    archived: {
        accountClosed: 'Cette discussion est archivée, car le compte a été fermé.',
        accountMerged: 'Cette discussion est archivée, car le compte a été fusionné avec un autre.',
        bookingEndDateHasPassed: 'Cette discussion est archivée, car le voyage est terminé.',
        default: 'Cette discussion est archivée.',
        invoiceReceiverPolicyDeleted: 'Cette discussion est archivée, car l’espace de travail qui recevait les factures a été supprimé.',
        policyDeleted: 'Cette discussion est archivée, car son espace de travail a été supprimé.',
        removedFromPolicy: 'Cette discussion est archivée, car son membre ne fait plus partie de l’espace de travail.',
    },
    collapse: 'Réduire',
    editMessage: 'Modifier le message',
    expand: 'Agrandir',
    // position is printed as given, so it must start at 1: the second of five reads "…, suggestion
    // 2 sur 5".
    markedSuggestion: ({label, position, total}) => `${label}, suggestion ${position} sur ${total}`,
    message: 'Message',
    readOnly: 'Vous pouvez lire cette discussion, mais pas y écrire.',
    saveChanges: 'Enregistrer les modifications',
    send: 'Envoyer',
    signInToWrite: 'Connectez-vous pour participer à la conversation.',
    suggestions: 'Suggestions',
    // Uses the html tag because the sentence contains a link.
    systemChat: ({link}) => html`Cette discussion est réservée aux annonces. Pour toute question, <a href="${link}">demandez à Dovetta</a>.`,
    typing: {isTyping: 'écrit...', several: 'Plusieurs personnes écrivent...', someone: 'Quelqu’un'},
    writeSomething: 'Écrivez un message...',
    // Expects the limit as formatted text, for example '10 000', because no digits are grouped
    // here.
    commentExceededMaxLength: ({formattedMaxLength}) => `Un commentaire ne peut pas dépasser ${formattedMaxLength} caractères.`,
    // Has its own sentence because a task title can have a different limit from a comment.
    taskTitleExceededMaxLength: ({formattedMaxLength}) => `Le titre d’une tâche ne peut pas dépasser ${formattedMaxLength} caractères.`,
};
