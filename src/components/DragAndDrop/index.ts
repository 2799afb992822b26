export {DragAndDropConsumer, DragAndDropProvider} from './DragAndDrop';
