using Engine.Scenes;

namespace Client.Diagnostics;

/// <summary>Complains when the game is paused twice, or resumed twice, in a row.</summary>
public sealed class PauseTester : Component
{
    private bool _isPaused = true;

    protected override void OnPaused(bool paused)
    {
        if (paused == _isPaused)
            throw new PauseMismatchException(
                "PauseTester invalid pause status, trying to " + (paused ? "pause when already paused" : "un-pause when not paused"));
        _isPaused = paused;
    }

    public sealed class PauseMismatchException(string message) : Exception(message);
}
