export const youHaveBeenBanned = "Note: You've been banned from chatting in this channel.";
