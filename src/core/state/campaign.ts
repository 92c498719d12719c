import { type Action, createReducer, type PlainAction } from "../action";

export const ACTION_FETCH_ANONYMOUS_CAMPAIGN_IDS = "ACTION_FETCH_ANONYMOUS_CAMPAIGN_IDS";
export const ACTION_SET_ANONYMOUS_CAMPAIGN_IDS = "ACTION_SET_ANONYMOUS_CAMPAIGN_IDS";

export const actionFetchAnonymousCampaigns = (): PlainAction => ({
  type: ACTION_FETCH_ANONYMOUS_CAMPAIGN_IDS,
});

export const setAnonymousCampaignIds = (
  campaignIds: string[],
): Action<{ campaignIds: string[] }> => ({
  type: ACTION_SET_ANONYMOUS_CAMPAIGN_IDS,
  payload: { campaignIds },
});

type CampaignState = { campaignIds?: string[] };

const CAMPAIGN_INITIAL_STATE: CampaignState = {};

export const campaignReducer = createReducer<CampaignState>(CAMPAIGN_INITIAL_STATE, {
  [ACTION_SET_ANONYMOUS_CAMPAIGN_IDS]: (state, { campaignIds }: { campaignIds: string[] }) => ({
    ...state,
    campaignIds,
  }),
});

export const selectAnonymousCampaignIds = (state: {
  campaign: CampaignState;
}): string[] | undefined => state.campaign.campaignIds;
