export * from './choices';
export {type ConnectionPage, connectionPage} from './connectionPage';
export * from './entries';
export {exporterPage} from './exporterPage';
export {selectionPage} from './selectionPage';
export {type Entry, settingsPage} from './settingsPage';
