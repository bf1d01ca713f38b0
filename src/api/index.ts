import { Auth } from './auth';
import { Category } from './category';
import { Chat } from './chat';
import { Content } from './content';
import { Course } from './course';
import { Feedback } from './feedback';
import { File } from './file';
import { General } from './general';
import { Institute } from './institute';
import { Lecture } from './lecture';
import { Log } from './log';
import { Mail } from './mail';
import { Notification } from './notification';
import { Nps } from './nps';
import { Post } from './post';
import { Quiz } from './quiz';
import { Section } from './section';
import { Space } from './space';
import { Statistics } from './statistics';
import { Survey } from './survey';
import { User } from './user';

/** Every request of the service: `ApiModule.Chat.POST_chat(body)`. */
export const ApiModule = {
  Auth,
  Category,
  Chat,
  Content,
  Course,
  Feedback,
  File,
  General,
  Institute,
  Lecture,
  Log,
  Mail,
  Notification,
  Nps,
  Post,
  Quiz,
  Section,
  Space,
  Statistics,
  Survey,
  User,
};
