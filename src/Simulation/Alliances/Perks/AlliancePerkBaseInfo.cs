namespace Simulation.Alliances.Perks;

/// <summary>A lasting advantage that an alliance buys level by level.</summary>
public abstract class AlliancePerkBaseInfo
{
    public string DescriptionLocalization = "";
    public string NameLocalization = "";

    /// <summary>The alliance's level that opens it.</summary>
    public int UnlockLevel;

    public abstract string GetTypeID();
}
