/*
 * Lists the owned logo parts by ID, one list for each kind. AllianceLogoPartsSetData turns them
 * back into parts and accepts null for a list, which JSON can put in place of the empty default.
 */
namespace Simulation.Alliances;

public partial class AllianceLogoPartsSetData
{
    /// <summary>The IDs of the parts.</summary>
    public class Serialized
    {
        public List<string> BackgroundColors = [];
        public List<string> ForegroundColors = [];
        public List<string> Frames = [];
        public List<string> Illustrations = [];

        public Serialized() { }

        public Serialized(AllianceLogoPartsSetData data)
        {
            BackgroundColors = [.. data.BackgroundColors.Select(part => part.ID)];
            ForegroundColors = [.. data.ForegroundColors.Select(part => part.ID)];
            Frames = [.. data.Frames.Select(part => part.ID)];
            Illustrations = [.. data.Illustrations.Select(part => part.ID)];
        }
    }
}
