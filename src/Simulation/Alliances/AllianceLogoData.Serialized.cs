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
    }
}
