namespace Engine.Time;

/// <summary>Knows which thread runs the frames.</summary>
public static class MainThread
{
    private static int _id = Environment.CurrentManagedThreadId;

    public static bool IsCurrent => Environment.CurrentManagedThreadId == _id;

    /// <summary>The calling thread runs the frames from now on.</summary>
    public static void Claim() => _id = Environment.CurrentManagedThreadId;
}
