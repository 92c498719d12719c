import { type Action, createReducer, type PlainAction } from "../action";
import type { CarouselNode, Configuration, KeyAccount } from "../model/configuration";

export const ACTION_CONFIGURATION_FETCH = "ACTION_CONFIGURATION_FETCH";
export const ACTION_CONFIGURATION_ADD = "ACTION_CONFIGURATION_ADD";
export const ACTION_CONFIGURATION_REMOVE = "ACTION_CONFIGURATION_REMOVE";
export const ACTION_CONFIGURATION_KEYACCOUNT_REMOVE = "ACTION_CONFIGURATION_KEYACCOUNT_REMOVE";

export const actionConfigurationFetch = (): PlainAction => ({ type: ACTION_CONFIGURATION_FETCH });

export const actionConfigurationAdd = (
  configuration: Configuration | undefined,
): Action<{ configuration: Configuration | undefined }> => ({
  type: ACTION_CONFIGURATION_ADD,
  payload: { configuration },
});

export const actionConfigurationRemove = (): PlainAction => ({ type: ACTION_CONFIGURATION_REMOVE });

export const actionConfigurationRemoveKeyAccount = (): PlainAction => ({
  type: ACTION_CONFIGURATION_KEYACCOUNT_REMOVE,
});

export type ConfigurationState = Configuration;

/**
 * The initial API version is -1, so that the app never demands an update before the server has sent
 * the real version.
 */
const CONFIGURATION_INITIAL_STATE: ConfigurationState = { apiVersion: -1 };

export const configurationReducer = createReducer<ConfigurationState>(CONFIGURATION_INITIAL_STATE, {
  [ACTION_CONFIGURATION_ADD]: (state, payload: { configuration?: Configuration }) =>
    payload.configuration ?? state,
  [ACTION_CONFIGURATION_REMOVE]: () => CONFIGURATION_INITIAL_STATE,
  [ACTION_CONFIGURATION_KEYACCOUNT_REMOVE]: ({ keyAccounts: _, ...others }) => others,
});

type State = { configuration: ConfigurationState };

export const selectConfiguration = (state: State): Configuration => state.configuration;
export const selectKeyAccount = (state: State): KeyAccount | undefined =>
  state.configuration.keyAccounts?.[0];
export const selectIsKeyAccount = (state: State): boolean => selectKeyAccount(state) !== undefined;
export const getApiVersion = (state: State): number | undefined => state.configuration.apiVersion;
export const selectTranslationTimestamp = (state: State): string | undefined =>
  state.configuration.labelsLastUpdated;
export const selectAboUrl = (state: State): string | undefined => state.configuration.aboUrl;
export const selectShowAboWebview = (state: State): boolean | undefined =>
  state.configuration.showAboWebview;
export const selectCarouselNodes = (state: State): CarouselNode[] | undefined =>
  state.configuration.carouselNodes;
export const selectFirstCarouselNode = (state: State): CarouselNode | undefined =>
  state.configuration.carouselNodes?.[0];
export const selectAdmantxRules = (state: State): unknown[] | undefined =>
  state.configuration.admantxRules;
