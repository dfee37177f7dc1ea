/*
 * Times parts of the engine through Stopclock and hands back milliseconds, which Program reports.
 * Two of the results are differences between frames with and without a load, so what a frame costs
 * anyway drops out; the copy of a template is timed as it is. The game loop is shared, so a load
 * is silenced or destroyed before the method returns.
 */
using Engine.Running;
using Engine.Scenes;
using Engine.Tweening;

namespace Bench;

/// <summary>The cost of the engine itself, without any picture.</summary>
public static class EngineParts
{
    private const int Frames = 10;

    /// <summary>A frame with 1,000 components that have nothing to do, less one without them.</summary>
    public static double IdleComponents()
    {
        var root = new SceneObject("idle");
        root.SetActive(false);
        for (var i = 0; i < 1000; i++) new SceneObject("", root).Add<Idle>();
        return Difference(root);
    }

    /// <summary>A frame with 500 running tweens, less one without them.</summary>
    public static double RunningTweens()
    {
        // Must come before the tweens are made, as it is the share to be subtracted.
        var empty = Stopclock.Measure(RunFrames) / Frames;
        for (var i = 0; i < 500; i++) new SceneObject("").MoveTo(new(i, 0, 0), 1e6f);
        var full = Stopclock.Measure(RunFrames) / Frames;
        Tweens.KillAll();
        return full - empty;
    }

    public static double CopyOfATemplate()
    {
        var row = new SceneObject("row");
        // Object 1 goes under row, 2 and 3 under 1, 4 under row, 5 to 7 under 4, and so on: 59
        // objects in 15 branches, 60 with row.
        for (var i = 1; i < 60; i++) new SceneObject($"{i}", i % 4 == 0 ? row : row.Children.Count > 0 ? row.Children[^1] : row).Add<Idle>();
        var time = Stopclock.Measure(() => row.Copy().Destroy());
        row.Destroy();
        return time;
    }

    private static double Difference(SceneObject root)
    {
        var (with, without) = Stopclock.Compare(() => Run(true), () => Run(false));
        root.Destroy();
        return (with - without) / Frames;

        void Run(bool active)
        {
            // Set on both sides, so neither depends on which ran before.
            root.SetActive(active);
            RunFrames();
        }
    }

    private static void RunFrames()
    {
        for (var i = 0; i < Frames; i++) GameLoop.RunFrame(1 / 60.0);
    }

    private sealed class Idle : Component
    {
        protected override void OnFrame() { }
    }
}
