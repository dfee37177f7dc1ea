/*
 * Describes contracts for spending one thing, whose TypeString must equal the name that a Spend
 * action carries. The three constants have their own wording and picture, while another name is
 * worded as loads.
 */
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Contracts.Actions;

public class SpendData : ContractActionData
{
    public const string CoinsAsType = "Coins";
    public const string NotesAsType = "Notes";
    public const string FuelAsType = "Fuel";

    public string TypeString = "";

    /// <summary>
    /// Spend actions carry no entity, so there is none to list.
    /// </summary>
    public override SandboxDataChildEntity[] GetEligibleObjects(SandboxData sandbox) => [];

    /// <summary>
    /// For Coins, 0 picks the NONE text, 1 the SINGULAR one, and 2 or more goes into the PLULAR
    /// one.
    /// </summary>
    public override string GetUnitsString(int count) => TypeString switch
    {
        CoinsAsType => DescribeMany(count, "Utility/TYPE_COINS_NONE", "Utility/TYPE_COINS_SINGULAR", "Utility/TYPE_COINS_PLULAR_PARAM_0"),
        NotesAsType => DescribeMany(count, "Utility/TYPE_NOTES_NONE", "Utility/TYPE_NOTES_SINGULAR", "Utility/TYPE_NOTES_PLULAR_PARAM_0"),
        FuelAsType => DescribeMany(count, "Utility/TYPE_FUEL_NONE", "Utility/TYPE_FUEL_SINGULAR", "Utility/TYPE_FUEL_PLULAR_PARAM_0"),
        _ => DescribeLoads(count),
    };

    /// <summary>
    /// Another name gives one null element, not an empty array.
    /// </summary>
    public override Sprite?[] GetExtendedTypeSprites() => TypeString switch
    {
        CoinsAsType => [ObjectParams.Current.GetRewardSprite(Parameters.PlayerRewardType.Coins)],
        NotesAsType => [ObjectParams.Current.GetRewardSprite(Parameters.PlayerRewardType.Notes)],
        FuelAsType => [ObjectParams.Current.GetRewardSprite(Parameters.PlayerRewardType.Fuel)],
        _ => [null],
    };

    public override string ToString() => "Spend";
}
