/** "анна", "Петрова" → "Анна П." */
export const getUserFormattedName = ({name, surname}: {name: string; surname: string}) =>
  `${name.charAt(0).toUpperCase()}${name.slice(1)} ${surname.charAt(0).toUpperCase()}.`;
