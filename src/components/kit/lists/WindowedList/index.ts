export type {WindowedListHandle, WindowedListProps} from './types';
export {WindowedList} from './WindowedList';
