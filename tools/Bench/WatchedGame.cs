/*
 * Runs the real program in this process and steers it from inside by an iterator. Run hooks the
 * steps of Watch to GameLoop.Polling before it calls the program's Main, so each poll runs the
 * steps up to their next yield, and the end of the steps quits the game. Watch waits until the
 * world can be clicked, notes the times, goes through the errand and prints the readings as one
 * line of JSON behind Mark. The helpers yield to let the game go on, so whoever calls them has to
 * pass their yields on.
 */
using System.Collections;
using System.Diagnostics;
using System.Text.Json;
using Client.Connection;
using Client.Flows;
using Client.Interface.Dialogs;
using Client.Startup;
using Engine.Application;
using Engine.Logs;
using Engine.Running;
using Simulation.Shopping;

namespace Bench;

/// <summary>The program that the player starts, with somebody inside who looks at clock and memory between its frames.</summary>
public sealed class WatchedGame
{
    public const int Reloads = 20;

    /// <summary>Begins the line in which the readings are handed over.</summary>
    public const string Mark = "readings ";

    /// <summary>
    /// The first two reloads fill whatever is kept from one world to the next, so they stay out of
    /// the comparison of heaps.
    /// </summary>
    private const int FramesOfALook = 15, WarmingReloads = 2;

    private readonly Process _process = Process.GetCurrentProcess();
    private readonly Readings _readings = new();

    public enum Errand { Start, Screens, Reloads }

    private static bool IsClickable => GameLoader.State == GameLoader.LoadingState.Loaded && !UIManagerClientBackend.Instance.LoadingScreen.IsActive;

    private static UIDialog[] MainScreens =>
    [
        UIManager.GaragePanel!, UIManager.RoutesPanel!, UIManager.JobsContractsPanel!, UIManager.DailyRewards!, UIManager.HeadQuartersPanel!,
        UIManager.Leaderboard!, UIManager.AlliancesPanel!, UIManager.SettingsDialog!,
    ];

    public static int Run(Errand errand, string[] words)
    {
        var game = new WatchedGame();
        // Nothing of Watch runs here yet: an iterator starts with its first MoveNext, which is the
        // first poll.
        var steps = game.Watch(errand).GetEnumerator();
        GameLoop.Polling += () =>
        {
            if (!steps.MoveNext()) App.Quit();
        };
        Log.WrittenThreaded += line =>
        {
            if (line.Type != LogType.Log) game._readings.Alarms++;
        };
        return Desktop.Program.Main(words);
    }

    private IEnumerable Watch(Errand errand)
    {
        while (!IsClickable) yield return null;
        // StartTime is local time, hence Now and not UtcNow. All three times are read before the
        // first look, so that its frames don't count.
        _readings.Seconds = (DateTime.Now - _process.StartTime).TotalSeconds;
        _readings.MainThreadSeconds = _process.Threads[0].TotalProcessorTime.TotalSeconds;
        _readings.AllThreadsSeconds = Environment.CpuUsage.TotalTime.TotalSeconds;
        foreach (var frame in Look()) yield return frame;

        // Start has no work of its own and just looks a second time.
        foreach (var frame in errand switch { Errand.Screens => OpenScreens(), Errand.Reloads => ReloadOften(), _ => Look() }) yield return frame;
        // Process keeps the values that it has once read, so without this the sizes could be old
        // ones.
        _process.Refresh();
        (_readings.Resident, _readings.Peak, _readings.Heap) = (_process.WorkingSet64, _process.PeakWorkingSet64, Heap.Weigh());
        Console.WriteLine(Mark + JsonSerializer.Serialize(_readings));
    }

    private static IEnumerable Look()
    {
        // At least 15 polls pass, and more for as long as the display is incomplete.
        for (var frames = 0; frames < FramesOfALook || Display.IsIncomplete; frames++) yield return null;
    }

    private static IEnumerable OpenScreens()
    {
        foreach (var screen in MainScreens)
        {
            UIDialog.FinishAnyShow();
            screen.Show();
            foreach (var frame in Look()) yield return frame;
            screen.InstantHide();
        }
        foreach (var page in new[] { CardType.HC, CardType.Boost, CardType.Build, CardType.Facility, CardType.Decoration })
        {
            UIManager.GameShop!.NavigateTo(page);
            foreach (var frame in Look()) yield return frame;
        }
    }

    private IEnumerable ReloadOften()
    {
        // Counts from -2 to 19, which makes 22 reloads. At 0 two are done, so WarmHeap and the
        // final Heap lie 20 reloads apart.
        for (var reload = -WarmingReloads; reload < Reloads; reload++)
        {
            if (reload == 0) _readings.WarmHeap = Heap.Weigh();
            GameLoader.Reload();
            // The old world may stay clickable for some frames. The wait is therefore first for
            // its end and then for the new one; the second wait alone could pass at once.
            ClientConnectionManager.Instance.Reconnect();
            while (IsClickable) yield return null;
            while (!IsClickable) yield return null;
        }
    }

    /// <summary>Times count from the start of the process to a world that can be clicked; sizes are bytes at the end of the errand.</summary>
    public sealed class Readings
    {
        public double Seconds { get; set; }
        public double MainThreadSeconds { get; set; }
        public double AllThreadsSeconds { get; set; }
        public long Resident { get; set; }
        public long Peak { get; set; }
        /// <summary>
        /// Stays 0 unless the errand is Reloads.
        /// </summary>
        public long WarmHeap { get; set; }
        public long Heap { get; set; }

        /// <summary>Warnings and errors in the log.</summary>
        public int Alarms { get; set; }
    }
}
