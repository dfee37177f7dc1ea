/*
 * Collects logo parts in four sets, one for each kind, in which an ID occurs once. Everything is
 * added through Append, which skips missing parts and those already there; loading and
 * GetPremiumPartsFrom both rely on that. AllianceLogoData consults the sets to find out which
 * parts still have to be paid for.
 */
using Simulation.Configuration;

namespace Simulation.Alliances;

/// <summary>The parts of logos that an alliance has paid for.</summary>
public partial class AllianceLogoPartsSetData
{
    public AllianceLogoPartsSetData() { }

    /// <summary>Parts that the catalog no longer has are left out.</summary>
    public AllianceLogoPartsSetData(Serialized data)
    {
        // Wrapping each ID in a logo with a single part reuses the catalog lookup of
        // AllianceLogoData. An unknown ID gives a null part there, which Append then passes over.
        foreach (var id in data.BackgroundColors ?? []) Append(new(new AllianceLogoData.Serialized { BackgroundColor = id }));
        foreach (var id in data.ForegroundColors ?? []) Append(new(new AllianceLogoData.Serialized { ForegroundColor = id }));
        foreach (var id in data.Frames ?? []) Append(new(new AllianceLogoData.Serialized { Frame = id }));
        foreach (var id in data.Illustrations ?? []) Append(new(new AllianceLogoData.Serialized { Illustration = id }));
    }

    /// <summary>
    /// The initializers run before the constructor's body, so the sets exist when it starts to
    /// append.
    /// </summary>
    public Parameters.AllianceLogoInfo.ColorInfo.KeyedCollection BackgroundColors { get; } = [];
    public Parameters.AllianceLogoInfo.ColorInfo.KeyedCollection ForegroundColors { get; } = [];
    public Parameters.AllianceLogoInfo.Frame.KeyedCollection Frames { get; } = [];
    public Parameters.AllianceLogoInfo.Illustration.KeyedCollection Illustrations { get; } = [];

    /// <summary>
    /// Gives the parts of a complete logo that have a price; free ones are left out.
    /// </summary>
    public static AllianceLogoPartsSetData GetPremiumPartsFrom(AllianceLogoData logo)
    {
        if (!logo.IsWhole) throw new ArgumentException("The logo lacks a part");

        var parts = new AllianceLogoPartsSetData();
        // The set is still empty when it is passed as the owned parts, so no priced part is held
        // back.
        parts.Append(logo.GetPremiumPartsBeyond(parts));
        return parts;
    }

    /// <summary>Adds those parts of a logo that aren't here yet.</summary>
    public void Append(AllianceLogoData logo)
    {
        if (logo.BackgroundColor is { } back && !BackgroundColors.Contains(back.ID)) BackgroundColors.Add(back);
        if (logo.ForegroundColor is { } fore && !ForegroundColors.Contains(fore.ID)) ForegroundColors.Add(fore);
        if (logo.Frame is { } frame && !Frames.Contains(frame.ID)) Frames.Add(frame);
        if (logo.Illustration is { } illustration && !Illustrations.Contains(illustration.ID)) Illustrations.Add(illustration);
    }
}
