export * from './addresses';
export * from './businessNumbers';
export * from './codes';
export * from './dates';
export * from './formValues';
export * from './names';
export * from './phones';
export * from './required';
