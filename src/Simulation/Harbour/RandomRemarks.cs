using Simulation.Configuration;
using Simulation.Localization;

namespace Simulation.Harbour;

/// <summary>Remarks on whatever the captain sees, at moments of chance. The way back never repeats one of the way out.</summary>
/// <param name="shipData">The ship.</param>
/// <param name="namePart">What the names of the remarks have in common.</param>
public abstract class RandomRemarks(ShipData shipData, string namePart) : VoyageLogStatusBase(shipData)
{
    /// <summary>Remarks that were not made yet.</summary>
    private List<string>? _pool;

    public void GenerateMessages(QelTimespan start, QelTimespan end, RangeValue amount)
    {
        _pool ??= [.. Texts.TermsOf(Category).Select(term => term[(Category.Length + 1)..]).Where(name => name.Contains(namePart, StringComparison.Ordinal))];

        var parts = Parameters.Current.SeaportVoyageLogConfig.DurationSplitGeneration;
        var part = (end - start) / parts;
        foreach (var moment in PickMoments(parts, Dice.Shared.Range(amount.Min, amount.Max)))
        {
            if (_pool.Count == 0) return;
            // The last one is kept until nothing else is left.
            var index = Dice.Shared.Range(0, _pool.Count - 1);
            CreateServerMessage(_pool[index], start + part * moment);
            _pool.RemoveAt(index);
        }
    }

    /// <summary>Different ones, and neither the beginning nor the end.</summary>
    private static List<int> PickMoments(int parts, int count)
    {
        List<int> moments = [];
        while (moments.Count < Math.Min(count, parts - 1))
            if (Dice.Shared.Range(1, parts) is var moment && !moments.Contains(moment)) moments.Add(moment);
        return moments;
    }
}
