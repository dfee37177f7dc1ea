/*
 * Plays a real game through Pilot and times each frame of the celebration for a new level. The
 * constructor takes a picture that it throws away and lets 30 frames pass, so that this early work
 * isn't counted. MeasureLevelUp has to run first: MeasureAreaUnlock starts nothing itself and only
 * times what is still being celebrated, so otherwise its list could be empty.
 */
using System.Diagnostics;
using Client.Rewards;
using Client.Sequences;
using Player.Piloting;
using Simulation.Rewards;

namespace Bench;

/// <summary>The real game at its fourth level, which opens the meadows.</summary>
public sealed class Celebration : IDisposable
{
    private const int FramesBetweenClicks = 10, FramesToSettle = 30;

    private readonly Pilot _pilot = new(new() { Company = 3 });

    public Celebration()
    {
        var picture = Path.Combine(Path.GetTempPath(), $"{Path.GetRandomFileName()}.png");
        _pilot.Shot(picture);
        File.Delete(picture);
        for (var i = 0; i < FramesToSettle; i++) Time(null);
    }

    /// <summary>The milliseconds of each frame, from the last point of experience to the last card's going.</summary>
    public List<double> MeasureLevelUp()
    {
        var dialog = LevelUpRewardsDialog.Current!;
        // Grants as much experience as the level's own figure says, and counts the granting to the
        // first frame.
        List<double> frames = [Time(() => new PlayerXpReward { Value = _pilot.Owner.LevelInfo.Experience }.GiveRewardAsItem(_pilot.World))];
        while (dialog.IsDialogCurrentlyVisible) frames.Add(Time(frames.Count % FramesBetweenClicks == 0 ? Click : null));
        return frames;

        void Click()
        {
            GameSequenceManager.Instance.SkipStep(forceSkip: false);
            dialog.Tap();
            if (dialog.FinalOKButton.Object.ActiveInHierarchy) dialog.FinalOKButton.Button.Click();
        }
    }

    /// <summary>The same for what follows.</summary>
    public List<double> MeasureAreaUnlock()
    {
        List<double> frames = [];
        while (_pilot.IsCelebrating) frames.Add(Time(null));
        return frames;
    }

    public void Dispose() => _pilot.Dispose();

    private double Time(Action? first)
    {
        var since = Stopwatch.GetTimestamp();
        first?.Invoke();
        _pilot.Play(0);
        _pilot.Draw();
        return Stopwatch.GetElapsedTime(since).TotalMilliseconds;
    }
}
