namespace Engine.Time;

/// <summary>Knows which thread runs the frames. What is posted to it, and what follows an await on it, runs at the start of a frame.</summary>
public static class MainThread
{
    private static readonly FrameContext Context = new();
    private static int _id = Environment.CurrentManagedThreadId;

    public static bool IsCurrent => Environment.CurrentManagedThreadId == _id;

    /// <summary>The calling thread runs the frames from now on.</summary>
    public static void Claim()
    {
        _id = Environment.CurrentManagedThreadId;
        SynchronizationContext.SetSynchronizationContext(Context);
    }

    /// <summary>From any thread, for the start of the next frame.</summary>
    public static void Post(Action action) => Context.Post(static action => ((Action)action!)(), action);

    internal static void RunPosted() => Context.Run();
    internal static void Reset() => Context.Forget();
}
