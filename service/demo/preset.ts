import type { Permission } from '../../src/wire/spaces';

const named = (id: number, ko: string, en: string) => ({
  id,
  translations: [
    { language: 'ko' as const, name: ko },
    { language: 'en' as const, name: en },
  ],
});
const role = (permission: Permission, ...names: Parameters<typeof named>) => ({ ...named(...names), permission });

/** With what an organisation starts its new spaces. */
export const baseRoles = [
  role('ADMIN', 1, '선생님', 'Teacher'),
  role('ADMIN', 2, '조교', 'Assistant'),
  role('PARTICIPANT', 3, '학생', 'Student'),
];
export const baseCategories = [
  named(1, '공지', 'Notice'),
  named(2, '질문', 'Question'),
  named(3, '자료', 'Material'),
  named(4, '과제', 'Task'),
];
