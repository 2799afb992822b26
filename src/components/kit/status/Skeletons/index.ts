export {ItemListSkeletonView, type ItemListSkeletonViewProps} from './ItemListSkeletonView';
export {OptionsListSkeletonView} from './OptionsListSkeletonView';
export {TableListItemSkeleton} from './TableListItemSkeleton';
