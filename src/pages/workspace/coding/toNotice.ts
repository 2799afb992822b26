/*
 * Builds a question with a confirm button and no cancel button, for messages that leave nothing to
 * decide.
 */
import type {Question} from '@/hooks/overlays/useConfirmModal';
import type {Translate} from '@/languages';

/** A dialog that only says something. */
export function toNotice(translate: Translate, title: string, prompt: string): Question {
    return {title, prompt, confirmText: translate('common.buttonConfirm'), shouldShowCancelButton: false};
}
