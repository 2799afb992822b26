export {type Bounds, placeTooltip} from './placeTooltip';
export {Tooltip} from './Tooltip';
export {UserDetailsTooltip} from './UserDetailsTooltip';
