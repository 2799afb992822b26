export {HTMLRenderersContext} from './contexts';
export {DefaultRenderer, NodeChildren} from './DefaultRenderer';
export * from './HTMLNodeUtils';
export {isAttachmentLink, parseHTML} from './parseHTML';
export {RenderHTML} from './RenderHTML';
export {splitIntoParts} from './splitIntoParts';
export type * from './types';
export {getSafeLink, useLink} from './useLink';
