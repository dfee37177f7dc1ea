using Client.Hud.Prompts;
using Client.Sequences;
using Client.Startup;
using Client.Tutorial;
using Client.Widgets;
using Engine.Application;
using Engine.Running;
using Engine.Time;

namespace Client.Services.Notifications;

/// <summary>Lets messages of the services float at the top of the window, one after the other, as soon as the player can see them.</summary>
public static class FloatingNotices
{
    private const float ShowSeconds = 3, SecondsPerLetter = 0.05f, FadeSeconds = 0.3f, PauseSeconds = 0.2f;

    private static readonly int PromptID = nameof(FloatingNotices).GetHashCode(StringComparison.Ordinal);
    private static readonly List<Term> Waiting = [];
    private static Term? _shown;
    private static double _freeAt;
    private static bool _isAnswering;

    static FloatingNotices() => Statics.AtEnd(static () =>
    {
        Waiting.Clear();
        (_shown, _freeAt, _isAnswering) = (null, 0, false);
    });

    /// <summary>Such a screen has its title where the notices float.</summary>
    private static bool IsCelebrating =>
        RequestCompletedSequence.IsActive || ReturnExperienceHandler.IsActive || Veil.IsDrawn || TutorialDialogManager.IsAnyoneSpeaking;

    /// <summary>The sign of a lost connection stands where the notices float. Only the answer to a click covers it.</summary>
    private static bool IsPlaceTaken => !_isAnswering && UIManagerClientBackend.Instance?.ConnectionIndicator.IsShown == true;

    /// <param name="text">Plain: it may hold a company's name. While it waits it follows the language.</param>
    public static void Post(Term text)
    {
        if (!IsWaiting(text)) Waiting.Add(text);
        MainThreadUtils.UpdateHook.AddUnique(ShowNext);
    }

    /// <summary>The answer to a click: it comes at once, and what floats just now comes again afterwards.</summary>
    public static void Answer(Term text)
    {
        if (UIPromptManager.Current is { } prompts) PutOff(prompts);
        Waiting.Insert(0, text);
        _isAnswering = true;
        MainThreadUtils.UpdateHook.AddUnique(ShowNext);
    }

    private static bool IsWaiting(Term text) => Waiting.Exists(other => other.Text == text.Text);

    private static void ShowNext()
    {
        if (_shown is not null && Clock.UnscaledNow >= _freeAt) (_shown, _isAnswering) = (null, false);
        var isSeen = GameLoader.State == GameLoader.LoadingState.Loaded && Display.Showcase is null;
        if (!isSeen || (_shown is null && Waiting.Count == 0) || UIPromptManager.Current is not { } prompts) return;

        if (IsCelebrating || IsPlaceTaken) PutOff(prompts);
        else if (_shown is null) ShowFirst(prompts);
        else prompts.MakeRoom(PromptID);
    }

    /// <summary>The one that floats just now comes again afterwards.</summary>
    private static void PutOff(UIPromptManager prompts)
    {
        if (_shown is null) return;

        Array.Find(prompts.PromptPool, static prompt => prompt.HashID == PromptID)?.ForceEnd();
        if (!IsWaiting(_shown)) Waiting.Insert(0, _shown);
        _shown = null;
    }

    /// <summary>On a ground, for the map behind it may have any colour.</summary>
    private static void ShowFirst(UIPromptManager prompts)
    {
        _shown = Waiting[0];
        Waiting.RemoveAt(0);
        // with others behind it, it stays just as long as it takes to read
        var seconds = Waiting.Count > 0 ? MathF.Min(ShowSeconds, _shown.Text.Length * SecondsPerLetter) : ShowSeconds;
        // a prompt stays for its own time and that of four fades
        _freeAt = Clock.UnscaledNow + seconds + 4 * FadeSeconds + PauseSeconds;

        prompts.Announce(TextSanitizer.EscapeTags(_shown.Text), seconds, FadeSeconds, PromptID);
    }
}
