namespace Simulation.Catalog.Props;

/// <summary>Says which kind of thing stands beside a road, and where along it.</summary>
public class PropLayer
{
    public string Type = "";

    /// <summary>The <see cref="PropPool"/> to take the things from.</summary>
    public string Pool = "";
    public PropRule Rule;
    public int RuleEveryNth = 1;

    /// <summary>0 to 1.</summary>
    public float RuleChance = 1;

    /// <summary>0 to 1 along the road.</summary>
    public float RuleIndexPos;

    /// <summary>Other layers may put something at the same place.</summary>
    public bool Inclusive;

    /// <summary>The whole road keeps the thing that was chosen first.</summary>
    public bool RetainSelected;
    public int StartLevel = 1;
    public int EndLevel = 20;

    public bool IsUsingLevels => StartLevel != 0 || EndLevel != 0;
}
