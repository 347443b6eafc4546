import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { QueryParams } from '../../../shared/queryParams';

const { PARAM_STATUS_MESSAGE } = QueryParams;

/** What the server said when it refused a sign-on. Only the app itself sets the route's parameters. */
export const useStatusMessage = () => {
  const { params } = useRoute();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const message = (params as Record<string, unknown> | undefined)?.[PARAM_STATUS_MESSAGE];
  return {
    statusMessage: typeof message === 'string' ? message : undefined,
    clearStatusMessage: () => navigation.setParams({ [PARAM_STATUS_MESSAGE]: undefined }),
  };
};
