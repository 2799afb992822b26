import type {TranslationTable} from '../../../types';

export const tagImport: TranslationTable['workspace']['tagImport'] = {
    choose: 'タグはどのように整理されていますか？',
    singleLevel: '1つのタグリスト',
    singleLevelDescription: 'ファイルの各行が1つのタグです。経費にはそのうち1つを付けます。',
    multiLevel: '複数階層のタグ',
    multiLevelDescription: 'ファイルの各列が1つの階層です。経費には各階層からタグを付けます。',
    clearTitle: '現在のタグを削除しますか？',
    clearPrompt: 'ファイルを選択する前に、このワークスペースのすべてのタグが今すぐ削除されます。先にダウンロードしておくことをおすすめします。',
    clearConfirm: 'タグを削除して続ける',
    replaceTitle: '現在のタグを置き換えますか？',
    replacePrompt: 'インポートすると、ファイル内の階層とタグが現在のものすべてに置き換わります。先にダウンロードしておくことをおすすめします。',
    download: '現在のタグをダウンロード',
    settingsTitle: 'タグの階層',
    containsHeader: '1行目は階層の名前',
    containsHeaderDescription: '名前がない場合、階層は「タグ 1」「タグ 2」のように表示されます。',
    isIndependent: '階層は互いに独立している',
    isIndependentDescription: 'ある階層のタグが、前の階層の特定のタグとのみ組み合わせられる場合は、オフにしてください。',
    isGLAdjacent: '各タグの隣に GL コードがある',
    isGLAdjacentDescription: 'その場合、各階層はファイルの2列を使用します。',
};
