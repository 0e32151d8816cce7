import { Fragment } from 'react';
import { Text } from 'react-native';

import { Variable } from '@/design/Variable';

type Props = { text?: string; term?: string };

/** A text, inside a `Text`, in which the term that was searched for stands out. */
export const Marked = ({ text = '', term }: Props) =>
  (term ? text.split(term) : [text]).map((piece, place) => (
    <Fragment key={place}>
      {place > 0 && <Text style={{ color: Variable.light_oragge }}>{term}</Text>}
      {piece}
    </Fragment>
  ));
