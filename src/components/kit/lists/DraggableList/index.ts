export {DraggableList} from './DraggableList';
export type {DraggableListProps} from './types';
