using System.Diagnostics;
using Client.Startup;
using Engine.Application;
using Engine.Running;
using static SDL.SDL3;

namespace Desktop.Shell;

/// <summary>Runs frames by the real clock.</summary>
internal sealed class Pacer(GameHost host, bool isHidden)
{
    // seconds
    private const double PausedFrame = 0.1, BetweenPicturesOfLoading = 0.05, UnseenFrame = 0.002;

    private long _lastFrame = Stopwatch.GetTimestamp();
    private long _lastPicture;

    private static double FrameLength => Display.RefreshRate > 0
        ? CountPictures(Display.RefreshRate, App.TargetFrameRate) / Display.RefreshRate
        : 1.0 / App.TargetFrameRate;

    /// <summary>Loading takes a frame for each of its many steps. The bar needs no picture of each, nor a wait for the screen.</summary>
    private bool MayGoUnseen =>
        GameLoader.State is GameLoader.LoadingState.LoadingScenes or GameLoader.LoadingState.LoadingData
        && Display.IsCovered && !GameLoop.IsPaused && Stopwatch.GetElapsedTime(_lastPicture).TotalSeconds < BetweenPicturesOfLoading;

    /// <summary>A frame shows for whole pictures of the screen, as many as fit into its time. With a part of one, the map would jerk.</summary>
    internal static int CountPictures(float refreshRate, int frameRate) => Math.Max(1, (int)MathF.Round(refreshRate) / frameRate);

    /// <summary>One frame, and the rest of its time: some screens don't make anybody wait.</summary>
    public void RunFrame()
    {
        var now = Stopwatch.GetTimestamp();
        var seconds = Stopwatch.GetElapsedTime(_lastFrame, now).TotalSeconds;
        _lastFrame = now;
        if (MayGoUnseen)
        {
            host.RunUnseenFrame(seconds);
            Rest(UnseenFrame);
            return;
        }
        host.RunFrame(seconds);
        // Without a screen to wait for, a driver that falls behind piles up frames of tens of megabytes each.
        if (isHidden) host.Finish();
        _lastPicture = Stopwatch.GetTimestamp();
        Rest(GameLoop.IsPaused ? PausedFrame : FrameLength);
    }

    private void Rest(double frameLength)
    {
        var rest = frameLength - Stopwatch.GetElapsedTime(_lastFrame).TotalSeconds;
        if (rest <= 0.001) return;
        // a precise wait wakes up every millisecond
        if (GameLoop.IsPaused) SDL_DelayNS((ulong)(rest * 1e9));
        else SDL_DelayPrecise((ulong)(rest * 1e9));
    }
}
