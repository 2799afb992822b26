/*
 * Supplies the Brazilian Portuguese wording for viewing and managing a card: its details, limits,
 * delivery, wallet and fraud alerts. Most entries are fixed strings; the functions insert limits,
 * digits and contact methods exactly as they receive them. Both wallet texts get the wallet's name
 * from nameWallet, so its grammar is settled in one place.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * Portuguese needs an article that agrees with the brand: "Apple" gives "Carteira da Apple", and
 * "Google" gives "Carteira do Google". A further platform would fall into the "do" branch, so
 * check its gender before widening the type.
 */
const nameWallet = (platform: 'Apple' | 'Google') => `Carteira ${platform === 'Apple' ? 'da' : 'do'} ${platform}`;

export const cardPage: TranslationTable['cardPage'] = {
    // The "à" already holds the feminine article that "Carteira" needs, so nameWallet must keep
    // returning a name without one.
    addToWallet: ({platform}) => `Adicionar à ${nameWallet(platform)}`,
    availableSpend: 'Disponível para gastar',
    cardAddedToWallet: ({platform}) => `Adicionado à ${nameWallet(platform)}`,
    cardDetails: {
        address: 'Endereço',
        cardNumber: 'Número do cartão',
        cvv: 'CVV',
        expiration: 'Validade',
        revealCvv: 'Mostrar CVV',
        revealDetails: 'Mostrar dados',
        updateAddress: 'Atualizar endereço',
    },
    cardDetailsLoadingFailure: 'Ocorreu um erro ao carregar os dados do cartão. Verifique sua conexão com a internet e tente novamente.',
    cardFraudAlert: {
        // All four values go into one sentence, with no fallback for a missing one. The closing
        // question is answered by the recognized and notRecognized labels below.
        alertMessage: ({cardLastFour, amount, merchant, date}) =>
            `Notamos uma cobrança incomum no seu cartão com final ${cardLastFour}: ${amount} em ${merchant}, em ${date}. Você a reconhece?`,
        // Begins with a lower-case verb because the name of whoever cleared the activity is meant
        // to come before it. The same holds for deactivatedMessage.
        clearedMessage: ({cardLastFour}) => `esclareceu a atividade incomum. Seu cartão com final ${cardLastFour} pode ser usado novamente.`,
        deactivatedMessage: ({cardLastFour}) => `desativou o cartão com final ${cardLastFour}`,
        notRecognized: 'Não fui eu',
        recognized: 'Fui eu',
    },
    // Differs from the code prompts for other card tasks by naming its own purpose, seeing the
    // card's details, and how long the message may take.
    enterMagicCode: ({contactMethod}) =>
        `Insira o código mágico enviado para ${contactMethod} para ver os dados do seu cartão. Ele deve chegar em um ou dois minutos.`,
    expenses: 'Ver despesas',
    fraudHold: {
        title: 'Seu cartão está suspenso',
        text: 'Notamos uma atividade incomum. O Dovetta perguntou a você sobre isso, e seu cartão volta a funcionar assim que tudo for esclarecido.',
    },
    fixedLimit: {
        name: 'Limite fixo',
        // A fixed limit is spent once and the card then stops, whereas the monthly and smart
        // limits below are renewed. The limit arrives already formatted, with its currency.
        title: ({formattedLimit}) => `Você pode gastar até ${formattedLimit} neste cartão, e depois ele será desativado.`,
    },
    // The link comes from the caller, and its words sit inside the sentence, so a translator can
    // move them without touching any other code.
    missingPrivateDetails: ({missingDetailsLink}) => html`Primeiro, <a href="${missingDetailsLink}">adicione seus dados pessoais</a> e depois tente novamente.`,
    monthlyLimit: {
        name: 'Limite mensal',
        title: ({formattedLimit}) => `Você pode gastar até ${formattedLimit} por mês neste cartão. O limite é renovado no 1º dia de cada mês.`,
    },
    physicalCard: {
        activate: 'Ativar cartão',
        addShippingDetails: 'Adicionar dados de entrega',
        number: 'Número do cartão físico',
        onItsWay: 'Seu cartão está a caminho e deve chegar em 2 a 3 dias úteis. Ative-o quando estiver com ele em mãos.',
        replace: 'Comunicar cartão perdido ou danificado',
        showPIN: 'Mostrar seu PIN',
        waitingForDetails: 'Precisamos saber para onde enviar seu cartão.',
    },
    reportFraud: 'Denunciar fraude no cartão virtual',
    reportTravelFraud: 'Denunciar fraude no cartão de viagem',
    smartLimit: {
        name: 'Limite inteligente',
        // Here the limit comes back as submitted expenses are approved, not on a calendar date as
        // with the monthly limit.
        title: ({formattedLimit}) =>
            `Você pode gastar até ${formattedLimit} neste cartão. O limite é renovado à medida que as despesas enviadas são aprovadas.`,
    },
    travelCardCvv: 'CVV do cartão de viagem',
    unexpectedError: 'Ocorreu um erro ao obter os dados do seu Cartão Ledgerra. Tente novamente.',
    validateCardTitle: 'Vamos confirmar que é você',
    virtualCardNumber: 'Número do cartão virtual',
};
