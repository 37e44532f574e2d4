/** What the bundler adds to `require`. */
declare namespace NodeJS {
  interface Require {
    context(folder: string, deep: boolean, names: RegExp): {keys(): string[]; (key: string): never};
  }
}
