export {getIconTitleAndTestID} from './getIconTitleAndTestID';
export {TabSelector, type TabSelectorProps} from './TabSelector';
export {type TabOptions, TabSelectorBase, type TabSelectorBaseProps} from './TabSelectorBase';
export {TabIcon, TabLabel, TabSelectorItem, type TabSelectorItemProps} from './TabSelectorItem';
export {getBackgroundColor, getOpacity, type TabPosition} from './tabLooks';
