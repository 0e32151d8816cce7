/** The lists of questions, which show what becomes of one. */
export const FEEDS = ['AnswerTabHome', 'HelpAnswerHome'] as const;
