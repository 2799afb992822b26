import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import type {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import type {Translate} from '@/languages';
import type {Report} from '@/types';

export type MenuEntry = PopoverMenuItem;

/** What an action needs that asks before it acts. */
export type Asking = {report: Report; translate: Translate; showConfirmModal: ReturnType<typeof useConfirmModal>['showConfirmModal']};
