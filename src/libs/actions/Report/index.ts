export * from './markAllMessagesAsRead';
export * from './openReport';
