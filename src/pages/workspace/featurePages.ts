// Report fields, rates, invoices and receipt partners. They come in one file.
export * from './invoices';
export * from './rates';
export * from './receiptPartners';
export * from './reportFields';
