/*
 * Holds the Brazilian Portuguese texts of the product training tooltips. Most entries carry their
 * own tooltip and strong tags, so a translator has to keep the tags balanced while changing the
 * words.
 */
import type {TranslationTable} from '../../types';

/**
 * The \n sequences are deliberate line breaks inside the rendered text. tryItOut has no tooltip
 * wrapper, unlike its neighbours.
 */
export const productTrainingTooltip: TranslationTable['productTrainingTooltip'] = {
    dovettaLHNGBR: '<tooltip>Comece <strong>aqui!</strong></tooltip>',
    saveSearchTooltip: '<tooltip><strong>Renomeie suas pesquisas salvas</strong> aqui!</tooltip>',
    accountSwitcher: '<tooltip>Acesse suas <strong>contas do Copilot</strong> aqui</tooltip>',
    scanTestTooltip: {
        main: '<tooltip><strong>Escaneie nosso recibo de teste</strong> para ver como funciona!</tooltip>',
        manager: '<tooltip>Escolha nosso <strong>gerente de teste</strong> para experimentar!</tooltip>',
        confirmation: '<tooltip>Agora, <strong>envie sua despesa</strong> e veja\na mágica acontecer!</tooltip>',
        tryItOut: 'Experimentar',
    },
    outstandingFilter: '<tooltip>Filtre as despesas\nque <strong>precisam de aprovação</strong></tooltip>',
    scanTestDriveTooltip: '<tooltip>Envie este recibo para\n<strong>concluir o test drive!</strong></tooltip>',
};
