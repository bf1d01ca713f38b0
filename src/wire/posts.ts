export const PostType = {
  Note: 'Note',
  Question: 'Question',
  Feedback: 'Feedback',
} as const;
export type PostType = (typeof PostType)[keyof typeof PostType];

export const PostFilter = {
  All: 'all',
  Pinned: 'pinned',
  Question: 'question',
  Feedback: 'feedback',
  MyPost: 'my-post',
  Reaction: 'reaction',
  Top: 'top',
  Unresolved: 'unresolved',
  Unread: 'unread',
} as const;
export type PostFilter = (typeof PostFilter)[keyof typeof PostFilter];

export const PostBadge = {
  Unsolved: 'UNSOLVED',
  Unread: 'UNREAD',
  Top: 'TOP',
} as const;
export type PostBadge = (typeof PostBadge)[keyof typeof PostBadge];

export const InteractionType = {
  Clap: 'Clap',
  Curious: 'Curious',
  Interest: 'Interest',
  Like: 'Like',
} as const;
export type InteractionType = (typeof InteractionType)[keyof typeof InteractionType];
