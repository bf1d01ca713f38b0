export { readDrawing as drawing } from './drawings';
