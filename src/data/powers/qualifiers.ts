const qualifier = /^(.+), (Lesser|Improved|Greater|Superior|Major|Mass|True)( \[.+)?$/;

/** "Evasion, Improved" stands beside Evasion in lists; the sheet says "Improved Evasion". */
export function withQualifierFirst(listed: string): string | undefined {
  const [, name, grade, choice = ''] = qualifier.exec(listed) ?? [];
  return grade && `${grade} ${name}${choice}`;
}
