import type {Emoji} from '@/libs/text/EmojiUtils';
import type {ReportActionReactions} from '@/types';

export type OnReactionSelected = (emoji: Emoji, existingReactions: ReportActionReactions | undefined, skinTone: number) => void;

/** Adds the user's reaction, or takes it back. A press on a chip takes it back in whatever tone it was made. */
export type ToggleReaction = (emoji: Emoji, skinTone: number, ignoreSkinToneOnCompare?: boolean) => void;
