namespace Simulation.Alliances.Boosts;

/// <summary>A kind of booster that an alliance can buy and then switch on for a while.</summary>
public abstract class AllianceBoosterBaseInfo
{
    public string DescriptionLocalization = "";
    public string NameLocalization = "";
    public string ShortDescriptionLocalization = "";

    /// <summary>The alliance's level that opens it.</summary>
    public int UnlockLevel;

    public abstract string GetTypeID();
}
