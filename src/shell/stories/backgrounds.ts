/** The grounds that a story can be looked at on, the same in both themes. */
export const backgrounds = [
  {name: 'primary', value: '#FFFFFF'},
  {name: 'secondary', value: '#E6E6E6'},
  {name: 'additional', value: '#F5F5F5'},
  {name: 'contentAccent', value: '#E40521'},
  {name: 'contentAdditional', value: '#333333'},
  {name: 'statusSuccess', value: '#769D37'},
  {name: 'statusAttention', value: '#E69635'},
  {name: 'statusError', value: '#B72728'},
] as const;
