using System.Runtime.InteropServices;

namespace Desktop.Shell;

/// <summary>On Windows a program with a window has no terminal, and what it writes would go nowhere.</summary>
internal static class Terminal
{
    private const int Parent = -1;

    /// <summary>From now on the words go where the game was started from, if that is a terminal.</summary>
    public static void Join()
    {
        if (OperatingSystem.IsWindows()) AttachConsole(Parent);
    }

    [DllImport("kernel32.dll")]
    private static extern bool AttachConsole(int process);
}
