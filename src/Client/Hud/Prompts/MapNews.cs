using Client.Cameras;
using Client.Flows;
using Client.Services.Notifications;
using Client.Widgets;

namespace Client.Hud.Prompts;

/// <summary>News of a place on the map. It rises there, or floats at the top while the player sees something else there.</summary>
public static class MapNews
{
    /// <param name="introduction">Only for those who see the place.</param>
    public static void Tell(Vector3 place, Term news, string introduction = "")
    {
        if (BackButtonManager.Current is not { } screens) return;

        if (screens.Top is null && CameraScript.Current?.MainCamera is { } lens && FreeView.ForNews.Contains(lens.WorldToViewport(place)))
            UIPromptManager.PromptWorld(place, news.Text + introduction, useBackground: true);
        else
            FloatingNotices.Post(news);
    }
}
