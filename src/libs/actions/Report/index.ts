export * from './markAllMessagesAsRead';
export * from './navigate';
export * from './navigateToDovettaChat';
export * from './openReport';
