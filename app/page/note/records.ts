/** One of the user's own notes about a course. */
export type NoteRecord = {
  id: number;
  /** Unix seconds. */
  create_time: number;
  /** Plain text; empty when there are only pictures. */
  content: string;
  thumbs: string[];
  course_id: number;
  course_name: string;
  /** The category of the course. */
  ccate: string;
};

/** The reply of "/column/v1/notes_info". */
export type NoteInfo = { note: NoteRecord; user: { avatar: string; nick: string } };

/** The reply of "/column/v1/notes_share": a note as its posters show it. */
export type NoteShareData = {
  /** The upright picture behind the first poster. */
  img: string;
  note: {
    /** Unix seconds. */
    create_time: number;
    content: string;
    /** One of its pictures, or an empty text. */
    thumb: string;
  };
  user: { avatar: string; nick: string };
  /** Which of the user's notes it is, counted from 1. */
  value: { num: number };
  course: { name: string; thumb: string; age_group: string; ccate: string };
  /** The picture of the QR code. */
  url: string;
};
