export {TextWithMiddleEllipsis} from './TextWithMiddleEllipsis';
