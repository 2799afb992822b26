export {AccessOrNotFoundWrapper} from './AccessOrNotFoundWrapper';
export * from './reportPages';
export * from './withPolicy';
export * from './withWorkspace';
