using Client.Interface.Prompts;
using Client.Startup;
using Engine.Application;
using Engine.Running;
using Engine.Time;

namespace Client.Services.Notifications;

/// <summary>What the services have to say floats at the top of the window, one after the other, as soon as the player can see it.</summary>
public static class FloatingNotices
{
    private const float ShowSeconds = 3.5f, FadeSeconds = 0.4f, PauseSeconds = 0.3f, FontSize = 28;

    /// <summary>Of the window's height: between the counters and the head of a wide dialog.</summary>
    private const float FromTop = 0.097f;

    private static readonly Queue<string> Waiting = new();
    private static double _freeAt;

    static FloatingNotices() => Statics.AtEnd(static () =>
    {
        Waiting.Clear();
        _freeAt = 0;
    });

    /// <param name="text">Plain: it may hold a company's name.</param>
    public static void Post(string text)
    {
        if (!Waiting.Contains(text)) Waiting.Enqueue(text);
        MainThreadUtils.UpdateHook.AddUnique(ShowNext);
    }

    private static void ShowNext()
    {
        var isSeen = GameLoader.State == GameLoader.LoadingState.Loaded && Display.Showcase is null;
        if (!isSeen || Clock.UnscaledNow < _freeAt || !Waiting.TryDequeue(out var text)) return;

        _freeAt = Clock.UnscaledNow + ShowSeconds + FadeSeconds + PauseSeconds;
        Show(text);
    }

    /// <summary>On a ground, for the map behind it may have any colour.</summary>
    private static void Show(string text) => UIPromptManager.Current?.ShowPrompt(
        UIPromptManager.ScreenTopCenter(new(0, Screen.Size.Y * FromTop)), TextSanitizer.EscapeTags(text), isWorld: false, updatePos: false,
        UIPromptBase.MoveDirection.Up, ShowSeconds, FadeSeconds, new(0, 15), FontSize, hashID: 0, useBackground: true);
}
