export * from './reportPages';
export * from './transactionPages';
