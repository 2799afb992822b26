export {PopoverAnchorTooltip} from './PopoverAnchorTooltip';
export {type Bounds, placeTooltip} from './placeTooltip';
export {Tooltip, type TooltipProps} from './Tooltip';
export {UserDetailsTooltip, type UserDetailsTooltipProps} from './UserDetailsTooltip';
