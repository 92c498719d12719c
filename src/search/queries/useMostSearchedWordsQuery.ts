import { useQuery } from "@tanstack/react-query";
import { getSearchAgency } from "@/content/model/getSearchAgency";
import { getSearchLanguage } from "@/core/config/agencies";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { MostSearchedWordsMapper } from "../model/SearchDataMapper";

/** Fetches the most popular search terms of the website. */
export function useMostSearchedWordsQuery() {
  const http = useAxios();
  return useQuery({
    queryKey: ["mostSearchedWords"],
    queryFn: async () => {
      const url = buildEndpointUrl(ApiConfig.endpoints.GET_MOST_SEARCHED_WORDS, {
        agency: getSearchAgency(),
        language: getSearchLanguage(),
      });
      return MostSearchedWordsMapper.map((await http.get(url)).data);
    },
  });
}
