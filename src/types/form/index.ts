export * from './account';
export * from './bankAccount';
export * from './chats';
export * from './expenses';
export * from './payments';
export * from './values';
export * from './workspaces';
