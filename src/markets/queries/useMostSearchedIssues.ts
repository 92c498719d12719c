import { useQuery } from "@tanstack/react-query";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { WatchlistMapper } from "../model/WatchlistMapper";

export function useMostSearchedIssues() {
  const http = useAxios();
  return useQuery({
    queryKey: ["mostSearchedIssues"],
    queryFn: async () => {
      const { data } = await http.get(ApiConfig.endpoints.GET_MOST_SEARCHED_WATCHLIST.path);
      return WatchlistMapper.map(data);
    },
  });
}
