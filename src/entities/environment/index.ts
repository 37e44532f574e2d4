export {
  $environmentStore,
  type Environment,
  environments,
  updateEnvironment,
  useEnvironment,
} from './environment';
