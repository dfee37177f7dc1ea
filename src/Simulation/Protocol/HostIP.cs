namespace Simulation.Protocol;

/// <summary>How a machine can be reached. An empty text stands for a way that there isn't.</summary>
public class HostIP
{
    /// <summary>Its name.</summary>
    public string Host = "";

    public string IPv4 = "";
    public string IPv6 = "";
}
