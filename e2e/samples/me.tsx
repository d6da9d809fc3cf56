export { Me as Sample } from '#/features/me';
