export type Language = 'english' | 'francais';
