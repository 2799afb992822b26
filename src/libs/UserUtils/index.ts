export * from './hashText';
