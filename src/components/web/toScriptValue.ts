/** A value as it may stand in the script of a page: no text in it can end the script or begin markup. */
export const toScriptValue = (value: unknown) =>
  JSON.stringify(value).replace(
    /[<\u2028\u2029]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
