using Player.Piloting;

namespace Bench;

/// <summary>The memory that the game's own objects take, when all that can go is gone.</summary>
public static class Heap
{
    /// <summary>Most screens have been open once by then, and have made their cards.</summary>
    private static readonly TimeSpan Warming = TimeSpan.FromMinutes(20);

    /// <summary>In bytes.</summary>
    public static long Weigh() => GC.GetTotalMemory(forceFullCollection: true);

    public static (long Warm, long End) MeasureAnHourOfTheMonkey()
    {
        using var pilot = new Pilot(new() { Company = 30 });
        var monkey = new Monkey(pilot, seed: 1);
        // The picture of a fault would open a window in the middle of the hour.
        var picture = Path.Combine(Path.GetTempPath(), $"{Path.GetRandomFileName()}.png");
        pilot.Shot(picture);
        File.Delete(picture);

        Play(Warming);
        var warm = Weigh();
        Play(TimeSpan.FromHours(1));
        return (warm, Weigh());

        void Play(TimeSpan time)
        {
            for (var end = pilot.SecondsPlayed + time.TotalSeconds; pilot.SecondsPlayed < end;)
            {
                try { monkey.Play(TimeSpan.FromSeconds(end - pilot.SecondsPlayed)); }
                catch (PilotException) when (pilot.Complaints is [var first, ..])
                {
                    Console.Error.WriteLine($"On the way: {first}");
                    pilot.Expect("");
                }
            }
        }
    }
}
