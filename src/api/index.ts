/** Every request of the service: `ApiModule.Chat.POST_chat(body)`. */
export * as ApiModule from './groups';
