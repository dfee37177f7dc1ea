using Simulation.Configuration;

namespace World.Filling;

/// <summary>At which player level a thing can first be had. <see cref="Never"/> stands for what nobody can make.</summary>
public sealed class Openings
{
    public const int Never = int.MaxValue;

    private readonly Dictionary<string, int> _goods = [];

    public Openings(Parameters configuration)
    {
        foreach (var facility in configuration.FacilityInfos.Values)
            foreach (var product in facility.Products) _goods[product] = Math.Min(_goods.GetValueOrDefault(product, Never), facility.UnlockLevel);
        if (configuration.BusStopUnlockLimitLevelInfos.Count > 0)
            _goods[HardCodedTransportableType.Commoner] = configuration.BusStopUnlockLimitLevelInfos[0].UnlockPlayerLevel;

        // A made good waits for its ingredients; after as many rounds as there are goods, the longest chain has settled.
        for (var round = 0; round < configuration.TransportableInfos.Count; round++)
            foreach (var good in configuration.TransportableInfos.Values)
                foreach (var ingredient in good.RequirementsAsStrings.Keys) _goods[good.Type] = Math.Max(Of(good.Type), Of(ingredient));
    }

    public int Of(string good) => _goods.GetValueOrDefault(good, Never);
}
