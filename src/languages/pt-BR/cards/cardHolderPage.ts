/*
 * Supplies the Brazilian Portuguese wording for collecting delivery details, confirming them with
 * a code and announcing that the card is on its way.
 */
import type {TranslationTable} from '../../types';

/** Who holds a card, and where it is sent. */
export const cardHolderPage: TranslationTable['cardHolderPage'] = {
    address: 'Qual é o seu endereço residencial?',
    confirm: 'Está certo?',
    // The contact method is shown as given, to tell the user where to look for the code.
    enterMagicCode: ({contactMethod}) => `Insira o código mágico enviado para ${contactMethod} para confirmar seus dados.`,
    shipped: {
        button: 'Entendi',
        text: 'Ele deve chegar em 2 a 3 dias úteis. Ative-o quando estiver com ele em mãos.',
        title: 'Seu cartão está a caminho!',
    },
    title: 'Adicionar dados de entrega',
};
