/*
 * Supplies the Japanese texts for creating and renaming rooms, including visibility choices and
 * name errors.
 */
import type {TranslationTable} from '../../types';

export const newRoomPage: TranslationTable['newRoomPage'] = {
    newRoom: '新しいルーム',
    groupName: 'グループ名',
    roomName: 'ルーム名',
    visibility: '公開範囲',
    restrictedDescription: 'ワークスペースのメンバーがこのルームを見つけられます',
    privateDescription: '招待された人がこのルームを見つけられます',
    publicDescription: '誰でもこのルームを見つけられます',
    public_announceDescription: '誰でもこのルームを見つけられます',
    createRoom: 'ルームを作成',
    roomAlreadyExistsError: 'この名前のルームはすでに存在します',
    // Tells the user that the name belongs to a default room.
    roomNameReservedError: ({reservedName}) => `${reservedName} はすべてのワークスペースにあるデフォルトのルームです。別の名前を選んでください。`,
    roomNameInvalidError: 'ルーム名に使用できるのは、小文字の英字、数字、ハイフンのみです。',
    pleaseEnterRoomName: 'ルーム名を入力してください',
    pleaseSelectWorkspace: 'ワークスペースを選択してください',
    // Without actorName the text begins with the particle は or が, so a name has to stand before
    // it. Renaming a to b by Aya in an ordinary room gives Aya がこのルーム名を「b」（以前は「a」）に変更しました.
    renamedRoomAction: ({oldName, newName, actorName, isExpenseReport}) =>
        `${actorName ? `${actorName} ` : ''}${
            isExpenseReport
                ? `は"${newName}"に名前を変更しました（以前は"${oldName}"）`
                : `がこのルーム名を「${newName}」（以前は「${oldName}」）に変更しました`
        }`,
    roomRenamedTo: ({newName}) => `ルーム名が${newName}に変更されました`,
    social: 'ソーシャル',
    selectAWorkspace: 'ワークスペースを選択',
    growlMessageOnRenameError: 'ルーム名を変更できませんでした。接続を確認して、もう一度お試しください。',
    visibilityOptions: {
        restricted: 'ワークスペース',
        private: '非公開',
        public: '公開',
        public_announce: '公開アナウンス',
    },
};
