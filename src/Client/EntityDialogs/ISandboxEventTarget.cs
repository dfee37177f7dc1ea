namespace Client.EntityDialogs;

/// <summary>Something on a screen that has asked the server and may wait for its answer.</summary>
public interface ISandboxEventTarget
{
    bool IsPending { get; }
}
