export * from './avatarContents';
export * from './ReportAddAttachmentModalContent';
export * from './ReportAttachmentModalContent';
