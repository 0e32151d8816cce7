import { WholePicture } from '@/common/widgets/media/WholePicture';
import { Variable } from '@/design/Variable';

/** What a special course is about, in pictures. */
export const SpecialIntro = ({ pictures = [] }: { pictures?: string[] }) =>
  pictures.map((url, place) => <WholePicture key={place} url={url} style={picture} />);

const picture = { width: Variable.wWdith };
