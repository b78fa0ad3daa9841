import { ChatIllustration } from '@/icons/ChatIllustration';
import { JoinedIllustration } from '@/icons/JoinedIllustration';
import { ToolsIllustration } from '@/icons/ToolsIllustration';

/** Illustrations of the messages after a user's first payment. */
export const shareImages = [
  <JoinedIllustration key="in" />,
  <ChatIllustration key="access" />,
  <ToolsIllustration key="trouble" />,
];
