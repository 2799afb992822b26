export {CustomListHeader} from './CustomListHeader';
export * from './rows';
export {SelectionList} from './SelectionList';
export {SelectionListWithSections} from './SelectionListWithSections';
export type {
    ListItem,
    ListItemComponent,
    ListItemProps,
    Section,
    SelectionListHandle,
    SelectionListProps,
    SelectionListWithSectionsProps,
    TextInputOptions,
} from './types';
