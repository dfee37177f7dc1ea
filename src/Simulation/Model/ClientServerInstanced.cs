namespace Simulation.Model;

/// <summary>
/// A service that exists once for each side. The client's is made at the first use, by the constructor that takes the
/// side; the server sets its own when it starts.
/// </summary>
public abstract class ClientServerInstanced<T>(bool isClient) where T : ClientServerInstanced<T>
{
    public static T Client { get; set; } = (T)Activator.CreateInstance(typeof(T), [true])!;

    public static T? Server { get; set; }

    public bool IsClient { get; } = isClient;

    public static T? GetInstance(bool isClient) => isClient ? Client : Server;

    /// <summary>The service of one side. Neither can do without it: the server's is made when it is first needed.</summary>
    public static T Of(bool isClient) => isClient ? Client : Server ??= (T)Activator.CreateInstance(typeof(T), [false])!;
}
