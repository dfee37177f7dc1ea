using Client.Cameras;
using Client.Flows;
using Client.Services.Notifications;
using Client.Widgets;

namespace Client.Hud.Prompts;

/// <summary>News of a place on the map. It rises there, or floats at the top while the player sees something else there.</summary>
public static class MapNews
{
    /// <summary>The part of the picture without counters and keys.</summary>
    private static readonly Rect ClearView = Rect.FromEdges(0.05f, 0.14f, 0.95f, 0.86f);

    /// <param name="introduction">Only for those who see the place.</param>
    public static void Tell(Vector3 place, Term news, string introduction = "")
    {
        if (BackButtonManager.Current is not { } screens) return;

        if (screens.Top is null && CameraScript.Current is { } view && ClearView.Contains(view.MainCamera.WorldToViewport(place)))
            UIPromptManager.PromptWorld(place, news.Text + introduction, useBackground: true);
        else
            FloatingNotices.Post(news);
    }
}
