import { useQuery } from "@tanstack/react-query";
import { VideoMapper } from "@/content/model/media/VideoMapper";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";

/** Fetches a video by the numeric id from its URN. */
export function useVideo(id: string) {
  const http = useAxios();
  return useQuery({
    queryKey: [`video_${id}`],
    queryFn: async () => {
      const { data } = await http.get(buildEndpointUrl(ApiConfig.endpoints.GET_VIDEO, { id }));
      const video = VideoMapper.map(data);
      if (!video?.urn) throw new Error("The video cannot be read");
      return video;
    },
  });
}
