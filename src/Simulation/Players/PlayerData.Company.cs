/*
 * Keeps the company's name, logo, owned logo parts and value, and converts them from and to the
 * saved record. The constructor fills them through ReadCompany, but the value only starts once
 * Join has a world to give it. WriteCompany builds new logo and value objects, so the record
 * doesn't hold the live ones.
 */
namespace Simulation.Players;

/// <summary>How the company is called, how it looks and what it is worth.</summary>
public sealed partial class PlayerData
{
    public bool HasGeneratedCompanyName;
    public bool OldPlayerCustomNameSeen;
    public bool OldPlayerCustomNameCreated;
    public string TEMP_GeneratedCompanyName = "";
    public string CompanyName = "";
    public CompanyLogoData CompanyLogo = null!;
    public CompanyLogoPartsSetData CompanyLogoOwnedParts = null!;
    /// <summary>
    /// Join calls Start on it with the world. HandOverTo first removes the pending
    /// DynamicScoreTimedEvent entries, or the old player's would go on beside the new one's.
    /// </summary>
    public DynamicScoreData CompanyValue = null!;

    private void ReadCompany(Serialized data)
    {
        HasGeneratedCompanyName = data.HasGeneratedCompanyName;
        OldPlayerCustomNameSeen = data.OldPlayerCustomNameSeen;
        OldPlayerCustomNameCreated = data.OldPlayerCustomNameCreated;
        TEMP_GeneratedCompanyName = data.TEMP_GeneratedCompanyName ?? "";
        CompanyName = data.CompanyName ?? "";
        // A record without a logo gets the default one; a stored logo is built anew, apart from
        // the record's.
        CompanyLogo = data.CompanyLogo is null ? CompanyLogoData.Default : new(data.CompanyLogo);
        CompanyLogoOwnedParts = data.CompanyLogoOwnedParts is null ? new() : new(data.CompanyLogoOwnedParts);
        CompanyValue = DynamicScoreData.Create(data.DynamicScore);
    }

    public sealed partial class Serialized
    {
        private void WriteCompany(PlayerData master)
        {
            HasGeneratedCompanyName = master.HasGeneratedCompanyName;
            OldPlayerCustomNameSeen = master.OldPlayerCustomNameSeen;
            OldPlayerCustomNameCreated = master.OldPlayerCustomNameCreated;
            TEMP_GeneratedCompanyName = master.TEMP_GeneratedCompanyName;
            CompanyName = master.CompanyName;
            CompanyLogo = new(master.CompanyLogo);
            CompanyLogoOwnedParts = new(master.CompanyLogoOwnedParts);
            // One new object goes under both names; ReadCompany reads it back from DynamicScore.
            DynamicScore = CompanyValue = new(master.CompanyValue);
        }
    }
}
