export {getIconTitleAndTestID} from './getIconTitleAndTestID';
export {TabSelector, type TabSelectorProps} from './TabSelector';
export {type TabOptions, TabSelectorBase, type TabSelectorBaseProps} from './TabSelectorBase';
export {TabIcon, TabLabel, TabSelectorItem} from './TabSelectorItem';
export {getBackgroundColor, getOpacity} from './tabLooks';
