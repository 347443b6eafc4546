import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { QueryParams } from '#/shared/queryParams';

const { PARAM_STATUS_MESSAGE } = QueryParams;

/** The server's message for a refused sign-on. Read from the route's parameters, which only the app can set. */
export const useStatusMessage = () => {
  const { params } = useRoute();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const message = (params as Record<string, unknown> | undefined)?.[PARAM_STATUS_MESSAGE];
  return {
    statusMessage: typeof message === 'string' ? message : undefined,
    clearStatusMessage: () => navigation.setParams({ [PARAM_STATUS_MESSAGE]: undefined }),
  };
};
