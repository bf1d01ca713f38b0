import type { ContentReadDto } from './contents';

/** A part of a space's coursework, with its contents in their order. */
export interface SectionDto {
  id: number;
  title: string;
  contents: ContentReadDto[];
}

export interface SectionDeletableReadDto {
  isDeletable: boolean;
}

/** Moves a content to a place in a section, both counted from 0. */
export interface ContentTransitionBody {
  sectionIndex: number;
  contentIndex: number;
}
