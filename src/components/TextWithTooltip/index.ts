export {TextWithTooltip, type TextWithTooltipProps} from './TextWithTooltip';
