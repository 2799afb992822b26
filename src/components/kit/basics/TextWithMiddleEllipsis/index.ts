export {TextWithMiddleEllipsis, type TextWithMiddleEllipsisProps} from './TextWithMiddleEllipsis';
