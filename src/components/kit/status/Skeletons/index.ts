export {ItemListSkeletonView, type ItemListSkeletonViewProps} from './ItemListSkeletonView';
export {OptionsListSkeletonView, type OptionsListSkeletonViewProps} from './OptionsListSkeletonView';
export {TableListItemSkeleton, type TableListItemSkeletonProps} from './TableListItemSkeleton';
