/*
 * Supplies the Japanese wording for distance expenses: editing waypoints, choosing a rate,
 * validation errors and the map placeholder. Functions describe the current stops and the result
 * of a move.
 */
import type {TranslationTable} from '../../types';

export const distance: TranslationTable['distance'] = {
    addStop: '経由地を追加',
    address: '住所',
    chooseARate: '1マイルまたは1キロメートルあたりのワークスペースの精算レートを選択してください。',
    deleteWaypoint: '地点を削除',
    // An empty list gives the plain word for map, while stops A and B give "A, B の地図".
    mapOf: ({stops}) => (stops.length > 0 ? `${stops.join(', ')} の地図` : '地図'),
    // The total precedes the position in Japanese: place 2 of count 5 reads "5 か所中 2 番目".
    moved: ({name, place, count}) => `${name} は ${count} か所中 ${place} 番目の地点になりました。`,
    moveHint: '地点を長押ししてドラッグするか、Alt キーを押しながら矢印キーを押すと移動できます。',
    switchUnit: ({distance}) => `${distance}。単位を切り替え`,
    error: {
        atLeastTwoDifferentWaypoints: '異なる住所を2つ以上入力してください。',
        duplicateWaypoints: '重複している地点を削除してください。',
        invalidDistance: '続けるには有効な距離を入力してください。',
        routeFailed: 'ルートを計算できませんでした。もう一度お試しください。',
        tooLong: '金額が大きすぎます。距離を短くしてください。',
        selectSuggestedAddress: '候補の住所を選択するか、現在地を使用してください。',
    },
    mapPending: {
        title: '地図を準備中',
        subtitle: 'オンラインに戻ると地図が作成されます。',
        onlineSubtitle: '地図を準備しています。少々お待ちください。',
    },
    waypointDescription: {
        start: '出発地',
        stop: '経由地',
    },
};
