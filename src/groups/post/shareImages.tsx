import { ChatIllustration } from '@/icons/ChatIllustration';
import { JoinedIllustration } from '@/icons/JoinedIllustration';
import { ToolsIllustration } from '@/icons/ToolsIllustration';

/** For the messages after a first payment. */
export const shareImages = [
  <JoinedIllustration key="in" />,
  <ChatIllustration key="access" />,
  <ToolsIllustration key="trouble" />,
];
