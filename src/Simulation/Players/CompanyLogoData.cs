/*
 * Holds a logo as references to parts of the current catalog, and restores it from identifiers.
 * The constructors for the two serialized forms hand their four strings to the private one, which
 * looks up each of them. Default fills in for parts that can't be found, and is built anew once
 * the catalog is another one.
 */
using Simulation.Configuration;

namespace Simulation.Players;

/// <summary>A company's logo: four parts of the catalog, each of which may be missing.</summary>
public partial class CompanyLogoData
{
    private static CompanyLogoData? _default;
    /// <summary>
    /// The catalog that _default was built from.
    /// </summary>
    private static Parameters.CompanyLogoInfo? _defaultCatalog;

    public Parameters.CompanyLogoInfo.Background? Background;
    public Parameters.CompanyLogoInfo.ColorInfo? BackgroundColor;
    public Parameters.CompanyLogoInfo.ColorInfo? ForegroundColor;
    public Parameters.CompanyLogoInfo.Illustration? Illustration;

    /// <summary>
    /// Leaves all four parts empty. Default is built with this constructor, so reading Default in
    /// here would never come to an end.
    /// </summary>
    public CompanyLogoData() { }

    public CompanyLogoData(Serialized data) : this(data.Background, data.BackgroundColor, data.ForegroundColor, data.Illustration) { }

    public CompanyLogoData(Serialized.Sepion data) : this(data.background, data.background_color, data.foreground_color, data.illustration) { }

    /// <summary>A part that the catalog no longer has gives way to the default one.</summary>
    private CompanyLogoData(string? background, string? backgroundColor, string? foregroundColor, string? illustration)
    {
        var catalog = Parameters.Current.CompanyLogo;
        // Only an identifier that is given but not found leads to the default part. A null or
        // empty one leaves the part null, and the same goes for the other three.
        if (!string.IsNullOrEmpty(background)) Background = catalog.Backgrounds.Find(part => part.ID == background) ?? Default.Background;
        if (!string.IsNullOrEmpty(backgroundColor))
            BackgroundColor = catalog.BackgroundColors.Find(part => part.ID == backgroundColor) ?? Default.BackgroundColor;
        if (!string.IsNullOrEmpty(foregroundColor))
            ForegroundColor = catalog.ForegroundColors.Find(part => part.ID == foregroundColor) ?? Default.ForegroundColor;
        if (!string.IsNullOrEmpty(illustration)) Illustration = catalog.Illustrations.Find(part => part.ID == illustration) ?? Default.Illustration;
    }

    /// <summary>The logo of a new company. Everybody shares it, so nobody may change it.</summary>
    public static CompanyLogoData Default
    {
        get
        {
            var catalog = Parameters.Current.CompanyLogo;
            // The parts belong to one catalog, so the cached logo serves only while that catalog
            // is the current one.
            if (_default is not null && _defaultCatalog == catalog) return _default;

            _defaultCatalog = catalog;
            // Find gives null for a default identifier that the catalog lacks, so even this logo
            // may miss a part.
            return _default = new()
            {
                Background = catalog.Backgrounds.Find(part => part.ID == catalog.DefaultBackgroundID),
                BackgroundColor = catalog.BackgroundColors.Find(part => part.ID == catalog.DefaultBackgroundColorID),
                ForegroundColor = catalog.ForegroundColors.Find(part => part.ID == catalog.DefaultForegroundColorID),
                Illustration = catalog.Illustrations.Find(part => part.ID == catalog.DefaultIllustrationID),
            };
        }
    }
}
