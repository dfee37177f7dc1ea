/*
 * Reduces a logo to the identifiers of its four parts, in two spellings. Sepion fills itself by
 * way of Serialized, so both put the same defaults in place of missing parts. CompanyLogoData has
 * a constructor for each of them, which looks the identifiers up in the catalog again.
 */
namespace Simulation.Players;

public partial class CompanyLogoData
{
    /// <summary>The identifiers of the parts. A part that is missing is written as the default one.</summary>
    public class Serialized
    {
        public string? Background;
        public string? BackgroundColor;
        public string? ForegroundColor;
        public string? Illustration;

        public Serialized() { }

        public Serialized(CompanyLogoData data)
        {
            // A logo without a background thus comes back with the default one. Null is written
            // only if the default logo lacks the part as well.
            Background = data.Background?.ID ?? Default.Background?.ID;
            BackgroundColor = data.BackgroundColor?.ID ?? Default.BackgroundColor?.ID;
            ForegroundColor = data.ForegroundColor?.ID ?? Default.ForegroundColor?.ID;
            Illustration = data.Illustration?.ID ?? Default.Illustration?.ID;
        }

        /// <summary>The same, as the hub spells it.</summary>
        public class Sepion
        {
            public string? background;
            public string? background_color;
            public string? foreground_color;
            public string? illustration;

            public Sepion() { }

            public Sepion(CompanyLogoData data)
            {
                var parts = new Serialized(data);
                (background, background_color, foreground_color, illustration) = (parts.Background, parts.BackgroundColor, parts.ForegroundColor, parts.Illustration);
            }
        }
    }
}
