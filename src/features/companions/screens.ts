export { AIChatsScreen } from './list/AIChatsScreen';
export { CompanionChatScreen } from './chat/CompanionChatScreen';
