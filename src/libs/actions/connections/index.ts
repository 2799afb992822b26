export {isConnectionInProgress} from './isConnectionInProgress';
export * from './QuickbooksOnline';
