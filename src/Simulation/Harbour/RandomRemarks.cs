using Simulation.Configuration;
using Simulation.Localization;

namespace Simulation.Harbour;

/// <summary>Remarks on whatever the captain sees, at moments of chance. The way back never repeats one of the way out.</summary>
/// <param name="shipData">The ship.</param>
/// <param name="namePart">The common part of the remarks' names.</param>
public abstract class RandomRemarks(ShipData shipData, string namePart) : VoyageLegLog(shipData)
{
    /// <summary>Remarks that were not made yet. Filled when the first is needed: most logs are only read.</summary>
    private List<string> StringPool => field ??= AssignStringPool();

    private int MinMsgAmount { get; set; }
    private int MaxMsgAmount { get; set; }

    public void SetLogRange(QelTimespan start, QelTimespan end, RangeValue amount)
    {
        SetLogRange(start, end);
        (MinMsgAmount, MaxMsgAmount) = (amount.Min, amount.Max);
    }

    public override void GenerateMessages()
    {
        var parts = Parameters.Current.SeaportVoyageLogConfig.DurationSplitGeneration;
        var part = DurationTime / parts;
        foreach (var moment in PickMoments(parts, Dice.Shared.Range(MinMsgAmount, MaxMsgAmount)))
        {
            if (StringPool.Count == 0) return;
            // The last one is kept until nothing else is left.
            var index = Dice.Shared.Range(0, StringPool.Count - 1);
            CreateServerMessage(StringPool[index], StartTime + part * moment);
            StringPool.RemoveAt(index);
        }
    }

    private List<string> AssignStringPool() =>
        [.. Texts.TermsOf(Category).Select(term => term[(Category.Length + 1)..]).Where(name => name.Contains(namePart, StringComparison.Ordinal))];

    /// <summary>Different ones, and neither the beginning nor the end.</summary>
    private static List<int> PickMoments(int parts, int count)
    {
        List<int> moments = [];
        while (moments.Count < Math.Min(count, parts - 1))
            if (Dice.Shared.Range(1, parts) is var moment && !moments.Contains(moment)) moments.Add(moment);
        return moments;
    }
}
