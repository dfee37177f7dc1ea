/*
 * Reduces the owned parts to four lists of identifiers, which the constructor of
 * CompanyLogoPartsSetData looks up in the catalog again.
 */
namespace Simulation.Players;

public partial class CompanyLogoPartsSetData
{
    public class Serialized
    {
        /// <summary>
        /// Any of the lists may be null; whoever restores the set from them takes that as empty.
        /// </summary>
        public List<string>? BackgroundColors = [];
        public List<string>? Backgrounds = [];
        public List<string>? ForegroundColors = [];
        public List<string>? Illustrations = [];

        public Serialized() { }

        public Serialized(CompanyLogoPartsSetData data)
        {
            BackgroundColors = [.. data.BackgroundColors.Select(part => part.ID)];
            Backgrounds = [.. data.Backgrounds.Select(part => part.ID)];
            ForegroundColors = [.. data.ForegroundColors.Select(part => part.ID)];
            Illustrations = [.. data.Illustrations.Select(part => part.ID)];
        }
    }
}
