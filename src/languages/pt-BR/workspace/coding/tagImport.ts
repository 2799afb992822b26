import type {TranslationTable} from '../../../types';

export const tagImport: TranslationTable['workspace']['tagImport'] = {
    choose: 'Como suas tags estão organizadas?',
    singleLevel: 'Uma lista de tags',
    singleLevelDescription: 'Cada linha do arquivo é uma tag. Uma despesa recebe uma delas.',
    multiLevel: 'Vários níveis de tags',
    multiLevelDescription: 'Cada coluna do arquivo é um nível. Uma despesa recebe uma tag de cada.',
    clearTitle: 'Excluir as tags atuais?',
    clearPrompt: 'Todas as tags deste workspace são excluídas agora, antes de você escolher um arquivo. Talvez você queira baixá-las primeiro.',
    clearConfirm: 'Excluir tags e continuar',
    replaceTitle: 'Substituir as tags atuais?',
    replacePrompt: 'Os níveis e as tags do seu arquivo substituem todos os atuais assim que ele for importado. Talvez você queira baixá-los primeiro.',
    download: 'Baixar as tags atuais',
    settingsTitle: 'Níveis de tags',
    containsHeader: 'A primeira linha contém os nomes dos níveis',
    containsHeaderDescription: 'Sem eles, os níveis se chamam Tag 1, Tag 2 e assim por diante.',
    isIndependent: 'Os níveis são independentes entre si',
    isIndependentDescription: 'Desative se as tags de um nível só combinam com certas tags do nível anterior.',
    isGLAdjacent: 'Há um código contábil ao lado de cada tag',
    isGLAdjacentDescription: 'Nesse caso, cada nível ocupa duas colunas do arquivo.',
};
