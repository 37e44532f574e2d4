export {
  $environmentStore,
  type Environment,
  environments,
  resetEnvironment,
  updateEnvironment,
  useEnvironment,
} from './environment';
