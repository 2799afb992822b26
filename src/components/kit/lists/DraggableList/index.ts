export {DraggableList} from './DraggableList';
export type {DraggableListProps, DraggableRowParams} from './types';
