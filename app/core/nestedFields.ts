/**
 * Lists and records for the few requests whose service reads them field by field; all others travel as
 * JSON texts. `nestedFields({ thumb: ['a', 'b'] })` gives `thumb[0]` and `thumb[1]`. What lies deeper is
 * named after its own list or record alone: the entries of `form_json.list` become `0[key]`, `1[key]` …
 */
export function nestedFields(params: Record<string, object>): Record<string, unknown> {
  const fields = Object.entries(params).flatMap(([name, members]) =>
    Object.entries(members).map(([member, value]: [string, unknown]) =>
      typeof value === 'object' && value
        ? nestedFields({ [member]: value })
        : { [`${name}[${member}]`]: value },
    ),
  );
  return Object.assign({}, ...fields);
}
