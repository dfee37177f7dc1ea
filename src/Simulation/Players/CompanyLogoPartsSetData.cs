/*
 * Keeps the logo parts that a company owns in four collections keyed by identifier, and tells
 * which parts of a logo are not yet paid for. The set is restored from identifiers or grows by
 * Append, and both go through Add, which passes over nulls and duplicates.
 * GetUnownedPremiumPartsFrom only compares: it changes neither the logo nor the set.
 */
using System.Collections.ObjectModel;
using Simulation.Configuration;

namespace Simulation.Players;

/// <summary>The parts of logos that a company owns.</summary>
public partial class CompanyLogoPartsSetData
{
    /// <summary>
    /// Kept apart from ForegroundColors although the type is the same: a color owned for the
    /// background isn't thereby owned for the foreground.
    /// </summary>
    public Parameters.CompanyLogoInfo.ColorInfo.KeyedCollection BackgroundColors = [];
    public Parameters.CompanyLogoInfo.Background.KeyedCollection Backgrounds = [];
    public Parameters.CompanyLogoInfo.ColorInfo.KeyedCollection ForegroundColors = [];
    public Parameters.CompanyLogoInfo.Illustration.KeyedCollection Illustrations = [];

    public CompanyLogoPartsSetData() { }

    public CompanyLogoPartsSetData(Serialized data)
    {
        var catalog = Parameters.Current.CompanyLogo;
        // An identifier that the catalog no longer has is dropped, with no default in its place,
        // and will be absent when the set is next serialized.
        foreach (var id in data.BackgroundColors ?? []) Add(BackgroundColors, id, catalog.BackgroundColors.Find(part => part.ID == id));
        foreach (var id in data.Backgrounds ?? []) Add(Backgrounds, id, catalog.Backgrounds.Find(part => part.ID == id));
        foreach (var id in data.ForegroundColors ?? []) Add(ForegroundColors, id, catalog.ForegroundColors.Find(part => part.ID == id));
        foreach (var id in data.Illustrations ?? []) Add(Illustrations, id, catalog.Illustrations.Find(part => part.ID == id));
    }

    /// <summary>The parts of a logo that its player still has to pay for; those that cost nothing or are owned are left empty.</summary>
    public static CompanyLogoData GetUnownedPremiumPartsFrom(PlayerData playerData, CompanyLogoData logo)
    {
        var owned = playerData.CompanyLogoOwnedParts;
        // For a logo with an unowned background at a price of 50 and an illustration at 0, the
        // result holds the background only. A part without a price counts as free.
        return new()
        {
            Background = logo.Background is { Price.Amount: > 0 } background && !owned.Backgrounds.Contains(background.ID) ? background : null,
            BackgroundColor = logo.BackgroundColor is { Price.Amount: > 0 } backgroundColor && !owned.BackgroundColors.Contains(backgroundColor.ID) ? backgroundColor : null,
            ForegroundColor = logo.ForegroundColor is { Price.Amount: > 0 } foregroundColor && !owned.ForegroundColors.Contains(foregroundColor.ID) ? foregroundColor : null,
            Illustration = logo.Illustration is { Price.Amount: > 0 } illustration && !owned.Illustrations.Contains(illustration.ID) ? illustration : null,
        };
    }

    /// <summary>Adds what a logo is made of.</summary>
    public void Append(CompanyLogoData data)
    {
        // The price plays no role here, so parts that cost nothing enter the set too.
        Add(BackgroundColors, data.BackgroundColor?.ID, data.BackgroundColor);
        Add(Backgrounds, data.Background?.ID, data.Background);
        Add(ForegroundColors, data.ForegroundColor?.ID, data.ForegroundColor);
        Add(Illustrations, data.Illustration?.ID, data.Illustration);
    }

    private static void Add<T>(KeyedCollection<string, T> parts, string? id, T? part) where T : class
    {
        // A keyed collection throws when a key is added twice, hence the look beforehand. It takes
        // the key from the part itself, so id has to be the part's own.
        if (id is not null && part is not null && !parts.Contains(id)) parts.Add(part);
    }
}
