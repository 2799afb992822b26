export {modifyRoomName} from './modifyRoomName';
export {RoomNameInput, type RoomNameInputProps} from './RoomNameInput';
