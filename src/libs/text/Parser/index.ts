export * from './Parser';
export * from './shortMentions';
