using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Rewards;

namespace Simulation.Inventories;

public class DecorationItem : BuildingItem
{
    public string DecorationID = "";

    /// <summary>Gives none for a type that the game no longer has.</summary>
    public string? FindDecorationKey() => Parameters.Current.PlaceableBuildingInfos.ContainsKey(DecorationID) ? DecorationID : null;

    public override string GetHashID() => $"{nameof(DecorationItem)}_{FindDecorationKey()}";
    public override bool CanBePlaced(SandboxData sandbox) => FindDecorationKey() is not null;

    /// <summary>Putting a decoration up never costs anything.</summary>
    public override int? GetPriceOf(SandboxDataChildEntity building) => null;

    protected override Reward CreateReward() => Create<DecorationReward>(new() { ["DecorationType"] = DecorationID });
}
