export {UserInfoCell, type UserInfoCellProps} from './UserInfoCell';
