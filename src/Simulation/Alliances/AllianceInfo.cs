namespace Simulation.Alliances;

/// <summary>Shell: what everybody may know of an alliance, as far as a board shows it.</summary>
public partial class AllianceInfo
{
    public int ID;
    public int Level;
    public string Name = "";
    public int ProjectPoints;
    public string RegionID = "";
}
