export {FixedFooter, type FixedFooterProps} from './FixedFooter';
