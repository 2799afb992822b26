export * from './ShareCodePage';
