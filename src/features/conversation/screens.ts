/** Every screen of this feature by its name; they are fetched together, when the first one opens. */
export { ConversationChatScreen } from './chat/ConversationChatScreen';
export { ConversationListScreen } from './list/ConversationListScreen';
export { ConversationLoadingScreen } from './loading/ConversationLoadingScreen';
export { ConversationSettingsScreen } from './settings/ConversationSettingsScreen';
export { ConversationSetupScreen } from './setup/ConversationSetupScreen';
