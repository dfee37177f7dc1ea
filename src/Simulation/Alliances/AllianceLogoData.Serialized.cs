/*
 * Reduces a logo to the IDs of its four parts, which the constructor of AllianceLogoData looks up
 * again in the catalog. Parts that are null are written as empty strings.
 */
namespace Simulation.Alliances;

public partial class AllianceLogoData
{
    /// <summary>The IDs of the parts; empty where there is none.</summary>
    public class Serialized
    {
        public string BackgroundColor = "";
        public string ForegroundColor = "";
        public string Frame = "";
        public string Illustration = "";

        public Serialized() { }

        public Serialized(AllianceLogoData data)
        {
            (BackgroundColor, ForegroundColor) = (data.BackgroundColor?.ID ?? "", data.ForegroundColor?.ID ?? "");
            (Frame, Illustration) = (data.Frame?.ID ?? "", data.Illustration?.ID ?? "");
        }
    }
}
