export {FocusableMenuItem} from './FocusableMenuItem';
export {HighlightableMenuItem} from './HighlightableMenuItem';
export {IconSection} from './IconSection';
export {MenuItem} from './MenuItem';
export {MenuItemList, type MenuItemListEntry} from './MenuItemList';
export {MenuItemWithTopDescription, type MenuItemWithTopDescriptionProps} from './MenuItemWithTopDescription';
export type {MenuItemProps} from './types';
