namespace Simulation.Model;

/// <summary>What the program around the simulation wants to know about its clock.</summary>
public interface IClockPresenter
{
    /// <summary>Long frames are to be expected now, and nobody is playing.</summary>
    bool IsLoading => false;

    /// <summary>The clock started; "uptime" is how long the program has been running.</summary>
    void Started(QelTimespan uptime) { }

    /// <summary>A frame took far too long.</summary>
    void Stalled(string name, QelTimespan gap) { }
}
