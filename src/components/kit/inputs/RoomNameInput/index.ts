export {modifyRoomName} from './modifyRoomName';
export {RoomNameInput} from './RoomNameInput';
