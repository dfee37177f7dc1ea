using Simulation.Localization;

namespace Bench;

/// <summary>The map and the heads-up display write numbers in every frame.</summary>
public static class Numbers
{
    public static IEnumerable<(string Name, Action Run)> Benches()
    {
        yield return ("10,000 numbers written out", () => Write(LocalizationHelper.FormatLong));
        yield return ("10,000 numbers shortened", () => Write(LocalizationHelper.FormatBigLong));
    }

    private static void Write(Func<long, string> format)
    {
        for (var i = 0; i < 10_000; i++) format(i * 7_919L);
    }
}
