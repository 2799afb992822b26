export * from './ShareDetailsAttachmentModalContent';
export * from './ShareDetailsPage';
export * from './ShareRootPage';
export * from './SubmitDetailsPage';
