export {FocusableMenuItem} from './FocusableMenuItem';
export {HighlightableMenuItem} from './HighlightableMenuItem';
export {IconSection, type IconSectionProps} from './IconSection';
export {MenuItem} from './MenuItem';
export {MenuItemList, type MenuItemListEntry, type MenuItemListProps} from './MenuItemList';
export {MenuItemWithTopDescription, type MenuItemWithTopDescriptionProps} from './MenuItemWithTopDescription';
export type {MenuItemProps} from './types';
