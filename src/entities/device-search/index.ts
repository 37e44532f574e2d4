export * as searchModel from './search-model';
