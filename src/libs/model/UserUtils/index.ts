export * from './facts/hashText';
