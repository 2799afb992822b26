export * from './pickerPages';
export * from './reportPages';
export * from './transactionPages';
