import type { Handler } from '../route';
import { auth } from './auth';
import { category } from './category';
import { chat } from './chat';
import { content } from './content';
import { course } from './course';
import { courseMembers } from './courseMembers';
import { feedback } from './feedback';
import { file } from './file';
import { general } from './general';
import { institute } from './institute';
import { lecture } from './lecture';
import { notification } from './notification';
import { post } from './post';
import { quiz } from './quiz';
import { section } from './section';
import { space } from './space';
import { spacePosts } from './spacePosts';
import { survey } from './survey';
import { user } from './user';

/** Every request that the service answers; the files mirror the groups of src/api. */
export const allRoutes: Record<string, Handler> = {
  ...auth,
  ...category,
  ...chat,
  ...content,
  ...course,
  ...courseMembers,
  ...feedback,
  ...file,
  ...general,
  ...institute,
  ...lecture,
  ...notification,
  ...post,
  ...quiz,
  ...section,
  ...space,
  ...spacePosts,
  ...survey,
  ...user,
};
