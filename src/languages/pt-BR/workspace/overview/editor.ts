import type {TranslationTable} from '../../../types';

export const editor: TranslationTable['workspace']['editor'] = {
    currencyNote: 'Todas as despesas deste workspace são convertidas para esta moeda. As tarifas de distância a acompanham.',
    currencyLocked: 'Uma conta bancária empresarial está conectada a este workspace. A moeda permanece enquanto a conta existir.',
    currencyForced: 'Escolha uma moeda em que seja possível conectar uma conta bancária.',
    genericFailureMessage: 'Ocorreu um erro ao atualizar o workspace. Tente novamente.',
    initialValueInputLabel: 'Valor inicial',
    nameInputLabel: 'Nome',
    nameIsRequiredError: 'Você precisa dar um nome ao seu workspace.',
    save: 'Salvar',
};
