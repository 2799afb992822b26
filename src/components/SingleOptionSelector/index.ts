export {type SingleOption, SingleOptionSelector, type SingleOptionSelectorProps} from './SingleOptionSelector';
