export * from './bankConnection';
export * from './companyCards';
export * from './feeds';
export * from './flows';
