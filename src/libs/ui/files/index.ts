export * from './checkFile';
export * from './errorTexts';
export * from './fileRecords';
export * from './pictureFiles';
export * from './validateAttachment';
