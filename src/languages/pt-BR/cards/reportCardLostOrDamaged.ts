/*
 * Supplies the Brazilian Portuguese wording for replacing a card that is damaged, lost or stolen:
 * the reason, the delivery address, the confirming code and the result.
 */
import type {TranslationTable} from '../../types';

/**
 * The success text depends on the reason: stolen says that the old card has been cancelled, while
 * damaged speaks just of the delivery.
 */
export const reportCardLostOrDamaged: TranslationTable['reportCardLostOrDamaged'] = {
    address: 'Endereço de entrega',
    cardDamaged: 'Meu cartão foi danificado',
    cardLostOrStolen: 'Meu cartão foi perdido ou roubado',
    enterMagicCode: ({contactMethod}) => `Insira o código mágico enviado para ${contactMethod} para pedir um novo cartão.`,
    error: {
        address: 'Adicione o endereço para o qual enviaremos seu novo cartão.',
        reason: 'Escolha um motivo.',
    },
    reasonTitle: 'Por que você precisa de um novo cartão?',
    success: {
        button: 'Entendi',
        damaged: 'Ele deve chegar em 2 a 3 dias úteis. Ative-o quando estiver com ele em mãos.',
        stolen: 'Seu cartão antigo foi cancelado. O novo deve chegar em 2 a 3 dias úteis. Ative-o quando estiver com ele em mãos.',
        title: 'Seu novo cartão está a caminho!',
    },
    title: 'Comunicar cartão perdido ou danificado',
};
