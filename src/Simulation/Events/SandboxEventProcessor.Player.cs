using Simulation.Configuration;
using Simulation.Players;
using Simulation.Protocol.Payloads.Profiles;

namespace Simulation.Events;

/// <summary>Changes of the player's own record.</summary>
public sealed partial class SandboxEventProcessor
{
    /// <summary>Only on the player's side; the server charges by its own figures.</summary>
    public void ConvertPlayerNotesToCoins(long coins)
    {
        if (!IsClient) return;
        Player.Notes -= Player.GetNotesEquivalent(coins);
        Player.Coins += coins;
    }

    public void ProcessTokens(PlayerToken playerToken) => Player.ModifyTokens(playerToken);

    public void SetFasterSimulationState(bool state) => Sandbox.FasterSimulation = state;

    /// <summary>Coins for fuel, less what the player's alliance has arranged.</summary>
    public int GetFuelPrice(Parameters.Offering offering)
    {
        var price = offering.GetCoinsForLevel(Player.LevelInfo.Level);
        return Player.Alliance?.Boosters.FuelDiscount is { IsActive: true, LevelInfo: { } level } ? (int)(price * ((100 - level.Discount) / 100)) : price;
    }

    /// <summary>Notes for a new name, unless it is the first, and for the parts of the logo that the company doesn't own yet.</summary>
    public int GetCompanyInfoPrice(string companyName, CompanyLogoData companyLogo)
    {
        var isRenaming = Player is { HasGeneratedCompanyName: true, OldPlayerCustomNameCreated: true } && companyName != Player.CompanyName;
        var notes = isRenaming ? Parameters.Current.NameGeneratorRerollCostHC : 0;
        var parts = CompanyLogoPartsSetData.GetUnownedPremiumPartsFrom(Player, companyLogo);
        Price?[] prices = [parts.Background?.Price, parts.BackgroundColor?.Price, parts.ForegroundColor?.Price, parts.Illustration?.Price];
        foreach (var price in prices) notes += (int)(price?.Amount ?? 0);
        return notes;
    }

    /// <summary>A new name and logo for the company; false when the player can't pay for them.</summary>
    public bool TryApplyCompanyInfo(CompanyInfoParam data)
    {
        var logo = new CompanyLogoData(data.CompanyLogo);
        var notes = GetCompanyInfoPrice(data.CompanyName, logo);
        if (notes != 0 && !TryChargeNotes(notes)) return false;

        Player.CompanyName = data.CompanyName;
        Player.CompanyLogo = logo;
        // Parts that cost nothing need no owner.
        Player.CompanyLogoOwnedParts.Append(CompanyLogoPartsSetData.GetUnownedPremiumPartsFrom(Player, logo));
        Player.HasGeneratedCompanyName = true;
        Player.OldPlayerCustomNameCreated = true;
        if (!IsClient) return true;

        Presenters.Orders.Granted(Order.CompanyInfo);
        Presenters.Account.LeaderboardChanged();
        Presenters.Analytics.CompanyRenamed(notes);
        return true;
    }

    /// <summary>The server asks nobody whether to pay, and takes nothing that isn't there.</summary>
    private bool TryChargeNotes(int notes)
    {
        if (IsClient) return Player.TryPayNotes(notes, "");
        if (Player.Notes < notes) return false;
        Player.PayWithNotes(notes);
        return true;
    }
}
