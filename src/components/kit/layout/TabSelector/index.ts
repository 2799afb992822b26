export {getIconTitleAndTestID} from './getIconTitleAndTestID';
export {TabSelector, type TabSelectorProps} from './TabSelector';
export {type TabOptions, TabSelectorBase, type TabSelectorBaseProps} from './TabSelectorBase';
export {getBackgroundColor} from './tabLooks';
