import type {
  CategoryCreateDto,
  CategoryReplaceDto,
  CategoryResponseDto,
  CategoryTransitionDto,
  CategoryUpdateDto,
} from '../wire/records/categories';
import { send } from './get';
import { apiRequest, type RequestOptions } from './request';

/** The tags of a space. */
export const Category = {
  POST_categories: (body: CategoryCreateDto) =>
    send<CategoryResponseDto>('POST', '/categories/', body, { id: 'number', translations: [] }),
  PATCH_categories: (body: CategoryUpdateDto, categoryId: number) =>
    apiRequest('PATCH', `/categories/${categoryId}`, body),
  DELETE_categories: (categoryId: number) => apiRequest('DELETE', `/categories/${categoryId}`),
  POST_categories_transition: (categoryId: number, body: CategoryTransitionDto, options?: RequestOptions) =>
    apiRequest('POST', `/categories/${categoryId}/transition`, body, options),
  POST_categories_replace_and_delete: (body: CategoryReplaceDto) =>
    apiRequest('POST', '/categories/replace-and-delete', body),
};
