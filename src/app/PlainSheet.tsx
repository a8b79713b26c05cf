import { useRoute } from '@react-navigation/native';
import { getWrapperComponent } from '../components/overlays/getWrapperComponent';
import { Heading } from '../components/text/Heading';
import { cls } from '../components/theme/classes';

/** Stands where a sheet or a modal is still to come, and says which one. */
export function PlainSheet() {
  const [Wrapper] = getWrapperComponent();
  return (
    <Wrapper>
      <Heading level={2} style={cls('tc mv4')}>
        {useRoute().name}
      </Heading>
    </Wrapper>
  );
}
