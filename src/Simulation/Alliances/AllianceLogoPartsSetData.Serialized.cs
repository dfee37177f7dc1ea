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
    }
}
