/*
 * Brazilian Portuguese wording for the survey shown to someone leaving for the classic app. It
 * asks for a reason, follows with a question matched to that reason, then thanks the user; other
 * entries offer a call and list what would be given up. The quick tip takes the classic app's
 * address from CONST as the module loads.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * The reasons and prompts groups share the same three keys, so the reason picked can index the
 * follow-up question directly: DONT_UNDERSTAND leads to 'O que você está tentando fazer?'. A new
 * reason needs an entry in both. The benefits group is keyed in the same way by its own constants,
 * so changed constant values carry over without edits here.
 */
export const exitSurvey: TranslationTable['exitSurvey'] = {
    header: 'Antes de você ir',
    reasonPage: {
        title: 'Por que você quer mudar?',
        subtitle: 'Antes de você ir, conte-nos por que você gostaria de mudar para o Ledgerra Classic.',
    },
    reasons: {
        [CONST.EXIT_SURVEY.REASONS.FEATURE_NOT_AVAILABLE]: 'Eu preciso de um recurso que só está disponível no Ledgerra Classic.',
        [CONST.EXIT_SURVEY.REASONS.DONT_UNDERSTAND]: 'Eu não entendo como usar o New Ledgerra.',
        [CONST.EXIT_SURVEY.REASONS.PREFER_CLASSIC]: 'Eu entendo como usar o New Ledgerra, mas prefiro o Ledgerra Classic.',
    },
    prompts: {
        [CONST.EXIT_SURVEY.REASONS.FEATURE_NOT_AVAILABLE]: 'De qual recurso você precisa que não está disponível no New Ledgerra?',
        [CONST.EXIT_SURVEY.REASONS.DONT_UNDERSTAND]: 'O que você está tentando fazer?',
        [CONST.EXIT_SURVEY.REASONS.PREFER_CLASSIC]: 'Por que você prefere o Ledgerra Classic?',
    },
    responsePlaceholder: 'Sua resposta',
    thankYou: 'Agradecemos o feedback!',
    thankYouSubtitle: 'Sua resposta nos ajuda a melhorar o New Ledgerra.',
    goToLedgerraClassic: 'Mudar para o Ledgerra Classic',
    offlineTitle: 'Sem conexão',
    offline:
        'Parece que você está offline. Infelizmente, o Ledgerra Classic não funciona offline, mas o New Ledgerra funciona. Se você preferir usar o Ledgerra Classic, tente novamente quando tiver uma conexão com a internet.',
    quickTip: 'Dica rápida',
    quickTipSubTitle: `Você pode ir diretamente para o Ledgerra Classic acessando ${CONST.LEDGERRA_URL}. Adicione-o aos favoritos para ter um atalho fácil!`,
    bookACall: 'Agendar uma ligação',
    bookACallTitle: 'Quer falar com a nossa equipe?',
    benefits: {
        [CONST.EXIT_SURVEY.BENEFIT.CHATTING_DIRECTLY]: 'Conversando diretamente em despesas e relatórios',
        [CONST.EXIT_SURVEY.BENEFIT.EVERYTHING_MOBILE]: 'Capacidade de fazer tudo no celular',
        [CONST.EXIT_SURVEY.BENEFIT.TRAVEL_EXPENSE]: 'Viagem e despesas na velocidade de um chat',
    },
    bookACallTextTop: 'Ao mudar para o Ledgerra Classic, você deixará de aproveitar:',
    bookACallTextBottom: 'Conte o que está faltando para você aqui. Talvez já tenhamos um jeito de fazer isso.',
    takeMeToLedgerraClassic: 'Leve-me ao Ledgerra Classic',
};
