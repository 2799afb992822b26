/*
 * Supplies the Simplified Chinese texts for creating and renaming rooms. Each visibility appears
 * twice, as an option and as a description under the same key with Description added, so the two
 * must be kept in step.
 */
import type {TranslationTable} from '../../types';

export const newRoomPage: TranslationTable['newRoomPage'] = {
    newRoom: '新建房间',
    groupName: '群组名称',
    roomName: '房间名称',
    visibility: '可见性',
    restrictedDescription: '您工作区中的成员可以找到此房间',
    privateDescription: '受邀加入此房间的人可以找到它',
    publicDescription: '任何人都可以找到此房间',
    public_announceDescription: '任何人都可以找到此房间',
    createRoom: '创建房间',
    roomAlreadyExistsError: '已存在使用此名称的房间',
    roomNameReservedError: ({reservedName}) => `${reservedName} 是所有工作区中的默认房间。请选择另一个名称。`,
    roomNameInvalidError: '房间名称只能包含小写字母、数字和连字符',
    pleaseEnterRoomName: '请输入房间名称',
    pleaseSelectWorkspace: '请选择一个工作区',
    // Without actorName the text starts at the verb, with no stray space. Li renaming a room from
    // a to b gives "Li 将此房间重命名为“b”（原名为“a”）".
    renamedRoomAction: ({oldName, newName, actorName, isExpenseReport}) =>
        `${actorName ? `${actorName} ` : ''}${isExpenseReport ? '重命名为“' : '将此房间重命名为“'}${newName}”（原名为“${oldName}”）`,
    roomRenamedTo: ({newName}) => `房间已重命名为 ${newName}`,
    social: '社交',
    selectAWorkspace: '选择工作区',
    growlMessageOnRenameError: '无法重命名工作区房间。请检查您的连接并重试。',
    visibilityOptions: {
        restricted: '工作区',
        private: '私人',
        public: '公开',
        public_announce: '公开公告',
    },
};
