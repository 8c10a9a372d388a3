import { AppConfig } from '~/base/config';
import { navigate } from '~/navigation/navigation';

/** Opens the questions about the programme in the help centre. */
export const openQuestions = () =>
  navigate('Help', {
    uri: `${AppConfig.zenDeskURL}/hc/es/articles/30527651935757--Información-general-sobre-el-programa`,
  });
